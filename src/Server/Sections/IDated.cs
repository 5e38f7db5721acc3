namespace Tovik.Server;

/// <summary>A section with days that count from when the account was made, or for which he has paid.</summary>
public interface IDated : ISection
{
    /// <summary>The account was made on a wrong date, and all of them are as many days off.</summary>
    void Move(int days);
}
