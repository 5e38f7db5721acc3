namespace Tovik.Samples;

/// <summary>How an average player should get on, and how strong he should be on the way.</summary>
public static class Pace
{
    /// <summary>A stage that takes more battles than this is a wall.</summary>
    public const int MostBattles = 10;

    /// <summary>His attack and HP stay between these shares of growth.csv.</summary>
    public const float Weakest = 0.8f;
    public const float Strongest = 1.25f;

    public const float DailyShare = 0.6f;
    public const float BoxShare = 0.7f;

    /// <summary>Each difficulty is a little harder than the one before, for who comes to it.</summary>
    public static float ChallengeShare(Enums.StageType difficulty) => 0.7f - 0.1f * (int)difficulty;

    /// <summary>How often he reaches the last box of an arena.</summary>
    public static float SeasonShare(int arena) => float.Lerp(0.7f, 0.4f, (arena - 1) / 4f);

    /// <summary>The share of wins: at the first or second try in the first three chapters, later at the second or third.</summary>
    public static float Share(int stage) => stage <= 10 ? float.Lerp(0.95f, 0.52f, (stage - 1) / 9f) : float.Lerp(0.52f, 0.34f, (stage - 10) / 20f);

    /// <summary>The stage to which he has just come when a box stage is made for him.</summary>
    public static int StageForBoxes(int boxStage) => Math.Min(11 + 2 * boxStage, 30);
}
