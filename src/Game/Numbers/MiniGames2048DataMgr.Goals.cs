namespace Tovik.Game;

// What can be claimed and bought today, and the red points for it. These questions leave no garbage.
public sealed partial class MiniGames2048DataMgr
{
    private readonly List<MergeInfo> goals = [.. ConfigAssetsMgr.Instance._MergeConfig.Rows];
    private readonly List<MergeShopInfo> shelf = [.. ConfigAssetsMgr.Instance._MergeShopConfig.Rows];

    /// <summary>The way to the board.</summary>
    public bool IsCheck2048RedPoint() => miniGames2048Data != null &&
        (Strength > 0 || IsCheck2048RedPoint_Gift() || IsCheck2048RedPoint_Task(BoardMission.Target) || IsCheck2048RedPoint_Task(BoardMission.Score) || IsCheck2048RedPoint_Task(BoardMission.Tile));

    /// <summary>One of the goods for a video has not been had today.</summary>
    public bool IsCheck2048RedPoint_Gift()
    {
        if (miniGames2048Data == null)
            return false;
        foreach (var goods in shelf)
            if (goods.IsForVideo && Bought(goods) == 0)
                return true;
        return false;
    }

    public bool IsCheck2048RedPoint_Task(BoardMission mission)
    {
        foreach (var goal in goals)
            if (goal.Mission == mission && StateOf(goal) == TaskState.Done)
                return true;
        return false;
    }

    public int Done(MergeInfo goal) => miniGames2048Data is { } day ? goal.Done(day.dayScore, day.maxLevel) : 0;

    /// <summary>A <see cref="TaskState"/>.</summary>
    public int StateOf(MergeInfo goal)
    {
        if (miniGames2048Data is not { } day)
            return TaskState.Running;
        var claimed = goal.Mission switch
        {
            BoardMission.Target => day.progressPicked,
            BoardMission.Score => day.scorePicked,
            _ => day.levelPicked,
        };
        return claimed.Contains(goal.f_taskid) ? TaskState.Claimed : Done(goal) >= goal.f_value ? TaskState.Done : TaskState.Running;
    }

    /// <summary>How often today.</summary>
    public int Bought(MergeShopInfo goods) => miniGames2048Data?.buyTimes.GetValueOrDefault(goods.f_goods_id) ?? 0;

    /// <summary>Claims a goal that is reached.</summary>
    public Request Claim(Component screen, MergeInfo goal, Action<List<PropItem>>? celebrate = null) =>
        Claims.Take(screen, ServerSystem.Task2048(goal.f_mission, goal.f_taskid), Tag, reply => Get2048DataBack(reply.state), celebrate: celebrate);
}
