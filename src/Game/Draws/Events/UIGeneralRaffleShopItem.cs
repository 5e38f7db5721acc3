/*
 * Shows one row of a raffle's shop and sells it. InitData takes the row and must come before
 * Refresh, which works out how many are left and hands price and state to the UIGood card. A click
 * goes through that card's Buy to the server claim, whose callback books the purchase.
 */
namespace Tovik.Game;

/// <summary>Goods of an event raffle, for a video, for diamonds or for money.</summary>
public sealed class UIGeneralRaffleShopItem : Component
{
    private const int TodayText = 1012012;
    private const int LeftText = 6000027;
    private const float CellSize = 132;

    public Text timesText = null!;
    public Node awardGroup = null!;
    public Template awardItem = null!;

    private GeneralRaffleShopInfo m_Info = new();

    private static GeneralRaffleDataMgr Data => GeneralRaffleDataMgr.Instance;

    private UIGood Card => Get<UIGood>()!;

    private Price Cost => m_Info.payType switch
    {
        GeneralRaffleShopInfo.ForVideo => Price.Video(AdLocation.GeneralRaffle),
        GeneralRaffleShopInfo.ForDiamonds => Price.Of((int)Enums.CurrencyType.Diamond, m_Info.price),
        _ => Price.Money(m_Info.price),
    };

    public void InitData(GeneralRaffleShopInfo row)
    {
        m_Info = row;
        awardItem.Fill(awardGroup, row.awardList, CellSize);
        if (row.payType == GeneralRaffleShopInfo.ForVideo)
            TAStatisticsControl.Instance.DoStatistics_ADShow(AdLocation.GeneralRaffle);
    }

    public void Refresh()
    {
        // With a limit of 3 and 1 bought, 2 are left and the text reads 2/3. Math.Max keeps the
        // count at 0, which IsSold tests for, should more be booked than the limit.
        var left = Math.Max(0, m_Info.buyNum - Data.GetRaffleShopBuyNumber(m_Info.raffleSeriesId, m_Info.unitId));
        var times = $"{left}/{m_Info.buyNum}";
        timesText.text = m_Info.IsDaily ? LanguageMgr.GetMessageByTextId(TodayText) + times : LanguageMgr.Format(LeftText, times);
        Card.Show(new(Cost) { IsSold = left == 0, Tag = "GeneralRaffleShop", DiamondOffer = "CallShop" });
    }

    public void Btn_OnBuyClick()
    {
        // Copied now, so that the answer is booked to the goods that were clicked even if InitData
        // gives this cell another row meanwhile.
        var (raffle, goods) = (m_Info.raffleSeriesId, m_Info.unitId);
        Card.Buy(() => Claims.Take(this, ServerSystem.GetGeneralRaffleShopAward(Data.GetGeneralRaffleRecord(raffle)!.index, goods), "GeneralRaffleShop",
            _ => Data.BuyRaffleGift(raffle, goods)));
    }
}
