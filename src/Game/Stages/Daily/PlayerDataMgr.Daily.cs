namespace Tovik.Game;

// Today's challenge. The day is the server's: the profile learns of a new one by asking again.
public sealed partial class PlayerDataMgr
{
    /// <summary>The tries used.</summary>
    public int curChallengeFightTimes;

    /// <summary>The day's handicap and buff.</summary>
    public List<int> buffEntryList = [];

    public readonly OrderedDictionary<int, DailyCRewards> dailyChallengRewardDic = [];
    public DailyStageData m_DailyData = new();

    /// <summary>The seconds that were left of the day when it was loaded.</summary>
    public int dailyCDTimes;

    public event Action? OnDailyDataRefreshAction;

    public void LoadingDailyChallengeData(DailyChallengeReply reply)
    {
        (curChallengeFightTimes, dailyCDTimes, buffEntryList) = (reply.fightCnt, reply.continueSeconds, [reply.deBuffer, reply.buffer]);
        m_DailyData = new() { id = reply.stage.id, useTime = reply.stage.useTime, isPass = reply.stage.isPass };
        dailyChallengRewardDic.Clear();
        foreach (var box in reply.rewards)
            dailyChallengRewardDic.TryAdd(box.id, new() { id = box.id, state = box.state });
        OnDailyDataRefreshAction.Raise();
    }

    public DailyStageData GetCurDailyStageData() => m_DailyData;

    public int GetDailyFightNumber() => curChallengeFightTimes;

    public int GetDailyFightCDTime() => dailyCDTimes;

    public List<int> GetDailyBuffEntryList() => buffEntryList;

    /// <summary>True once for each new pair of effects: whoever asks has to announce them.</summary>
    public bool CheckDailyBuff()
    {
        if (buffEntryList.TrueForAll(AppData.Instance.dailyBuffRecordList.Contains))
            return false;
        AppData.Instance.dailyBuffRecordList = [.. buffEntryList];
        AppData.SaveData();
        return true;
    }

    public void CutDailyFightNumber() => curChallengeFightTimes++;

    /// <summary>The server has accepted the result of a daily run.</summary>
    public void DailyResultRecord(int seconds, bool isPass)
    {
        m_DailyData.isPass |= isPass;
        m_DailyData.useTime = Math.Max(m_DailyData.useTime, seconds);
        foreach (var (id, box) in dailyChallengRewardDic)
            if (box.state == DailyBoxState.NotReached && Tables._dailyStageRewardConfig.GetInfo(id)?.IsEarnedDaily(seconds, isPass) == true)
                box.state = DailyBoxState.Claimable;
    }

    public void GetDailyChallengeReward(int id) => dailyChallengRewardDic.GetValueOrDefault(id)?.state = DailyBoxState.Claimed;

    public int GetDailyChallengeRewardState(int id) => dailyChallengRewardDic.GetValueOrDefault(id)?.state ?? DailyBoxState.NotReached;

    /// <summary>A box can be opened, or can still be fought for today.</summary>
    public bool IsDailyChallengeRedPoint()
    {
        var hasTries = curChallengeFightTimes < Tables.GetCommonParam().dailyFireTimes;
        foreach (var (_, box) in dailyChallengRewardDic)
            if (box.state == DailyBoxState.Claimable || (hasTries && box.state == DailyBoxState.NotReached))
                return true;
        return false;
    }
}
