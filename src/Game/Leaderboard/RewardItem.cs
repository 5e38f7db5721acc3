/*
 * Fills one line of the rewards: the rank, the score it takes, a medal for the first three, and a
 * cell for each reward.
 */
namespace Tovik.Game;

/// <summary>A line of the leaderboard's rewards.</summary>
public sealed class RewardItem : Component
{
    public Text index = null!;
    public Text score = null!;
    public Template rewardItem2 = null!;
    public Node rewardItem2Parent = null!;
    public Image HG = null!;

    /// <summary>The medals of the first three.</summary>
    public List<Picture> HGSpriteList = [];

    private readonly List<RewardItem2> rewardItem2List = [];

    public void Init(PLRewardInfo pLRewardInfo)
    {
        index.text = pLRewardInfo.index;
        score.text = pLRewardInfo.score;
        // The digit gives the position: "2" becomes '2' - '1' = 1, the second medal. A range such
        // as "4~10" has none.
        var medal = pLRewardInfo.index is "1" or "2" or "3" ? HGSpriteList[pLRewardInfo.index[0] - '1'] : null;
        HG.Node.On = medal != null;
        if (medal != null)
        {
            HG.picture = medal;
            HG.TakeSize();
        }
        // The cells are made by the first Init that brings rewards. Later ones renew the texts and
        // the medal, so a line has to stay with the same rewards.
        if (rewardItem2List.Count > 0)
            return;
        foreach (var reward in pLRewardInfo.pLReward2InfoList)
        {
            var item = rewardItem2.Model.Copy(rewardItem2Parent, false).Get<RewardItem2>()!;
            item.Init(reward.rewardNum, reward.id);
            item.Node.On = true;
            rewardItem2List.Add(item);
        }
    }
}
