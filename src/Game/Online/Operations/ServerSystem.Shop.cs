/*
 * Builds the requests for chests, shop goods, orders and the free box. Goods are bought by
 * `index`, chests by `boxId`. An order starts with `CreatePayOrder`, and its later steps name it
 * by order id.
 */
namespace Tovik.Game;

// The shop and its orders.
public sealed partial class ServerSystem
{
    public static Call<ChestsReply> ChestList() => new(Op.ChestList);

    /// <summary>
    /// `openType` is sent as the enum's number, so renumbering `ChestOpening` would change the
    /// request.
    /// </summary>
    public static Call<ItemsReply> OpenChest(int boxId, ChestOpening openType, bool isUseKey) =>
        new(Op.OpenChest, ("boxId", boxId), ("openType", (int)openType), ("useKey", isUseKey));

    public static Call<DailyShopReply> ShopDailyInfoList() => new(Op.ShopDailyInfoList);

    public static Call<ItemsReply> BuyDailyGoods(int index) => new(Op.BuyDailyGoods, ("index", index));

    public static Call<ItemsReply> BuyGoldGoods(int index) => new(Op.BuyGoldGoods, ("index", index));

    public static Call<DiamondPacksReply> DiamondDataList() => new(Op.DiamondDataList);

    public static Call<GoldPacksReply> GoldDataList() => new(Op.GoldDataList);

    public static Call<SecretShopReply> GetSecrectShopData(int stageId) => new(Op.GetSecrectShopData, ("stageId", stageId));

    /// <summary>
    /// Sends the index alone; the stage is given only when the shop is loaded with
    /// `GetSecrectShopData`.
    /// </summary>
    public static Call<ItemsReply> BuySecretShopItem(int index) => new(Op.BuySecretShopItem, ("index", index));

    public static Call<ChestPointsReply> BoxScore_Reward() => new(Op.BoxScore_Reward);

    /// <summary>An order for the product of that pay id: type 0 for money, 1 for tokens.</summary>
    public static Call<OrderReply> CreatePayOrder(int index, int type) => new(Op.CreatePayOrder, ("index", index), ("type", type));

    /// <summary>
    /// The reply is an `OrderPush`, the type `SocketClientControl.Deliver` takes, which books an
    /// order id once even if it comes twice.
    /// </summary>
    public static Call<OrderPush> FinishOrder(string orderId) => new(Op.FinishOrder, ("orderId", orderId));

    /// <summary>
    /// `orderId` is an int here but a string in `FinishOrder`.
    /// </summary>
    public static Call GetGooglePayFinish(string purchaseData, string signature, int orderId) =>
        new(Op.GetGooglePayFinish, ("purchaseData", purchaseData), ("signature", signature), ("orderId", orderId));

    /// <summary>Hands out what was paid and never delivered.</summary>
    public static Call<RepairReply> RepairOrder() => new(Op.RepairOrder);

    public static Call<FreeBoxReply> GetFreeBoxData() => new(Op.GetFreeBoxData);

    public static Call<FreeBoxAwardReply> GetFreeBoxAward() => new(Op.GetFreeBoxAward);
}
