namespace Tovik.Game;

/// <summary>How any task looks: what to do, how far it is, what it brings, and the button that claims it.</summary>
public sealed class UIGoal : Component
{
    /// <summary>What kind of task it is.</summary>
    public Image kindImage = null!;
    public Text mesText = null!;
    public Node progressGo = null!;
    public Image fillImage = null!;
    public Text fillText = null!;
    public Node getBtnGo = null!;
    public Node getUsedGo = null!;
    public Image iconImage = null!;
    public Text awardText = null!;

    /// <summary>The player claims a task that is done.</summary>
    public Action? OnClaimAction;

    /// <summary>A <see cref="TaskState"/>.</summary>
    public int State { get; private set; }

    public void Btn_OnGetAwardClick()
    {
        if (State == TaskState.Done)
            OnClaimAction.Raise();
    }

    public void Show(GoalStep goal, long value, int state)
    {
        State = state;
        mesText.text = LanguageMgr.Format(goal.TextId, Common.ConvertLongToString(goal.Target));
        fillText.text = Common.ProgressShow(value, goal.Target);
        fillImage.fill = Math.Min(1, (float)value / goal.Target);
        (iconImage.picture, awardText.text) = (ItemFace.IconOf(goal.Award.itemId), Common.ConvertIntToString(goal.Award.number));
        (progressGo.On, getBtnGo.On, getUsedGo.On) = (state == TaskState.Running, state == TaskState.Done, state == TaskState.Claimed);
    }

    /// <summary>Puts what can be claimed first and what was claimed last.</summary>
    public static void Sort<T>(IEnumerable<T> cells, Func<T, UIGoal> goalOf) where T : Component
    {
        foreach (var (place, cell) in cells.OrderBy(cell => goalOf(cell).State switch { TaskState.Done => 0, TaskState.Running => 1, _ => 2 }).ToList().Index())
            cell.Node.Index = place;
    }

    /// <summary>Shows the first goal of a chain that isn't claimed, or the last one once all are, and tells which it is.</summary>
    /// <param name="value">How far the player is, the same for all of them.</param>
    public GoalStep ShowNext(IReadOnlyList<GoalStep> chain, int value, Func<int, bool> isClaimed)
    {
        var next = chain.FirstOrDefault(goal => !isClaimed(goal.Id), chain[^1]);
        Show(next, value, isClaimed(next.Id) ? TaskState.Claimed : value >= next.Target ? TaskState.Done : TaskState.Running);
        return next;
    }
}
