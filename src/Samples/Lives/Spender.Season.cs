using Tovik.Server;

namespace Tovik.Samples;

// The season: his two free runs a day, the tasks that they fill, and what its coins buy.
public sealed partial class Spender
{
    private const int FreeRuns = 2;
    private const int Score = 50_000_000;

    /// <summary>He reaches the last box in every other run.</summary>
    private static readonly int[] Lasts = [300, 480];

    private void PlaySeason()
    {
        if (HasPassed(SpendBoard.After) && !me.Of<SpendBoard>().isBoxTaken)
            Do(Op.GetPaidLeaderboardBox);
        if (!HasPassed(GameParam.UnLockChapter_SeasonRank) || me.Of<Season>().plays >= FreeRuns)
            return;
        for (var run = me.Of<Season>().plays; run < FreeRuns; run++)
        {
            Do(Op.SeasonStartGame, new { item = 0 });
            me.Play(Lasts[run]);
            Do(Op.SeasonResult, new SeasonRunInfo(Score + run, Lasts[run], run));
        }
        foreach (var task in tables._SeasonTaskConfig.Rows)
            Do(Op.SeasonTaskReward, new { mission = task.missionId, task.taskId, type = task.taskType });
        // The dearest first: the best crests and keys.
        foreach (var good in tables._SeasonShopConfig.Rows.Where(good => good.payType != SeasonShopInfo.ForMoney).OrderByDescending(good => good.price))
            Do(Op.SeasonActivityGift, new { good.index });
    }
}
