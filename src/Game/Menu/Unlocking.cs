namespace Tovik.Game;

/// <summary>Features open once a stage of <see cref="GameParam"/> is passed.</summary>
public static class Unlocking
{
    private const int OpensAfterText = 1040021;

    /// <summary>The highest stage that the player has reached.</summary>
    public static int Reached => PlayerDataMgr.Instance.curChapterId;

    public static bool Passed(int stageId) => Reached > stageId;

    /// <summary>Says which stage is still to be passed.</summary>
    public static void SayLocked(int stageId) => Toast.Refuse(OpensAfter(stageId));

    public static string OpensAfter(int stageId) => LanguageMgr.Format(OpensAfterText, StageText.Number(ConfigAssetsMgr.Instance._stageConfig.GetInfo(stageId)!));

    public static void SayComingSoon() => Toast.Refuse(StageText.ComingSoon);
}
