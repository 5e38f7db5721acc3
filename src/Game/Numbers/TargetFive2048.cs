/*
 * Draws the day's score against the Target goals and pays out a milestone through Claim. It
 * listens to no event, so its owner must call Refresh when the score or a claim changes.
 */
namespace Tovik.Game;

/// <summary>The milestones of the day's score above the board.</summary>
public sealed class TargetFive2048 : Component
{
    public UIMilestones milestones = null!;

    private readonly List<MergeInfo> steps = ConfigAssetsMgr.Instance._MergeConfig.GeteInfoList((int)BoardMission.Target);

    private static MiniGames2048DataMgr Data => MiniGames2048DataMgr.Instance;

    public void Refresh() => milestones.Show(Data.miniGames2048Data?.dayScore ?? 0, [.. steps.Select(ToMilestone)], Claim);

    private static Milestone ToMilestone(MergeInfo goal) =>
        new(goal.f_value, goal.f_reward.ConvertAll(reward => new AwardClassInfo { itemId = reward.id, number = reward.num }), Data.StateOf(goal) == TaskState.Claimed);

    /// <summary>
    /// The place indexes both steps and chestList, so Refresh must pass the milestones in the order
    /// of steps.
    /// </summary>
    private void Claim(int place) => Data.Claim(this, steps[place], won =>
    {
        foreach (var item in won)
            UIDynamicEffectMgr.Instance.CreateCurrencyEffect(item.itemId, milestones.chestList[place].Node);
    });
}
