/*
 * Shows one day of a pack. InitData binds the cell to a pack and a day and fills in the awards,
 * then RefreshReward sets the marks from the state that the shop data reports. InitData has to run
 * first, since refresh and claim both read the ids it stores.
 */
namespace Tovik.Game;

/// <summary>A day of a pack.</summary>
public sealed class UINewDaysGiftItem : Component
{
    private const int DayText = 1019001;
    private const float CellSize = 136;

    /// <summary>From here on ids are those of pets, skins and gear, which shine.</summary>
    private const int Piece = 20100;

    public Text dayText = null!;
    public Node groupTrans = null!;
    public Template itemGo = null!;
    public Node parcharseGo = null!;
    public Node redPointGo = null!;

    /// <summary>The light around a day that waits, and its button.</summary>
    public Node maskGo = null!;
    public Node getBtnGo = null!;

    private int m_PayId;
    private int m_DayId;

    private static ShopDataMgr Shop => ShopDataMgr.Instance;

    public void InitData(int payId, int dayId)
    {
        (m_PayId, m_DayId) = (payId, dayId);
        dayText.text = LanguageMgr.Format(DayText, dayId);
        var awards = ConfigAssetsMgr.Instance._DaysGiftConfig.GetInfo(payId, dayId)!.awardList;
        itemGo.Fill(groupTrans, awards, CellSize);
        // Cells and awards pair up by position. The comparison is strict: id 20100 gets no effect,
        // 20101 does.
        foreach (var (cell, award) in groupTrans.Children.Zip(awards))
            cell.Get<UIAwardItem>()!.SetEffect(award.itemId > Piece);
        RefreshReward();
    }

    public void RefreshReward()
    {
        var state = Shop.CheckRoleGiftDayRewardState(m_PayId, m_DayId);
        parcharseGo.On = state == AwardStatue.Claimed;
        // In a state other than Claimed or Claimable all four nodes are off.
        redPointGo.On = maskGo.On = getBtnGo.On = state == AwardStatue.Claimable;
    }

    public void Btn_OnGetAwardClick()
    {
        // The callback captures these copies, so it reports the day that was pressed even if
        // InitData rebinds the cell meanwhile.
        var (payId, day) = (m_PayId, m_DayId);
        if (Shop.CheckRoleGiftDayRewardState(payId, day) == AwardStatue.Claimable)
            Claims.Take(this, ServerSystem.GetNewRoleDaysReward(day, payId), $"NewDaysGift{payId}", _ => Shop.GetNewRoleGiftDaysReward(payId, day));
    }
}
