namespace Tovik.Game;

/// <summary>A mode beside the normal stages.</summary>
/// <param name="After">The stage that must be passed.</param>
/// <param name="Dlg">Its screen, unless that is a panel of the modes' own page.</param>
public sealed record SpecialMode(int After, UIDlgId? Dlg = null)
{
    public const int Challenge = 1;

    /// <summary>By their ids, from 1.</summary>
    private static readonly SpecialMode[] All =
    [
        new(GameParam.UnLockChapter_Challenge),
        new(GameParam.UnLockChapter_DailyStage),
        new(GameParam.UnLockChapter_2048Game, UIDlgId.MiniGames2048Dlg),
        new(GameParam.UnLockChapter_SeasonRank, UIDlgId.SeasonMode),
    ];

    /// <summary>Why it can't be entered; null when it can.</summary>
    public string? Obstacle => Unlocking.Passed(After) ? null : Unlocking.OpensAfter(After);

    public static SpecialMode Of(int id) => All[id - 1];
}
