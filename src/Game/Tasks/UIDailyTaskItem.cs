namespace Tovik.Game;

/// <summary>A task of the day on its note. A golden one belongs to the pass.</summary>
public sealed class UIDailyTaskItem : Component
{
    /// <summary>Where golden tasks stand that can't be claimed.</summary>
    public const int Last = 4;

    public Image loadImage = null!;
    public Picture? sp_normal;
    public Picture? sp_gold;
    public UIGoal goal = null!;

    /// <summary>Without the pass the whole note leads to it, and nothing can be claimed.</summary>
    public Node passMaskGo = null!;

    private DailyTaskInfo m_TaskInfo = new();
    private UIDailyTaskPanel? m_Panel;

    private static TaskDataMgr Tasks => TaskDataMgr.Instance;

    public void InitData(DailyTaskInfo task, UIDailyTaskPanel panel)
    {
        (m_TaskInfo, m_Panel) = (task, panel);
        loadImage.picture = IsPassTask() ? sp_gold : sp_normal;
        goal.kindImage.picture = panel.kindList.ElementAtOrDefault(task.id - 1);
        passMaskGo.On = IsPassTask() && !PassDataMgr.Instance.CheckEveryOneGoldPass();
        Refresh();
    }

    public bool IsPassTask() => m_TaskInfo.NeedsPass;

    public void Refresh()
    {
        if (Tasks.GetDailyTaskRecord(m_TaskInfo.id) is { } record)
            goal.Show(new(m_TaskInfo.id, m_TaskInfo.desId, m_TaskInfo.value, m_TaskInfo.award), record.curValue, passMaskGo.On ? TaskState.Running : record.statue);
    }

    public void Btn_OnUnLockedClick()
    {
        UIMgr.Instance.HideDlg(UIDlgId.Task);
        UIMgr.Instance.ShowDlg(UIDlgId.LoopPass);
    }

    /// <summary>The server offers it today, and for a golden one a pass runs.</summary>
    internal static bool IsShown(DailyTaskInfo task) => task.IsOpen && Tasks.GetDailyTaskRecord(task.id) != null && (!task.NeedsPass || PassDataMgr.Instance.CheckButtonShow());

    /// <summary>What can be claimed stands first, what was claimed near the end.</summary>
    internal static int Order(DailyTaskInfo task) => (Tasks.GetDailyTaskRecord(task.id)!.statue, task.NeedsPass) switch
    {
        (TaskState.Done, true) when PassDataMgr.Instance.CheckEveryOneGoldPass() => 0,
        (_, true) => Last,
        (TaskState.Done, _) => 1,
        (TaskState.Running, _) => 2,
        _ => 3,
    };

    protected override void OnWake() => goal.OnClaimAction = Claim;

    private void Claim()
    {
        var (task, points) = (m_TaskInfo, m_TaskInfo.award.number);
        Claims.Take(this, ServerSystem.GetDailyTaskAward(task.id), "Task_DailyTaskAward", _ =>
        {
            PassDataMgr.Instance.AddExp(points);
            Tasks.GetDailyTaskAward(task.id, points);
            TaskRecordControl.Instance.TaskStatistics(Enums.TaskOverAllType.DailyTaskScore, points);
        }, () => m_Panel!.Claimed(goal.getBtnGo));
    }
}
