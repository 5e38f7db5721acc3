namespace Tovik;

/// <summary>Who plays, and how far he is.</summary>
internal static class Profile
{
    /// <summary>Takes up the player's language and the stage to begin at: the given one, or the highest that he has reached.</summary>
    public static void Open(int stage)
    {
        LanguageMgr.Instance.LocalLanguageCheck(Home.Locale);
        var profile = PlayerDataMgr.Instance;
        var last = ConfigAssetsMgr.Instance._stageConfig.MaxStageNum();
        if (stage > 0)
            profile.curChapterId = Math.Max(profile.curChapterId, Math.Min(stage, last));
        profile.selectChapterId = stage > 0 ? Math.Min(stage, last) : profile.curChapterId;
    }
}
