/*
 * Builds the requests for a turntable and several kinds of raffle. Each method pairs its arguments
 * with string keys and names, in `Call<T>`, the reply its caller gets. The keys are part of the
 * request, so renaming a parameter is harmless while changing a key is not. Data calls load a
 * raffle's state; the others draw, buy or claim by id, day or count.
 */
namespace Tovik.Game;

// The wheel and the raffles.
public sealed partial class ServerSystem
{
    public static Call<WheelReply> GetLuckyTurntableData() => new(Op.GetLuckyTurntableData);

    public static Call<SpinReply> BuyLuckyTurntable() => new(Op.BuyLuckyTurntable);

    public static Call<DailyRaffleReply> Raffle_LoadData() => new(Op.Raffle_LoadData);

    public static Call<DailyDrawReply> Raffle_Run(int type) => new(Op.Raffle_Run, ("type", type));

    public static Call<TicketRaffleReply> GetNewRaffleData() => new(Op.GetNewRaffleData);

    /// <summary>
    /// Both arguments are ints, so the compiler accepts them swapped: `times` comes first, `type`
    /// second.
    /// </summary>
    public static Call<TicketDrawReply> NewRaffleTicketReward(int times, int type) => new(Op.NewRaffleTicketReward, ("times", times), ("type", type));

    public static Call<TicketsReply> BuyNewRaffleTicket(int num) => new(Op.BuyNewRaffleTicket, ("num", num));

    public static Call<TicketPacksReply> GetNewRaffleGiftData() => new(Op.GetNewRaffleGiftData);

    public static Call<TicketTasksReply> GetNewRaffleTaskData(int taskClass) => new(Op.GetNewRaffleTaskData, ("taskClass", taskClass));

    /// <summary>
    /// Takes the task id alone, though the task list is asked for by `taskClass`.
    /// </summary>
    public static Call<ItemsReply> GetNewRaffleTaskReward(int taskId) => new(Op.GetNewRaffleTaskReward, ("taskId", taskId));

    /// <summary>
    /// The general raffle calls all carry `round`, so a caller must keep the round it loaded and
    /// pass it on.
    /// </summary>
    public static Call<EventRaffleReply> GeneralRaffleDataByRound(int round) => new(Op.GeneralRaffleDataByRound, ("round", round));

    public static Call<ItemsReply> GetGeneralRaffleShopAward(int round, int goodsId) =>
        new(Op.GetGeneralRaffleShopAward, ("round", round), ("goodsId", goodsId));

    public static Call<ItemsReply> GetGeneralRaffleScoreReward(int round, int rewardId) =>
        new(Op.GetGeneralRaffleScoreReward, ("round", round), ("rewardId", rewardId));

    public static Call<ItemsReply> GeneralRaffleTicket(int round, int times) => new(Op.GeneralRaffleTicket, ("round", round), ("times", times));

    public static Call<EventRaffleTasksReply> GeneralRaffleTaskData(int round) => new(Op.GeneralRaffleTaskData, ("round", round));

    public static Call<ItemsReply> GetGeneralRaffleTaskReward(int round, int mission, int taskId) =>
        new(Op.GetGeneralRaffleTaskReward, ("round", round), ("mission", mission), ("taskId", taskId));

    public static Call<HundredDrawReply> HundredRaffleData() => new(Op.HundredRaffleData);

    public static Call<ItemsReply> HundredSignInReward(int day) => new(Op.HundredSignInReward, ("day", day));

    /// <summary>
    /// Sends the same key and has the same reply type as `HundredRaffleTicket`; only the `Op` tells
    /// a claim from a draw.
    /// </summary>
    public static Call<ItemsReply> HundredBoxReward(int times) => new(Op.HundredBoxReward, ("times", times));

    public static Call<ItemsReply> HundredRaffleTicket(int times) => new(Op.HundredRaffleTicket, ("times", times));
}
