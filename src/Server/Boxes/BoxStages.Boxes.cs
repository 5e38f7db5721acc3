/*
 * Carries the timed boxes of a player from the draw to the grant of what is in them. Roll draws
 * the chests of a stage without storing anything, and Store later gives those that were won an id,
 * puts them in the list and moves the count to the next sure box on. Operate finds a held box by
 * its id and passes it to one step, each of which first checks what it needs: Unlock starts the
 * wait, Raise and Hasten improve or shorten it, and both ways of opening end in TakeOut and Empty.
 * The two daily counters are set back by NewDay.
 */
namespace Tovik.Server;

// The boxes themselves: won, ripening, opened.
public sealed partial class BoxStages
{
    public List<TimeBox> boxes = [];
    /// <summary>
    /// Only counts up, in Add and Store alike, so a box never gets the id of one that was opened
    /// before.
    /// </summary>
    public int lastBoxId;

    /// <summary>Counts the boxes up to the next good one.</summary>
    public SureBox sure;

    /// <summary>Today's.</summary>
    public int raised;
    public int hastened;

    /// <summary>
    /// Clearing isEarlierAsked lets TakeChests answer for the begun run again, where it would
    /// otherwise return an empty list.
    /// </summary>
    public void Fill(Turn turn, LoginReply login) => (login.boxStage, isEarlierAsked) = (Tell(turn).boxStage, false);

    /// <summary>A box that is a reward counts towards no other, and is kept beyond the places.</summary>
    public void Add(Turn turn, int id, int number)
    {
        for (var i = 0; i < number; i++)
            boxes.Add(new() { boxId = id, boxInsId = $"{++lastBoxId}" });
    }

    [Operation(Op.GetStageBoxData)]
    public TimeBoxesReply Tell(Turn turn)
    {
        var (egg, next) = (turn.Of<GoldEgg>().Shown(turn), Sure(turn));
        return new(new(raised, hastened, next.BoxId, next.Left, boxes.ConvertAll(box => box.ToEntry(turn)), egg.Score, (int)(turn.EndOfWeek - turn.Now).TotalSeconds, egg.Opened));
    }

    [Operation(Op.StageBoxOperate)]
    public BoxReply Operate(Turn turn, string boxInsId, BoxOperation op)
    {
        var box = boxes.Find(held => held.boxInsId == boxInsId) ?? throw new Refusal(Code.UnknownId);
        return op switch
        {
            BoxOperation.Unlock => Unlock(turn, box),
            BoxOperation.Open => Open(turn, box),
            BoxOperation.OpenAtOnce => OpenAtOnce(turn, box),
            BoxOperation.Raise => Raise(turn, box),
            BoxOperation.Hasten => Hasten(turn, box),
            _ => throw new Refusal(Code.NotUnderstood),
        };
    }

    /// <summary>What is in a box: a pet and two pieces, each of a quality that its row draws. The egg gets its points.</summary>
    public static List<Item> Empty(Turn turn, int boxId)
    {
        // Asked before the points are added and the pet is drawn, since one pet comes out of each
        // box.
        turn.Of<Pets>().NeedRoom(turn, 1);
        var row = turn.Tables._petBoxConfig[boxId];
        turn.Of<GoldEgg>().score += row.addSocre;
        var (pets, pieces) = (turn.Tables.PetsIn(row), turn.Tables.PiecesIn(row));
        int[] ids = [turn.Chance.OneOf(pets), turn.Chance.OneOf(pieces), turn.Chance.OneOf(pieces)];
        return turn.Ledger.Grant(ids.Select(id => new Item(id, 1)));
    }

    private BoxReply Unlock(Turn turn, TimeBox box)
    {
        turn.Need(box.StateOf(turn) == BoxState.Locked, Code.ConditionNotMet);
        // A ready box counts as well as one that is unlocking, so it blocks the next until it is
        // opened.
        turn.Need(boxes.Count(other => other.StateOf(turn) != BoxState.Locked) < turn.Tables.BoxesAtOnce(BoxPrivilege.Of(turn)), Code.ConditionNotMet);
        var less = turn.All<IStanding>().Sum(standing => standing.Privilege(turn, BoxRules.ShorterWait));
        // The standings' percentages are added up first: a lockTime of 3600 with 10 and 5 gives
        // 3600 * 85 / 100 = 3060. The result is kept in the box, so a standing that changes later
        // does not alter a wait that has begun.
        box.seconds = turn.Tables._petBoxConfig[box.boxId].lockTime * (100 - less) / 100;
        box.pause.Begin(turn, box.seconds);
        return new(box.ToEntry(turn));
    }

