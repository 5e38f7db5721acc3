namespace Tovik.Server;

/// <summary>A pet that a player has.</summary>
public sealed class OwnedPet
{
    public int id;
    public int petId;
    public int level = 1;
    public bool isLocked;

    /// <summary>Its passive skills, in the order of the slots.</summary>
    public List<int> skills = [];

    /// <summary>What it knew before it was refined, for who prefers that.</summary>
    public List<int> skillsBefore = [];
}
