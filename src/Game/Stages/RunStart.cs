namespace Tovik.Game;

/// <summary>Leads into a battle as soon as the game is open: offers the interrupted one, else begins the selected stage.</summary>
public sealed class RunStart : Component
{
    /// <summary>Begins a stage; one beyond the last means the last.</summary>
    public static void Begin(int stageId)
    {
        var profile = PlayerDataMgr.Instance;
        profile.selectChapterId = Math.Clamp(stageId, 1, ConfigAssetsMgr.Instance._stageConfig.MaxStageNum());
        GameInsideData.Instance.InitData(profile.selectChapterId, Enums.StageType.Normal);
    }

    protected override void OnStart()
    {
        if (GameInsideData.Instance.CanResume())
            UIMgr.Instance.ShowTip(UITipId.GameContiue);
        else
            Begin(PlayerDataMgr.Instance.selectChapterId);
    }
}
