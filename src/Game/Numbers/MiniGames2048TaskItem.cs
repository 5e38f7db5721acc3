/*
 * Shows one goal of the board and lets the player claim it. Init must hand over the row first,
 * since Refresh does nothing without it; later the data manager's reward event redraws the item
 * while it is enabled.
 */
namespace Tovik.Game;

/// <summary>A goal of the day on the board.</summary>
public sealed class MiniGames2048TaskItem : Component
{
    public UIGoal goal = null!;

    /// <summary>The score's picture, then the creatures.</summary>
    public List<Picture> kindList = [];

    private MergeInfo? mergeInfo;

    private static MiniGames2048DataMgr Data => MiniGames2048DataMgr.Instance;

    public void Init(MergeInfo info)
    {
        mergeInfo = info;
        // A Tile goal uses its value as the index, so a value of 3 takes kindList[3]; other
        // missions take entry 0.
        goal.kindImage.picture = kindList[info.Mission == BoardMission.Tile ? info.f_value : 0];
        goal.OnClaimAction = () => Data.Claim(this, info);
        Refresh();
    }

    protected override void OnEnable()
    {
        Data.OnGetRewardRefreshAction += Refresh;
        Refresh();
    }

    protected override void OnDisable() => Data.OnGetRewardRefreshAction -= Refresh;

    private void Refresh()
    {
        if (mergeInfo is not { } info)
            return;
        var reward = info.f_reward[0];
        goal.Show(new(info.f_taskid, info.f_desid, info.f_value, new() { itemId = reward.id, number = reward.num }), Data.Done(info), Data.StateOf(info));
    }
}
