namespace Tovik.Game;

// The wheel, the raffles and the call boxes.
public sealed partial class ServerSystem
{
    public static Call<WheelReply> GetLuckyTurntableData() => new(Op.GetLuckyTurntableData);

    public static Call<SpinReply> BuyLuckyTurntable() => new(Op.BuyLuckyTurntable);

    public static Call Raffle_LoadData() => new(Op.Raffle_LoadData);

    public static Call Raffle_Run(int type) => new(Op.Raffle_Run, ("type", type));

    public static Call GetNewRaffleData() => new(Op.GetNewRaffleData);

    public static Call NewRaffleTicketReward(int times, int type) => new(Op.NewRaffleTicketReward, ("times", times), ("type", type));

    public static Call BuyNewRaffleTicket(int num) => new(Op.BuyNewRaffleTicket, ("num", num));

    public static Call GetNewRaffleGiftData() => new(Op.GetNewRaffleGiftData);

    public static Call GetNewRaffleTaskData(int taskClass) => new(Op.GetNewRaffleTaskData, ("taskClass", taskClass));

    public static Call GetNewRaffleTaskReward(int taskId) => new(Op.GetNewRaffleTaskReward, ("taskId", taskId));

    public static Call CallBoxShopData() => new(Op.CallBoxShopData);

    public static Call BuyCallShopGift(int callId, int goodsId) => new(Op.BuyCallShopGift, ("callId", callId), ("goodsId", goodsId));

    public static Call OpenCallBox(int callId, int times) => new(Op.OpenCallBox, ("callId", callId), ("times", times));

    public static Call GetCallBoxPrivilegeAward(int payId) => new(Op.GetCallBoxPrivilegeAward, ("payId", payId));

    public static Call GeneralRaffleDataByRound(int round) => new(Op.GeneralRaffleDataByRound, ("round", round));

    public static Call GetGeneralRaffleShopAward(int round, int goodsId) =>
        new(Op.GetGeneralRaffleShopAward, ("round", round), ("goodsId", goodsId));

    public static Call GetGeneralRaffleScoreReward(int round, int rewardId) =>
        new(Op.GetGeneralRaffleScoreReward, ("round", round), ("rewardId", rewardId));

    public static Call GeneralRaffleTicket(int round, int times) => new(Op.GeneralRaffleTicket, ("round", round), ("times", times));

    public static Call GeneralRaffleTaskData(int round) => new(Op.GeneralRaffleTaskData, ("round", round));

    public static Call GetGeneralRaffleTaskReward(int round, int mission, int taskId) =>
        new(Op.GetGeneralRaffleTaskReward, ("round", round), ("mission", mission), ("taskId", taskId));

    public static Call<ActivitiesReply> GeneralRaffleActivityData() => new(Op.GeneralRaffleActivityData);

    public static Call HundredRaffleData() => new(Op.HundredRaffleData);

    public static Call HundredSignInReward(int day) => new(Op.HundredSignInReward, ("day", day));

    public static Call HundredBoxReward(int times) => new(Op.HundredBoxReward, ("times", times));

    public static Call HundredRaffleTicket(int times) => new(Op.HundredRaffleTicket, ("times", times));
}
