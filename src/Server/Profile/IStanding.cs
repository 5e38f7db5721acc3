namespace Tovik.Server;

/// <summary>A section that knows something for which avatars wait.</summary>
public interface IStanding : ISection
{
    int VipLevel(Turn turn) => 0;

    bool HasPetForm(Turn turn, int formId) => false;
}
