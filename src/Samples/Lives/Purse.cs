namespace Tovik.Samples;

/// <summary>What a player has earned and spent so far, and what lies idle.</summary>
public sealed record Purse(int Level, long GoldSpent, int Gold, int PetShards, int LesserArcana, int GreaterArcana)
{
    public long GoldEarned => GoldSpent + Gold;
}
