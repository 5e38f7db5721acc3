namespace Tovik.Game;

/// <summary>One reward in a line of the leaderboard.</summary>
public sealed class RewardItem2 : ItemFace
{
    public void Init(int rewardNum, int id)
    {
        ShowItem(id);
        ShowCount(rewardNum);
    }
}
