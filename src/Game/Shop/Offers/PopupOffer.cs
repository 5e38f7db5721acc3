namespace Tovik.Game;

/// <summary>An offer that can pop up: its id in the tuning file, the panel that it leads to, and when it makes sense.</summary>
public sealed record PopupOffer(int Id, Destination LeadsTo, int After, Func<bool> IsWanted)
{
    private const int SilverTrack = 2;
    private const int GoldTrack = 3;

    private static readonly PopupOffer[] All =
    [
        new(1, UIDlgId.FirstGift, GameParam.UnLockChapter_MonthCard, () => ShopDataMgr.Instance.firstRechargeState != 2),
        new(2, MenuPanel.Foundation, GameParam.UnLockChapter_Foundation, () => !IsFundBought(GoldTrack)),
        new(3, MenuPanel.MonthCard, GameParam.UnLockChapter_MonthCard, () => !Owns(MonthInfo.Royal)),
        new(4, MenuPanel.Foundation, GameParam.UnLockChapter_Foundation, () => !IsFundBought(SilverTrack)),
        new(5, MenuPanel.MonthCard, GameParam.UnLockChapter_MonthCard, () => !Owns(MonthInfo.Month)),
        new(6, MenuPanel.NormalGift, GameParam.UnLockChapter_NormalGift, () => true),
    ];

    /// <summary>Null for a fair chest, whose page is only an announcement.</summary>
    public static PopupOffer? Of(int id) => Array.Find(All, offer => offer.Id == id);

    public static bool IsAvailable(int id) => Of(id) is { } offer && Unlocking.Passed(offer.After) && offer.LeadsTo.Exists && offer.IsWanted();

    private static bool IsFundBought(int track) => ShopDataMgr.Instance.GetFoundationBuyType(track, 1);

    private static bool Owns(int card) => ShopDataMgr.Instance.GetMonthCardRecord(card).isBuyMonthCard;
}
