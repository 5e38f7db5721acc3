namespace Tovik.Game;

/// <summary>The box stages with their stars and mop-ups. Their boxes, the golden egg and the privilege follow in files of their own.</summary>
public sealed partial class BoxStageDataMgr : IDayMirror, IBuyer, IUpdate, IDisposable
{
    /// <summary>The highest that he may play; all below are cleared. One past the last once he has cleared them all.</summary>
    public int curStageId = 1;
    public MopUpRecord muRecord = new();

    private readonly Dictionary<int, BoxStageRecord> recordDic = [];
    private readonly Dictionary<int, BoxStageStarRecord> starRecordDic = [];

    public BoxStageDataMgr() => UpdateMgr.Rigist(this);

    public event Action? OnStarDataRefreshAction;
    public event Action? OnMopUpRefreshAction;

    public static BoxStageDataMgr Instance => Mirror.Of<BoxStageDataMgr>();

    public int GetCurStageId => curStageId;

    private static ConfigAssetsMgr Tables => ConfigAssetsMgr.Instance;

    private static TAStatisticsControl Analytics => TAStatisticsControl.Instance;

    public void Dispose() => UpdateMgr.Remove(this);

    void IDayMirror.NewDay()
    {
        Loads.Instance.Fetch(Op.GetStageBoxData);
        // The days of the privilege follow from the date.
        OnBuyPrivilegeAction.Raise();
    }

    public void LoadingStageData(BoxStagesReply reply)
    {
        curStageId = reply.maxStage;
        recordDic.Clear();
        foreach (var stage in reply.stageList)
            recordDic[stage.stageId] = new() { maxWave = stage.maxWave, maxFightSecond = stage.maxFightSecond, maxKillCount = stage.killCount };
        muRecord = new() { freeNum = reply.freeMopUpCnt, videoNum = reply.adsMopUpCnt, diamondNum = reply.mopUpCnt };
        OnMopUpRefreshAction.Raise();
    }

    public void LoadingStarData(StarsReply reply)
    {
        starRecordDic.Clear();
        foreach (var star in reply.tasks)
            starRecordDic[star.id] = new() { state = star.state, value = star.value };
        StarsChanged();
    }

    public BoxStageRecord GetStageRecord(int stageId) => recordDic.TryGetValue(stageId, out var record) ? record : recordDic[stageId] = new();

    public BoxStageStarRecord GetBoxStageStarRecord(int index) => starRecordDic.TryGetValue(index, out var record) ? record : starRecordDic[index] = new();

    /// <summary>The stars that are lit on a stage.</summary>
    public int GetStarNum(int stageId) => Tables._boxStageRewardConfig.GetInfoList(stageId).Count(star => GetBoxStageStarRecord(star.indexId).state > TaskState.Running);

    /// <summary>A star has a reward to claim.</summary>
    public bool CheckBoxStageStarReward()
    {
        foreach (var star in starRecordDic.Values)
            if (star.state == TaskState.Done)
                return true;
        return false;
    }

    /// <summary>Something on the page of the box stages waits for him.</summary>
    public bool IsMarked() => CheckBoxStageStarReward() || IsCheckBoxRedPoint() || IsEggReady() || IsPrivilegeBoxWaiting();

    /// <summary>The server has accepted a run.</summary>
    public void BoxStageResult(int stageId, int waveId, int seconds, int killNum, bool isPass)
    {
        if (isPass && stageId == curStageId)
        {
            curStageId++;
            Analytics.SetSuperProperties();
        }
        var best = GetStageRecord(stageId);
        (best.maxWave, best.maxFightSecond, best.maxKillCount) = (Math.Max(best.maxWave, waveId), Math.Max(best.maxFightSecond, seconds), Math.Max(best.maxKillCount, killNum));
        foreach (var star in Tables._boxStageRewardConfig.GetInfoList(stageId))
        {
            var record = GetBoxStageStarRecord(star.indexId);
            record.value = star.AsksForKills ? record.value + killNum : stageId < curStageId ? 1 : 0;
            if (record.state == TaskState.Running && star.IsReached(record.value))
                record.state = TaskState.Done;
        }
        StarsChanged();
    }

    /// <summary>The reward of a star was claimed.</summary>
    public void SetBoxStageStarRecord(int index)
    {
        GetBoxStageStarRecord(index).state = TaskState.Claimed;
        Analytics.DoStatistics_BoxStageStarReward($"{index}");
        StarsChanged();
    }

    public int MopUpsLeft(MopUp kind) => Math.Max(0, Tables.MopUpsOf(kind, priRecord.isOpen) - muRecord.Used(kind));

    /// <summary>The way that is offered: the cheapest of which some are left today. Null when all are used up.</summary>
    public MopUp? NextMopUp()
    {
        for (var kind = MopUp.Free; kind <= MopUp.Diamond; kind++)
            if (MopUpsLeft(kind) > 0)
                return kind;
        return null;
    }

    /// <summary>The server has mopped up a stage.</summary>
    public void MoppedUp(MopUp kind, int stageId, List<WonBox> boxes)
    {
        foreach (var box in boxes)
            AddTimeBox(box.boxId, box.boxInsId);
        muRecord.Use(kind);
        Analytics.DoStatistics_BoxStageSweep($"{(int)kind + 1}", $"{stageId}");
        OnMopUpRefreshAction.Raise();
    }

    private void StarsChanged()
    {
        OnStarDataRefreshAction.Raise();
        EventManager.Instance.OnMainRedPointRefreshEvent.Raise();
    }

    public sealed class BoxStageRecord
    {
        public int maxWave;
        public int maxFightSecond;
        public int maxKillCount;
    }

    /// <summary>A star: a <see cref="TaskState"/>, and how far it is.</summary>
    public sealed class BoxStageStarRecord
    {
        public int state;
        public int value;
    }

    /// <summary>Today's mop-ups, by what they cost.</summary>
    public sealed class MopUpRecord
    {
        public int freeNum;
        public int videoNum;
        public int diamondNum;

        public int Used(MopUp kind) => kind switch { MopUp.Free => freeNum, MopUp.Video => videoNum, _ => diamondNum };

        public void Use(MopUp kind)
        {
            if (kind == MopUp.Free)
                freeNum++;
            else if (kind == MopUp.Video)
                videoNum++;
            else
                diamondNum++;
        }
    }
}
