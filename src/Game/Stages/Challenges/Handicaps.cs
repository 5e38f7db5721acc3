namespace Tovik.Game;

/// <summary>The lines that say what makes a challenge hard.</summary>
public static class Handicaps
{
    [Series(4)] private const int FirstText = 1040011;
    [Series(StageInfo.ChallengeLevels)] private const int FirstDifficultyText = 1040001;

    /// <summary>The difficulty that is played next, from 1; after the last one that again.</summary>
    public static int NextDifficulty(int stageId) => Math.Clamp(PlayerDataMgr.Instance.GetChallengRecord(stageId).progressIndex + 1, 1, StageInfo.ChallengeLevels);

    public static string NameOf(int difficulty) => LanguageMgr.GetMessageByTextId(FirstDifficultyText + difficulty - 1);

    /// <summary>The first difficulty has one, the second three, the last all.</summary>
    public static bool IsInForce(int line, int difficulty) => difficulty >= (line == 0 ? 1 : line <= 2 ? 2 : 3);

    public static string TextOf(StageInfo stage, int line, int difficulty)
    {
        var handicap = stage.Handicap(line, difficulty);
        return LanguageMgr.Format(FirstText + line, handicap.param_x, handicap.param_y);
    }
}
