/*
 * Holds the player's progress through the box stages and the state of the boxes he owns.
 * LoadingBoxData swaps in a whole state, and NewDay and AddTimeBox put an altered copy in its
 * place, so a reference to Boxes taken earlier goes stale. Results of runs go to BoxStageResult,
 * and won boxes go through AddWonBoxes to AddTimeBox.
 */
namespace Tovik.Game;

/// <summary>The box stages, the boxes won in them, and the privilege that helps there.</summary>
public sealed class BoxStageDataMgr : IDayMirror
{
    public int curStageId = 1;
    public PrivilegeRecord priRecord = new();

    private readonly Dictionary<int, BoxStageRecord> recordDic = [];

    public static BoxStageDataMgr Instance => Mirror.Of<BoxStageDataMgr>();

    public BoxStageState Boxes { get; private set; } = new LoginReply().boxStage;

    public void LoadingBoxData(BoxStageState boxStageData) => Boxes = boxStageData;

    void IDayMirror.NewDay() => Boxes = Boxes with { lvUpCnt = 0, adsFastCnt = 0 };

    public int HaveBoxNumber() => Boxes.boxList.Count;

    /// <summary>The next box is the guaranteed one.</summary>
    public bool OnStartCountDown() => Boxes.baodiCnt == 1;

    /// <summary>
    /// The first request for a stage stores an empty record, so callers get no null and may write
    /// to what they receive.
    /// </summary>
    public BoxStageRecord GetStageRecord(int stageId) => recordDic.TryGetValue(stageId, out var record) ? record : recordDic[stageId] = new();

    public void BoxStageResult(int stageId, int waveId, int seconds, int killNum, bool isPass)
    {
        // Only a pass of the current stage moves on: at 3, passing 3 gives 4, while passing 2
        // again changes nothing.
        if (isPass && stageId == curStageId)
        {
            curStageId++;
            TAStatisticsControl.Instance.SetSuperProperties();
        }
        // Each best stands alone and lost runs count too: waves 8 in 300 seconds, then 6 in 400,
        // leave 8 and 400.
        var best = GetStageRecord(stageId);
        (best.maxWave, best.maxFightSecond, best.maxKillCount) = (Math.Max(best.maxWave, waveId), Math.Max(best.maxFightSecond, seconds), Math.Max(best.maxKillCount, killNum));
    }

    /// <summary>A box that a login has brought already is not added again.</summary>
    public void AddTimeBox(int boxId, string boxInsId)
    {
        if (HaveBoxNumber() < TimeBoxEntry.Places && !Boxes.boxList.Exists(box => box.boxInsId == boxInsId))
            Boxes = Boxes with { boxList = [.. Boxes.boxList, TimeBoxEntry.Locked(boxId, boxInsId)], baodiCnt = Math.Max(0, Boxes.baodiCnt - 1) };
    }

    public void AddWonBoxes(List<WonBox> boxes)
    {
        var kinds = new List<ObjectArray.Prop<string, string>>();
        foreach (var box in boxes)
        {
            // The kind must be read before AddTimeBox lowers the countdown: from 2, two boxes are
            // reported as "1" and then "2".
            kinds.Add(new(OnStartCountDown() ? "2" : "1", $"{box.boxId}"));
            AddTimeBox(box.boxId, box.boxInsId);
        }
        TAStatisticsControl.Instance.DoStatistics_BoxStageGetBox(kinds);
    }

    public sealed class BoxStageRecord
    {
        public int maxWave;
        public int maxFightSecond;
        public int maxKillCount;
    }

    public sealed class PrivilegeRecord
    {
        public bool isOpen;
    }
}
