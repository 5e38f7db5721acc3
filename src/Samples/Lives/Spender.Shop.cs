using Tovik.Server;
using static Tovik.Protocol.ChestOpening;

namespace Tovik.Samples;

// The shop: he takes what costs nothing or a video, uses up his keys, and turns diamonds into deals and chests.
public sealed partial class Spender
{
    private const int Diamond = (int)Enums.CurrencyType.Diamond;

    private static readonly int[] Chests = [BoxInfo.Silver, BoxInfo.Gold, BoxInfo.S];

    /// <summary>On his first day he only follows the guide, to his first chests.</summary>
    private Day lastVisit = me.Of<Calendar>().today;

    private void Shop()
    {
        foreach (var boxId in Chests)
            Repeat(() => me.Held(tables._boxConfig[boxId].keyId) > 0 && Open(boxId, One, useKey: true));
        if (me.Of<Calendar>().today == lastVisit)
            return;
        lastVisit = me.Of<Calendar>().today;
        Open(BoxInfo.Silver, Free);
        Open(BoxInfo.Silver, Video);
        Open(BoxInfo.Gold, Video);
        Do(Op.GetModuleVedioReward, new { moduleId = 1 });
        // The wait since yesterday's last visit is over; a second video of the day would come later.
        var (deals, packs) = (me.Ask<DailyShopReply>(Op.ShopDailyInfoList).dailyShopList, me.Ask<GoldPacksReply>(Op.GoldDataList).buyGoldList);
        for (var visit = 0; visit < 2; visit++)
        {
            Do(Op.BuyDailyGoods, new { deals[0].index });
            Do(Op.BuyGoldGoods, new { packs[0].index });
        }
        foreach (var deal in deals.Where(IsWanted))
            Do(Op.BuyDailyGoods, new { deal.index });
        // Ten at once are cheaper, so he saves up for them.
        Repeat(() => Open(BoxInfo.S, Ten));
    }

    private bool Open(int boxId, ChestOpening openType, bool useKey = false) => Do(Op.OpenChest, new { boxId, openType, useKey });

    /// <summary>Reduced, for diamonds, and better than what he wears if it is to be worn.</summary>
    private bool IsWanted(DailyGoodsEntry deal) => deal.itemDiscount < 10 && tables._shopDailyConfig[deal.index].payType == Diamond &&
        (tables._equipmentConfig.GetInfo(deal.itemId) is not { } piece || BestFirst().Find(own => own.Row.type == piece.type).Row is not { } worn || worn.baseValue < piece.baseValue);
}
