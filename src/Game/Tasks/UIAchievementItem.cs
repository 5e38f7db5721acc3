/*
 * Shows the first unclaimed step of one line of achievements and claims it. The panel sorts lines
 * with Order and assigns them through InitData, so a cell may hold a different line after a
 * refresh. Claim records the step in TaskDataMgr, and Next slides the body out, refreshes the
 * panel and slides it in again.
 */
namespace Tovik.Game;

/// <summary>A line of achievements: its next goal.</summary>
public sealed class UIAchievementItem : Component
{
    private const float SlideTime = 0.18f;
    private const float Aside = 620;

    public UIGoal goal = null!;

    /// <summary>All that slides away when the next goal comes.</summary>
    public Node bodyGo = null!;

    private int m_TaskType = 1;
    private UIAchievementPanel? m_Panel;
    private GoalStep current;

    private static TaskDataMgr Tasks => TaskDataMgr.Instance;

    public void InitData(int taskType, UIAchievementPanel panel)
    {
        (m_TaskType, m_Panel) = (taskType, panel);
        // Lines count from 1, pictures from 0; a line without a picture gets null.
        goal.kindImage.picture = panel.kindList.ElementAtOrDefault(taskType - 1);
        Refresh();
    }

    public void Refresh()
    {
        var record = Tasks.GetAchievementRecord(m_TaskType);
        current = goal.ShowNext([.. Steps(m_TaskType).Select(step => new GoalStep(step.id, step.desId, step.value, step.award))], record.curValue, record.pickedList.Contains);
    }

    /// <summary>
    /// 0 for a line with a claimable step, 1 for one still running, 2 when all steps are picked.
    /// With the next step at 10, a value of 12 gives 0 and 7 gives 1.
    /// </summary>
    internal static int Order(int taskType)
    {
        var record = Tasks.GetAchievementRecord(taskType);
        var next = Steps(taskType).Find(step => !record.pickedList.Contains(step.id));
        return next == null ? 2 : record.curValue >= next.value ? 0 : 1;
    }

    protected override void OnWake() => goal.OnClaimAction = Claim;

    private void Claim()
    {
        var (line, id) = (m_TaskType, current.Id);
        Claims.Take(this, ServerSystem.GetAchievemeAward(id), "Task_AchievemrntAward", _ =>
        {
            Tasks.SetAchievementRecord(line, id);
            TAStatisticsControl.Instance.DoStatistics_GetAchievementAwardClick($"{id}");
        }, celebrate: won => Claims.Present(this, won, Next(won))).Else(this, Refresh);
    }

    protected override void OnDisable()
    {
        // Closing during a slide would otherwise leave the body off to the side.
        bodyGo.Stop();
        bodyGo.Area!.Offset = default;
    }

    private static List<AchievementInfo> Steps(int taskType) => ConfigAssetsMgr.Instance._achievementConfig.GetInfoList(taskType);

    /// <summary>The next goal slides in before the reward covers it.</summary>
    private IEnumerator<Wait> Next(List<PropItem> won)
    {
        yield return Wait.Until(bodyGo.Motion().Real().OffsetXTo(-Aside, SlideTime));
        // Runs while the body is out of the way, since this cell may now receive another line.
        m_Panel!.Refresh();
        bodyGo.Area!.Offset = new(Aside, 0);
        yield return Wait.Until(bodyGo.Motion().Real().OffsetXTo(0, SlideTime));
        Claims.Celebrate(won);
    }
}
