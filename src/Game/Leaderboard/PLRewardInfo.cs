namespace Tovik.Game;

/// <summary>What a rank of the leaderboard gets. The rank can be a range such as "4~10".</summary>
public sealed class PLRewardInfo
{
    public string index = "";
    public string score = "";
    public List<PLReward2Info> pLReward2InfoList = [];

    public sealed class PLReward2Info
    {
        public int id;
        public int rewardNum;
    }
}
