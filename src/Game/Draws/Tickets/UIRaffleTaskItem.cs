namespace Tovik.Game;

/// <summary>A task of the ticket raffle: the next step of a chain, or a single one, from which a button leads to the draw.</summary>
public sealed class UIRaffleTaskItem : Component
{
    public UIGoal goal = null!;
    public List<TaskPicture> kindList = [];

    /// <summary>Only for what counts the draws.</summary>
    public Node goBtnGo = null!;

    /// <summary>Only for the steps of a chain.</summary>
    public Node redPointGo = null!;

    private List<GoalStep> steps = [];
    private int m_TaskId;
    private GoalStep current;
    private NewRaffleDlg m_Dlg = null!;

    private static RaffleDataMgr Data => RaffleDataMgr.Instance;

    /// <param name="rows">The steps, of which the first one open is shown.</param>
    public void InitData(List<NewRaffleTaskInfo> rows, NewRaffleDlg dlg)
    {
        (m_TaskId, m_Dlg) = (rows[0].taskId, dlg);
        steps = rows.ConvertAll(row => new GoalStep(row.index, row.languageId, row.value, row.awardList[0]));
        goal.kindImage.picture = kindList.Find(kind => kind.taskId == m_TaskId)?.picture;
        goal.OnClaimAction = Claim;
        Refresh();
    }

    public void Refresh()
    {
        var record = Data.GetRaffleTaskRecord(m_TaskId);
        current = goal.ShowNext(steps, record.curValue, record.pickedList.Contains);
        // Here the bar stays when it is full.
        goal.progressGo.On = true;
        goBtnGo.On = steps.Count == 1 && goal.State == TaskState.Running;
        redPointGo.On = steps.Count > 1 && goal.State == TaskState.Done;
    }

    public void Btn_OnGoToRaffleClick() => m_Dlg.GoToDraw();

    private void Claim()
    {
        var (task, row) = (m_TaskId, current.Id);
        Claims.Take(m_Dlg, ServerSystem.GetNewRaffleTaskReward(row), "RaffleTaskAward", _ =>
        {
            Data.GetRaffleReward(task, row);
            TAStatisticsControl.Instance.DoStatistics_NewRaffleTaskReward($"{row}", $"{Data.newRafRecord.curRoundId}");
        });
    }

    /// <summary>What a task is shown by.</summary>
    public sealed class TaskPicture
    {
        public int taskId;
        public Picture picture = null!;
    }
}
