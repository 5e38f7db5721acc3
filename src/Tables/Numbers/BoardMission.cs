namespace Tovik.Tables;

/// <summary>The groups of the number board's goals.</summary>
public enum BoardMission
{
    /// <summary>The milestones above the board, by the score of the day.</summary>
    Target = 1,
    Score = 2,

    /// <summary>By the best tile of the day.</summary>
    Tile = 3,
}
