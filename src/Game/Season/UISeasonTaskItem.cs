/*
 * Shows a season task on its goal widget, with progress and state from SeasonDataMgr, and claims
 * its reward. The panel may hand a row another task at each refresh.
 */
namespace Tovik.Game;

/// <summary>A task of the season.</summary>
public sealed class UISeasonTaskItem : Component
{
    public UIGoal goal = null!;

    private SeasonTaskInfo m_Info = new();

    private static SeasonDataMgr Data => SeasonDataMgr.Instance;

    public void InitData(SeasonTaskInfo task, Picture kind)
    {
        m_Info = task;
        goal.kindImage.picture = kind;
        goal.Show(new(task.taskId, task.mesId, task.value, task.awardList[0]), Data.GetSeasonTaskRecord(task.taskType, task.missionId).value, Data.StateOf(task));
    }

    protected override void OnWake() => goal.OnClaimAction = Claim;

    private void Claim()
    {
        // Held in a local, so that the callback books the task that was asked for even if the row
        // has been given another by then.
        var task = m_Info;
        Claims.Take(this, ServerSystem.SeasonTaskReward(task.missionId, task.taskId, task.taskType), "SeasonTaskReward", _ => Data.GetTaskReward(task.taskType, task.missionId, task.taskId));
    }
}
