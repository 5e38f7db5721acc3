namespace Tovik.Server;

/// <summary>A section that has keys in the login's reply.</summary>
public interface IInLogin : ISection
{
    void Fill(Turn turn, LoginReply login);
}
