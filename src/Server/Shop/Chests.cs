/*
 * Opens shop chests for diamonds, keys or videos and trades collected points for pieces of the S
 * chest. Each chest has a ChestRecord, made when first needed, which holds its videos, its wait
 * and its promise countdowns, while points and the free first opening belong to the account. Open
 * checks the request, lets Pay settle the cost and then has the record draw the pieces that the
 * ledger grants. List reports the same state through ToEntry.
 */
using static Tovik.Tables.Enums.TaskOverAllType;

namespace Tovik.Server;

/// <summary>The chests of the shop: their guarantees, free openings and points.</summary>
public sealed class Chests : IDaily
{
    public SortedDictionary<int, ChestRecord> records = [];
    public int points;

    /// <summary>The first silver chest of an account costs nothing.</summary>
    public bool isFirstTaken;

    /// <summary>
    /// Only the video count starts again; waits, promise countdowns and points carry over into the
    /// new day.
    /// </summary>
    public void NewDay(Turn turn, Day last)
    {
        foreach (var record in records.Values)
            record.videos = 0;
    }

    [Operation(Op.ChestList)]
    public ChestsReply List(Turn turn) => new([.. turn.Tables._boxConfig.Rows.Where(box => IsOpen(turn, box)).Select(box => ToEntry(turn, box))], points);

    [Operation(Op.OpenChest)]
    public ItemsReply Open(Turn turn, int boxId, ChestOpening openType, bool useKey = false)
    {
        var box = turn.Tables._boxConfig.GetInfo(boxId) ?? throw new Refusal(Code.UnknownId);
        turn.Need(Enum.IsDefined(openType), Code.NotUnderstood);
        turn.Need(IsOpen(turn, box), Code.NotOpenYet);
        var (record, openings) = (RecordOf(boxId), openType == ChestOpening.Ten ? 10 : 1);
        // Room for all the eggs is needed before anything is paid or drawn.
        if (boxId == BoxInfo.Egg)
            turn.Of<Pets>().NeedRoom(turn, openings);
        var paid = Pay(turn, box, record, openType, useKey);
        // Draws run one after another on the same record, so a promise can fall due within a ten:
        // a countdown of 3 that nothing resets forces the third draw.
        var items = turn.Ledger.Grant([.. Enumerable.Range(0, openings).Select(_ => record.Draw(turn, box))]);
        points = Balances.Add(points, (long)box.integral * openings);
        turn.Count(OpenBox, openings);
        if (box.IsHigh)
            turn.Count(OpenBox_High, openings);
        return new(items, paid);
    }

    [Operation(Op.BoxScore_Reward)]
    public ChestPointsReply Exchange(Turn turn)
    {
        turn.Need(points >= turn.Constants.EqptExchangeValue, Code.NotEnough);
        points -= turn.Constants.EqptExchangeValue;
        // These rolls bypass ChestRecord.Draw, so they leave the promise countdowns as they are.
        List<PropItem> super = [.. turn.Tables.Keeping(turn.Tables._boxConfig[BoxInfo.S], ChestPromise.Super)];
        return new(points, turn.Ledger.Grant([.. Enumerable.Range(0, turn.Constants.EqptExchange).Select(_ => turn.Chance.Roll(super))]));
    }

    /// <summary>
    /// A fair chest is open only while a FairChest activity with its own id runs.
    /// </summary>
    private static bool IsOpen(Turn turn, BoxInfo box) =>
        !box.IsFair || turn.Of<Schedule>().Running(turn, ActivityKind.FairChest).Exists(run => run.ActivityId == box.boxId);

    /// <summary>
    /// Returns what the ledger took, which is nothing for a free or video opening.
    /// </summary>
    private List<Item> Pay(Turn turn, BoxInfo box, ChestRecord record, ChestOpening openType, bool useKey)
    {
        switch (openType)
        {
            case ChestOpening.Free:
                turn.Need(IsFirstFree(box), Code.AlreadyTaken);
                isFirstTaken = true;
                return [];
            case ChestOpening.Video:
                turn.Need(VideosLeft(box, record) > 0, Code.UsedUpToday);
                turn.Need(record.pause.Left(turn, box.cd) == 0, Code.ConditionNotMet);
                record.videos++;
                record.pause.Begin(turn, box.cd);
                turn.Count(Video);
                return [];
            case ChestOpening.One:
                return [useKey ? turn.Ledger.Pay(box.keyId, 1) : turn.Ledger.Pay(Ledger.Diamond, box.buyPrice)];
            default:
                return [useKey ? turn.Ledger.Pay(box.keyId, 10) : turn.Ledger.Pay(Ledger.Diamond, box.buyTenPrice)];
        }
    }

    private ChestEntry ToEntry(Turn turn, BoxInfo box)
    {
        var record = RecordOf(box.boxId);
        var left = record.Left(box.boxId);
        return new(box.boxId, record.pause.Left(turn, box.cd), VideosLeft(box, record), IsFirstFree(box), left[0], left[1], left[2]);
    }

    private ChestRecord RecordOf(int boxId) => records.TryGetValue(boxId, out var record) ? record : records[boxId] = new();

    private bool IsFirstFree(BoxInfo box) => box.boxId == BoxInfo.Silver && !isFirstTaken;

    /// <summary>
    /// Never negative, even if the table's limit falls below the videos already counted: 2 allowed
    /// and 3 used gives 0.
    /// </summary>
    private static int VideosLeft(BoxInfo box, ChestRecord record) => Math.Max(0, box.dayMaxNumber - record.videos);
}
