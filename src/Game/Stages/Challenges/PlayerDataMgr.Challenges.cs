namespace Tovik.Game;

// What a passed stage offers: its challenge and its gift.
public sealed partial class PlayerDataMgr
{
    public ChapterRecord GetChallengRecord(int chapterId) => AddChapterRecord(chapterId);

    /// <summary>The server has accepted the pass of a difficulty.</summary>
    public void SetChallengeRecord(int chapterId, int progressId)
    {
        if (chapterDic.TryGetValue(chapterId, out var record))
            record.progressIndex = Math.Max(record.progressIndex, progressId);
        SetUserProperty("total_challenge_num", GetChapterProgressIndex());
    }

    /// <summary>The difficulties passed, over all stages.</summary>
    public int GetChapterProgressIndex() => chapterDic.Values.Sum(record => record.progressIndex);

    public void GetChallengeChapterAward(int chapterId, int difficultId)
    {
        if (chapterDic.TryGetValue(chapterId, out var record) && !record.rewardList_challenge.Contains(difficultId))
            record.rewardList_challenge.Add(difficultId);
    }

    /// <summary>Some challenge is still to be fought, or a box of one to be opened.</summary>
    public bool IsCheckChallengeRedPoint()
    {
        for (var stage = 1; stage <= curChapterId; stage++)
            if (IsPassed(stage) && Tables._stageConfig.GetInfo(stage) is { isHaveChallenge: true } && !IsChallengeFinished(stage))
                return true;
        return false;
    }

    /// <summary>All its difficulties are won, and their boxes opened.</summary>
    public bool IsChallengeFinished(int stage)
    {
        if (chapterDic.GetValueOrDefault(stage) is not { progressIndex: >= StageInfo.ChallengeLevels } record)
            return false;
        for (var difficulty = 1; difficulty <= StageInfo.ChallengeLevels; difficulty++)
            if (!record.rewardList_challenge.Contains(difficulty))
                return false;
        return true;
    }

    public bool CheckBuyChapterGift(int chapterId) => AddChapterRecord(chapterId).isBuyGift;

    public void BuyChapterGiftRecord(int chapterId) => chapterDic.GetValueOrDefault(chapterId)?.isBuyGift = true;

    public bool IsHaveChapterGift()
    {
        foreach (var (stage, record) in chapterDic)
            if (!record.isBuyGift && IsPassed(stage) && Tables._stageGiftConfig.IsCkeckGift(stage))
                return true;
        return false;
    }
}
