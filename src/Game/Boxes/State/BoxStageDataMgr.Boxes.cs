namespace Tovik.Game;

// The boxes that he holds, in the order in which they were won.
public sealed partial class BoxStageDataMgr
{
    private const string OpenedForDiamonds = "1";
    private const string OpenedInTime = "2";

    /// <summary>Today's raised and hastened boxes.</summary>
    public int boxLevelUpNum;
    public int boxAddUpNum;

    private SureBox sure = new LoginReply().boxStage is var fresh ? new(fresh.baodiBoxId, fresh.baodiCnt) : default;

    /// <summary>When the next box ripens; the markers are asked again then.</summary>
    private DateTime? nextReady;

    /// <summary>Any change of the boxes; also when one of them ripens.</summary>
    public event Action? OnTimeBoxRefreshAction;

    /// <summary>A box has ripened while the game was open.</summary>
    public event Action? OnTimeBoxReady;

    public List<TimeBoxRecord> Boxes { get; private set; } = [];

    public int GetGuaranteeBoxId => sure.BoxId;

    /// <summary>The boxes still to be won up to the sure one.</summary>
    public int GetGuaranteeBoxFillCount => sure.Left;

    /// <summary>How many may ripen or wait to be opened at a time.</summary>
    public int theSameCdBoxNum => Tables.BoxesAtOnce(priRecord.isOpen);

    public void LoadingBoxData(BoxStageState boxStageData)
    {
        (boxLevelUpNum, boxAddUpNum, sure) = (boxStageData.lvUpCnt, boxStageData.adsFastCnt, new(boxStageData.baodiBoxId, boxStageData.baodiCnt));
        Boxes = boxStageData.boxList.ConvertAll(TimeBoxRecord.Of);
        geRecord = new() { curGoldEggScore = boxStageData.eggCnt, endsAt = Moments.In(boxStageData.eggRefreshSeconds), openNum = boxStageData.openEggCnt };
        Changed();
    }

    void IUpdate.Update()
    {
        if (nextReady?.IsPast() != true)
            return;
        Changed();
        OnTimeBoxReady.Raise();
    }

    public int HaveBoxNumber() => Boxes.Count;

    /// <summary>The next box is the sure one.</summary>
    public bool OnStartCountDown() => sure.IsNext;

    /// <param name="listId">The place in the row, from 0 to 7.</param>
    public TimeBoxRecord? GetTimeBoxRecordByListId(int listId) => listId < Boxes.Count ? Boxes[listId] : null;

    public TimeBoxRecord? GetTimeBoxRecordByBoxId(string boxInsId) => Boxes.Find(box => box.boxInsId == boxInsId);

    /// <summary>No other box can begin to ripen. One that is ready keeps its place until it is opened.</summary>
    public bool IsCheckTimeBoxCd()
    {
        var busy = 0;
        foreach (var box in Boxes)
            busy += box.state == BoxState.Locked ? 0 : 1;
        return busy >= theSameCdBoxNum;
    }

    /// <summary>A box can be opened.</summary>
    public bool IsCheckBoxRedPoint()
    {
        foreach (var box in Boxes)
            if (box.state == BoxState.Ready)
                return true;
        return false;
    }

    /// <summary>A box that a login has brought already is not added again.</summary>
    public void AddTimeBox(int boxId, string boxInsId)
    {
        if (HaveBoxNumber() >= TimeBoxEntry.Places || GetTimeBoxRecordByBoxId(boxInsId) != null)
            return;
        Boxes.Add(new() { boxId = boxId, boxInsId = boxInsId });
        sure = sure.After(Tables, curStageId);
        Changed();
    }

    public void AddWonBoxes(List<WonBox> boxes)
    {
        var kinds = new List<ObjectArray.Prop<string, string>>();
        foreach (var box in boxes)
        {
            kinds.Add(new(OnStartCountDown() ? "2" : "1", $"{box.boxId}"));
            AddTimeBox(box.boxId, box.boxInsId);
        }
        Analytics.DoStatistics_BoxStageGetBox(kinds);
    }

    /// <summary>
    /// The one way of whatever is done with a box. What was in it is booked and shown as it bursts open.
    /// </summary>
    /// <param name="changed">Once the box has changed or is gone, if that screen is still open.</param>
    public Request Operate(Component screen, TimeBoxRecord box, BoxOperation operateId, Action? changed = null)
    {
        var (boxId, won) = (box.boxId, new List<PropItem>());
        return ServerSystem.StageBoxOperate(box.boxInsId, operateId).Tagged($"OpenTimeBox_{boxId}").Ask(reply =>
        {
            won = Claims.Listed(reply.items ?? []);
            if (won.Count > 0)
                Analytics.DoStatistics_BoxStageBoxOpen($"{boxId}", operateId == BoxOperation.Open ? OpenedInTime : OpenedForDiamonds,
                    won.ConvertAll(item => new ObjectArray.Prop<string, string>($"{item.itemId}", $"{item.number}")));
            OperateTimeBox(box.boxInsId, operateId, reply.box);
        }).Then(() =>
        {
            if (!screen.Running)
            {
                Claims.Celebrate(won);
                return;
            }
            changed?.Invoke();
            if (won.Count > 0)
                OpenBoxInfo.Show(boxId, won);
        });
    }

    /// <summary>Takes over an accepted answer.</summary>
    public void OperateTimeBox(string boxInsId, BoxOperation operateId, TimeBoxEntry? now)
    {
        if (GetTimeBoxRecordByBoxId(boxInsId) is not { } box)
            return;
        if (now != null)
            box.Take(now);
        else
        {
            Boxes.Remove(box);
            AddEggScore(box.boxId);
            TaskRecordControl.Instance.TaskStatistics(Enums.TaskOverAllType.OpenPetBox, 1);
        }
        if (operateId == BoxOperation.Hasten)
            boxAddUpNum++;
        else if (operateId == BoxOperation.Raise)
            boxLevelUpNum++;
        Changed();
    }

    private void Changed()
    {
        nextReady = Boxes.Where(box => box.state == BoxState.Unlocking).Min(box => box.readyAt);
        OnTimeBoxRefreshAction.Raise();
        EventManager.Instance.OnMainRedPointRefreshEvent.Raise();
    }
}
