namespace Tovik.Game;

/// <summary>Leads into a battle as soon as the game is open: offers the interrupted one, else begins the selected stage.</summary>
public sealed class RunStart : Component
{
    /// <summary>So many seconds the run waits to learn whom he plays and with which runes and relics; then it is the first hero.</summary>
    private const float HeroPatience = 2;

    private static bool IsOutfitKnown => PlayerDataMgr.Instance.AreHeroesLoaded && RuneDataMgr.Instance.AreRunesLoaded && AltarDataMgr.Instance.AreRelicsLoaded;

    /// <summary>Begins a stage; one beyond the last means the last.</summary>
    public static void Begin(int stageId)
    {
        var profile = PlayerDataMgr.Instance;
        profile.selectChapterId = Math.Clamp(stageId, 1, ConfigAssetsMgr.Instance._stageConfig.MaxStageNum());
        GameInsideData.Instance.InitData(profile.selectChapterId, Enums.StageType.Normal);
    }

    protected override void OnStart() => Run(Lead());

    private static IEnumerator<Wait> Lead()
    {
        for (var until = RealTime.Now + HeroPatience; !IsOutfitKnown && RealTime.Now < until;)
            yield return Wait.Frame;
        if (GameInsideData.Instance.CanResume())
            UIMgr.Instance.ShowTip(UITipId.GameContiue);
        else
            Begin(PlayerDataMgr.Instance.selectChapterId);
    }
}
