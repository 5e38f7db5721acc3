/*
 * Fills the cell of one goal of a seven-day event and claims its reward. InitData keeps the goal
 * and the dialog, then draws the player's record for that goal in the dialog's activity. A press
 * on the button of UIGoal reaches Claim through OnClaimAction, and Claim works with what InitData
 * stored. Its callback writes the points and the new state to SevenDayDataMgr.
 */
namespace Tovik.Game;

/// <summary>A goal of a day of a seven-day event.</summary>
public sealed class UIDayAwardItem : Component
{
    /// <summary>Its target is a stage, which has a name of its own.</summary>
    private const int ClearStage = 2;
    private const float OnButton = -104;
    private const float BelowBar = -136;

    public Image loadImage = null!;
    public Picture running = null!;
    public Picture done = null!;
    public UIGoal goal = null!;
    public Node awardGo = null!;

    /// <summary>What it adds to the event's points.</summary>
    public Text scoreAwardText = null!;

    private SevenTaskInfo m_TaskInfo = new();
    private SevenDayDlg m_Dlg = null!;

    private static SevenDayDataMgr Data => SevenDayDataMgr.Instance;

    public void InitData(SevenTaskInfo task, Picture? kind, SevenDayDlg dlg)
    {
        (m_TaskInfo, m_Dlg) = (task, dlg);
        var record = Data.GetTaskRecord(task.day, task.missionId, dlg.curActivityId);
        goal.kindImage.picture = kind;
        scoreAwardText.Write(task.scoreNum);
        goal.Show(new(task.index, task.desId, task.targetNumber, new() { itemId = task.itemId, number = task.itemNum }), record.num, record.stateId);
        // The target of such a goal is the key of a stage, so the stage's number replaces the text
        // that Show has just written; without a stage row that text stays.
        if (task.missionId == ClearStage && ConfigAssetsMgr.Instance._stageConfig.GetInfo(task.targetNumber) is { } stage)
            goal.mesText.text = LanguageMgr.Format(task.desId, StageText.Number(stage));
        loadImage.picture = record.stateId == TaskState.Done ? done : running;
        awardGo.On = record.stateId != TaskState.Claimed;
        // On its button, or below the bar.
        awardGo.Area!.Offset = new(0, record.stateId == TaskState.Done ? OnButton : BelowBar);
    }

    protected override void OnWake() => goal.OnClaimAction = Claim;

    private void Claim()
    {
        // Copied to locals, because InitData may give this cell another goal before the callback
        // runs.
        var (task, activity, dlg) = (m_TaskInfo, m_Dlg.curActivityId, m_Dlg);
        // The first week claims by the goal's index alone; other activities send their record's
        // index, the mission and the day.
        var call = activity == SevenDayDataMgr.FirstWeek ? ServerSystem.GetSevenDayAward(task.index)
            : ServerSystem.NewSevenTaskReward(Data.GetSevenNormalRecord(activity).index, task.missionId, task.day);
        Claims.Take(dlg, call, "SevenDay_TaskAward", _ =>
        {
            Debugger.Log($"七日任务领取：{task.index}");
            // Added before the statistics below read GetCurScore, so that the report includes
            // these points.
            Data.AddCurScore(task.scoreNum, activity);
            if (dlg.Running)
                dlg.Await(task.scoreNum);
            Data.SetTaskRecord(task.day, task.missionId, activity);
            TAStatisticsControl.Instance.DoStatistics_SevenDayAward_Normal($"{Data.GetCurDay(activity)}", $"{task.day}", $"{task.index}", Data.GetCurScore(activity));
        }, celebrate: won => Claims.Present(dlg, won, dlg.Claimed(goal.getBtnGo, task.scoreNum, won)));
    }
}
