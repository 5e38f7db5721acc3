namespace Tovik.Tables;

public static class StageTypes
{
    /// <summary>The number of such a type is its difficulty.</summary>
    public static bool IsChallenge(this Enums.StageType type) =>
        type is Enums.StageType.Challenge_One or Enums.StageType.Challenge_Two or Enums.StageType.Challenge_Three;

    /// <summary>Its result has a place for what the run has found.</summary>
    public static bool PaysFinds(this Enums.StageType type) => !type.IsChallenge() && type != Enums.StageType.SeasonRank;
}
