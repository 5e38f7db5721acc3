/*
 * Builds the requests for cards, gift packs, the invest bank, the pass and the funds. Data calls
 * have a reply type of their own, while most claims answer with `ItemsReply` and purchases with
 * `PaidReply`. Some calls here are untyped, so their callers get no reply type to read from.
 * Values go out as given, with no range check before the request is built.
 */
namespace Tovik.Game;

// Cards, gifts, funds and the pass.
public sealed partial class ServerSystem
{
    public static Call<ItemsReply> GetMothlyCardAward(int mothType) => new(Op.GetMothlyCardAward, ("mothType", mothType));

    public static Call<CardsReply> MonthCardStatue() => new(Op.MonthCardStatue);

    public static Call GetFirstBuyGift(int index) => new(Op.GetFirstBuyGift, ("index", index));

    public static Call FirstGiftStatue() => new(Op.FirstGiftStatue);

    /// <summary>
    /// The parameter is a round, but it travels under the key `page`.
    /// </summary>
    public static Call GrowthFundStatue(int roundId) => new(Op.GrowthFundStatue, ("page", roundId));

    public static Call GetFoundationAward(int foundationType, int index) =>
        new(Op.GetFoundationAward, ("foundationType", foundationType), ("index", index));

    public static Call<GiftPagesReply> NormalDailyGiftData() => new(Op.NormalDailyGiftData);

    /// <summary>
    /// `day` goes out as `dayNum`, unlike the `days` key of the other day rewards.
    /// </summary>
    public static Call<ItemsReply> GetDailyGiftPayAward(int day) => new(Op.GetDailyGiftPayAward, ("dayNum", day));

    public static Call<ItemsReply> BuyNormalGiftByVedioOrFree(int fIndex) => new(Op.BuyNormalGiftByVedioOrFree, ("fIndex", fIndex));

    public static Call<ItemsReply> GetFirstRechargeReward() => new(Op.GetFirstRechargeReward);

    public static Call<WelcomePacksReply> GetNewRoleDaysGiftData() => new(Op.GetNewRoleDaysGiftData);

    public static Call<ItemsReply> GetNewRoleDaysReward(int days, int type) => new(Op.GetNewRoleDaysReward, ("days", days), ("type", type));

    public static Call<BankReply> GetInvestBankData() => new(Op.GetInvestBankData);

    /// <summary>
    /// Three ints in a row: days, type, then investment. A swapped pair compiles and claims
    /// something else.
    /// </summary>
    public static Call<ItemsReply> GetInvestBankReward(int days, int type, int investId) =>
        new(Op.GetInvestBankReward, ("days", days), ("type", type), ("investId", investId));

    public static Call<PaidReply> BuyInvestBank_Diamond(int type, int investId) =>
        new(Op.BuyInvestBank_Diamond, ("type", type), ("investId", investId));

    public static Call<PassReply> GetPassData(int stage) => new(Op.GetPassData, ("stage", stage));

    /// <summary>
    /// The order is level, type, stage, whereas `GetFoundationReward_New` puts its page first and
    /// its level last.
    /// </summary>
    public static Call<ItemsReply> GetPassReward(int level, int type, int stage) =>
        new(Op.GetPassReward, ("level", level), ("type", type), ("stage", stage));

    public static Call<PaidReply> PassLevelUp(int stage) => new(Op.PassLevelUp, ("stage", stage));

    public static Call<FundReply> GetFoundationData_New(int page) => new(Op.GetFoundationData_New, ("page", page));

    public static Call<ItemsReply> GetFoundationReward_New(int page, int type, int level) =>
        new(Op.GetFoundationReward_New, ("page", page), ("type", type), ("level", level));
}
