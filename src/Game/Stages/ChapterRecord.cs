namespace Tovik.Game;

/// <summary>What the player has done on one stage.</summary>
public sealed class ChapterRecord
{
    public int chapterId;
    public int maxWave;
    public int maxFightSecond;
    public int maxKillCount;

    /// <summary>The chests that he has opened.</summary>
    public List<int> rewardList = [];

    /// <summary>How many difficulties of its challenge he has passed, and the boxes of those that he has opened.</summary>
    public int progressIndex;
    public List<int> rewardList_challenge = [];

    public bool isBuyGift;

    /// <summary>The mark of the last stage, which has no next one to show that it is passed. Ask <see cref="PlayerDataMgr.IsPassed"/>.</summary>
    public bool isPass;

    public static ChapterRecord Of(StageEntry entry) => new()
    {
        chapterId = entry.stageId,
        maxWave = entry.maxWave,
        maxFightSecond = entry.maxFightSecond,
        maxKillCount = entry.killCount,
        rewardList = [.. entry.pickWaveRewardList],
        progressIndex = entry.maxChallenge,
        rewardList_challenge = [.. entry.challengeReward],
        isBuyGift = entry.isBuyStageGift,
        isPass = entry.isPass,
    };
}
