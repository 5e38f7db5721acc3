/*
 * Shows the event tasks of one type as a single goal line. Refresh turns the config rows into
 * steps and lets the goal pick the current one, which Claim then reads, so Refresh has to run
 * before a claim, and so does InitData, which supplies the panel.
 */
namespace Tovik.Game;

/// <summary>A line of the event's tasks: its next goal.</summary>
public sealed class UIActivityTaskItem : Component
{
    /// <summary>What its tasks count.</summary>
    public int taskType;
    public UIGoal goal = null!;

    private GoalStep current;
    private ActivityGiftPanel m_Panel = null!;

    private static ShopDataMgr Shop => ShopDataMgr.Instance;

    public void InitData(ActivityGiftPanel panel) => m_Panel = panel;

    public void Refresh()
    {
        List<GoalStep> chain = [.. ConfigAssetsMgr.Instance._activityTaskConfig.GetInfoList(taskType)
            .Select(row => new GoalStep(row.id, row.desId, row.value, new() { itemId = row.awardItemId, number = row.awardItemNum }))];
        // The progress of the last step serves the whole chain, while the claimed state is looked
        // up for each step. The type needs at least one row.
        current = goal.ShowNext(chain, Shop.GetActivityTaskData(chain[^1].Id).curValue, id => Shop.GetActivityTaskData(id).state == TaskState.Claimed);
    }

    protected override void OnWake() => goal.OnClaimAction = Claim;

    private void Claim()
    {
        // Copied first, because a Refresh may move current to another step before the reply
        // arrives.
        var task = current.Id;
        Claims.Take(this, ServerSystem.GetActivityTaskAward(task), "ActivityTask", _ =>
        {
            m_Panel.IsEarning = true;
            Shop.GetActivityTaskAward(task);
        }, celebrate: won => Claims.Present(m_Panel, won, m_Panel.Earned(goal.getBtnGo, won)));
    }
}