    private BoxReply Open(Turn turn, TimeBox box)
    {
        turn.Need(box.StateOf(turn) == BoxState.Ready, Code.ConditionNotMet);
        return new(items: TakeOut(turn, box));
    }

    private BoxReply OpenAtOnce(Turn turn, TimeBox box)
    {
        // No state is asked for here; the price follows from the seconds that are left.
        var price = turn.Tables.Discounted(turn.Tables._petBoxConfig[box.boxId].PriceAtOnce(box.SecondsLeft(turn)), BoxPrivilege.Of(turn));
        turn.Ledger.Pay(Ledger.Diamond, price);
        return new(items: TakeOut(turn, box), payDiamond: price);
    }

    private BoxReply Raise(Turn turn, TimeBox box)
    {
        // Only a locked box can rise, because Unlock takes the wait from the row of its boxId. The
        // limit keeps boxId + 1 within the table, and isRaised allows one rise for each box.
        turn.Need(box.StateOf(turn) == BoxState.Locked && !box.isRaised && box.boxId < turn.Tables._petBoxConfig.GetMaxBoxId(), Code.ConditionNotMet);
        turn.Need(raised < turn.Constants.boxUpgradeTime, Code.UsedUpToday);
        raised++;
        (box.boxId, box.isRaised) = (box.boxId + 1, true);
        turn.Count(Enums.TaskOverAllType.Video);
        return new(box.ToEntry(turn));
    }

    private BoxReply Hasten(Turn turn, TimeBox box)
    {
        turn.Need(box.StateOf(turn) == BoxState.Unlocking, Code.ConditionNotMet);
        turn.Need(hastened < turn.Constants.boxAccelerateTime, Code.UsedUpToday);
        hastened++;
        box.pause.until = box.pause.until.AddSeconds(-turn.Constants.boxAccelerateValue);
        turn.Count(Enums.TaskOverAllType.Video);
        return new(box.ToEntry(turn));
    }

    private List<Item> TakeOut(Turn turn, TimeBox box)
    {
        boxes.Remove(box);
        turn.Count(Enums.TaskOverAllType.OpenPetBox);
        return Empty(turn, box.boxId);
    }

    /// <summary>
    /// A BoxId of 0 means that no count was stored yet. The first one is then made afresh from the
    /// tables at each call, until Store writes it down.
    /// </summary>
    private SureBox Sure(Turn turn) => sure.BoxId == 0 ? SureBox.Begin(turn.Tables) : sure;

    /// <summary>The boxes of a stage, as many as find a place.</summary>
    private List<int> Roll(Turn turn, int stageId)
    {
        turn.Need(boxes.Count < TimeBoxEntry.Places, Code.NoRoom);
        var stage = turn.Tables._boxStageConfig[stageId];
        var (next, drops) = (Sure(turn), turn.Tables._probabilityConfig[stage.boxStageDropId].content);
        // Numbered from 1 to match next.Left: with Left at 2, the second chest is replaced by
        // InPlaceOf, and with Left beyond the number of chests none is. The count itself stays as
        // it is, since a run may yet win fewer of them.
        return [.. Enumerable.Range(1, Math.Min(turn.Tables.BoxesIn(stage), TimeBoxEntry.Places - boxes.Count))
            .Select(at => (at, turn.Chance.Roll(drops).id))
            .Select(drop => drop.at == next.Left ? next.InPlaceOf(drop.id) : drop.id)];
    }

    private List<WonBox> Store(Turn turn, IEnumerable<int> ids)
    {
        // The places are counted again, since rewards may have filled some after the draw; a
        // negative number takes nothing. ToList is needed because each pass over the query would
        // raise lastBoxId again, and the reply would name other ids than the list holds.
        var stored = ids.Take(TimeBoxEntry.Places - boxes.Count).Select(boxId => new WonBox($"{++lastBoxId}", boxId)).ToList();
        foreach (var box in stored)
        {
            boxes.Add(new() { boxId = box.boxId, boxInsId = box.boxInsId });
            // Moves on once for each stored box, so a chest that was not won or found no place
            // does not count.
            sure = Sure(turn).After(turn.Tables, highest);
        }
        return stored;
    }
}
