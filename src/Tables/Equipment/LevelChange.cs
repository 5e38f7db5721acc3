namespace Tovik.Tables;

/// <summary>What may be asked for the level of a piece.</summary>
public static class LevelChange
{
    public const int One = 1;
    public const int Reset = 2;

    /// <summary>To the top, or as far as it can be paid.</summary>
    public const int All = 3;
}
