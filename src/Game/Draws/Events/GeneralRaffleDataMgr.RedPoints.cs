/*
 * Decides whether the event raffles show a red point, by walking the config tables and stopping at
 * the first hit. CheckEnterButtonRedPointById turns a menu place into a raffle id and joins the
 * task and shop checks. A raffle without a record shows none.
 */
namespace Tovik.Game;

// Asked each time that anything changes, so without garbage.
public sealed partial class GeneralRaffleDataMgr
{
    public bool CheckRaffleTaskRedPoint(int raffleId)
    {
        if (GetGeneralRaffleRecord(raffleId) is not { } record)
            return false;
        foreach (var reward in Tables._GeneralRaffleRewardConfig.lists)
            if (reward.raffleSeriesId == raffleId && reward.targetValue <= record.scoreNum && !record.scoreAwardList.Contains(reward.unitId))
                return true;
        // TryGetValue is used because GetRaffleTaskRecord would add a record for a missing
        // mission.
        foreach (var step in Tables._GeneralRaffleTaskConfig.lists)
            if (step.raffleSeriesId == raffleId && record.taskDic.TryGetValue(step.missionId, out var task) && step.targetValue <= task.curValue && !task.pickedList.Contains(step.unitId))
                return true;
        return false;
    }

    /// <summary>Something costs only a video.</summary>
    public bool CheckRaffleShopRedPoint(int raffleId)
    {
        if (GetGeneralRaffleRecord(raffleId) is not { } record)
            return false;
        // Goods that shopDic doesn't list don't count; with a buyNum of 1, a listed 0 lights the
        // point and 1 doesn't.
        foreach (var goods in Tables._GeneralRaffleShopConfig.lists)
            if (goods.raffleSeriesId == raffleId && goods.payType == GeneralRaffleShopInfo.ForVideo && record.shopDic.TryGetValue(goods.unitId, out var bought) && bought < goods.buyNum)
                return true;
        return false;
    }

    public bool CheckEnterButtonRedPointById(int dicId) => GetActivityRaffleIdById(dicId) is > 0 and var raffle && (CheckRaffleTaskRedPoint(raffle) || CheckRaffleShopRedPoint(raffle));
}
