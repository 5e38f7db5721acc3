namespace Tovik.Game;

/// <summary>Offers to go on with the run that was interrupted.</summary>
public sealed class GameContiueTip : Component
{
    public void Btn_OnContinueClick()
    {
        UIMgr.Instance.HideTip(UITipId.GameContiue);
        if (!GameInsideData.Instance.ParseGameInsideData())
            RunStart.Begin(PlayerDataMgr.Instance.selectChapterId);
    }

    public void Btn_OnCloseClick()
    {
        UIMgr.Instance.HideTip(UITipId.GameContiue);
        GameInsideData.Instance.ClearGameInsideData();
        RunStart.Begin(PlayerDataMgr.Instance.selectChapterId);
    }
}
