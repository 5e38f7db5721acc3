namespace Tovik.Game;

/// <summary>One of the chests along a bar. It is claimed once it is reached, and shows what is in it before.</summary>
public sealed class UIMilestone : Component
{
    private const int RewardsText = 1014004;

    public Chest chest = null!;
    public Text scoreText = null!;

    /// <summary>For a chest that is drawn as what it holds.</summary>
    public UIAwardItem? prize;

    private Milestone step = null!;
    private Action? claim;

    public void Show(Milestone milestone, int points, Action open)
    {
        (step, claim) = (milestone, open);
        scoreText.Write(milestone.Points);
        prize?.InitData(new() { itemId = milestone.Awards[0].itemId, number = milestone.Awards[0].number });
        chest.Show(milestone.IsClaimed ? AwardStatue.Claimed : points >= milestone.Points ? AwardStatue.Claimable : AwardStatue.NotReached);
    }

    public void Btn_OnGetRewardClick()
    {
        if (chest.Statue == AwardStatue.Claimed && !Node.Up<UIMilestones>()!.remembers)
            Debugger.Log("已领取");
        else if (chest.Statue == AwardStatue.Claimable)
            claim.Raise();
        else if (prize != null)
            prize.ShowItemDes();
        else
            chest.Preview(RewardsText, step.Awards);
    }
}
