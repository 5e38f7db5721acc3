namespace Tovik.Game;

// The normal stages, which the profile calls chapters: how far he is, his bests and his chests.
public sealed partial class PlayerDataMgr
{
    private const int ActivitiesAbove = 6;

    /// <summary>The highest stage reached.</summary>
    public int curChapterId = AppData.Instance.curChapterId;
    public int selectChapterId = AppData.Instance.curSelectChapterId;

    private readonly OrderedDictionary<int, ChapterRecord> chapterDic = [];

    public int CurChapterId => curChapterId;
    public int SelectChapterId => selectChapterId;

    /// <summary>The last result opened something new. Whoever announces it clears this.</summary>
    public bool IsFirstPassChapter { get; set; }

    public void LoadingChapterData(StagesReply reply)
    {
        chapterDic.Clear();
        foreach (var entry in reply.stageList)
            chapterDic.TryAdd(entry.stageId, ChapterRecord.Of(entry));
        curChapterId = reply.maxStage;
    }

    public void SelectChapter(int chapterId) => selectChapterId = chapterId;

    /// <summary>True when it is reached and may be played.</summary>
    public bool IsLockedChapter(int chapterId) => curChapterId >= chapterId;

    public bool IsPassed(int stageId) => StageConfig.IsPassed(stageId, curChapterId, chapterDic.GetValueOrDefault(stageId) is { isPass: true });

    public bool CheckNormalActivity() => curChapterId > ActivitiesAbove;

    /// <summary>The record of a stage, which is begun when there is none.</summary>
    public ChapterRecord AddChapterRecord(int chapterId) =>
        chapterDic.TryGetValue(chapterId, out var record) ? record : chapterDic[chapterId] = new() { chapterId = chapterId };

    public int GetMaxChapterLifeTime(int chapterId) => AddChapterRecord(chapterId).maxFightSecond;

    /// <summary>The server has accepted the result of a normal run.</summary>
    public void ChapterResult(int chapterId, int waveId, int seconds, int killNum, bool isPass)
    {
        var record = AddChapterRecord(chapterId);
        IsFirstPassChapter = isPass && Tables._stageConfig.Pass(chapterId, ref curChapterId, ref record.isPass);
        if (IsFirstPassChapter)
        {
            TaskRecordControl.Instance.TaskStatistics(Enums.TaskOverAllType.LevelPass_Main, chapterId);
            OnFirstPass();
        }
        if (isPass)
        {
            Analytics.SetSuperProperties();
            SetUserProperty("max_chapter_id", curChapterId);
            selectChapterId = curChapterId;
        }
        record.maxWave = Math.Max(record.maxWave, waveId);
        record.maxFightSecond = Math.Max(record.maxFightSecond, seconds);
        record.maxKillCount = Math.Max(record.maxKillCount, killNum);
        SaveChapterData();
    }

    /// <summary>The highest stage is newly passed.</summary>
    public void OnFirstPass()
    {
        IsFirstPassChapter = true;
        NewAvatarIdCheckIn(AvatarLock.Stage, curChapterId);
        ChangeDifficult_Pass();
    }

    public bool WouldBeFirstPass(int chapterId)
    {
        var (highest, isPassed) = (curChapterId, AddChapterRecord(chapterId).isPass);
        return Tables._stageConfig.Pass(chapterId, ref highest, ref isPassed);
    }

    public void SaveChapterData()
    {
        (AppData.Instance.curChapterId, AppData.Instance.curSelectChapterId) = (curChapterId, selectChapterId);
        AppData.SaveData();
    }

    /// <summary>The <see cref="AwardStatue"/> of a chest.</summary>
    public int JudgeStageAwardStatue(int id)
    {
        if (Tables._stageRewardConfig.GetInfo(id) is not { } chest)
            return AwardStatue.NotReached;
        var record = AddChapterRecord(chest.chapterId);
        if (record.rewardList.Contains(id))
            return AwardStatue.Claimed;
        return chest.IsEarned(record.maxFightSecond, IsPassed(chest.chapterId)) ? AwardStatue.Claimable : AwardStatue.NotReached;
    }

    /// <summary>The last chest of the unbroken row of those that he has earned.</summary>
    public int GetMaxReachIndex()
    {
        var reached = 0;
        while (JudgeStageAwardStatue(reached + 1) != AwardStatue.NotReached)
            reached++;
        return reached;
    }

    public bool IsCkeckChapterBoxAward()
    {
        for (var id = 1; id <= Tables._stageRewardConfig.GetMaxNumber(); id++)
            if (JudgeStageAwardStatue(id) == AwardStatue.Claimable)
                return true;
        return false;
    }

    /// <summary>The server has granted a chest.</summary>
    public void GetStageReward(int id)
    {
        if (Tables._stageRewardConfig.GetInfo(id) is { } chest && JudgeStageAwardStatue(id) != AwardStatue.Claimed)
        {
            AddChapterRecord(chest.chapterId).rewardList.Add(id);
            SaveChapterData();
        }
        RefreshRedPoints();
    }
}
