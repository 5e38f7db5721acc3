namespace Tovik.Game;

/// <summary>The small button of a timed gift, there for as long as it is on offer.</summary>
public sealed class UITimeGiftBtn : Component
{
    public int m_GiftType = 1;
    public UICountdown timeText = null!;

    private static ShopDataMgr Shop => ShopDataMgr.Instance;

    public void Refresh()
    {
        var record = Shop.GetTimeGiftRecord(m_GiftType);
        Node.On = record.IsOpen;
        if (Node.On)
            timeText.Until(record.time, Shop.CheckTimeGiftData);
    }

    public void Btn_OnOpenGiftClick()
    {
        TAStatisticsControl.Instance.DoStatistics_WindowOrButtonClick("TimeGift");
        UIMgr.Instance.HideTip(UITipId.ButtonFolding);
        UIMgr.Instance.ShowDlg(UIDlgId.TimeGift, m_GiftType);
    }
}
