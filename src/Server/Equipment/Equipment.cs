/*
 * Holds an account's equipment as single pieces with their own id and level, and its blueprints as
 * plain numbers. Add takes in both kinds, Wear decides which pieces are worn, and ChangeLevel
 * leads to Raise or Reset. Levels are paid from the ledger by the price between two levels, and
 * Refund gives back the price from level 1, for a reset as well as for pieces lost in merging. New
 * pieces are also reported to the tasks and to EquipmentGoals.
 */
using static Tovik.Tables.Enums;

namespace Tovik.Server;

/// <summary>The pieces of equipment, in the order in which they were won, and the blueprints.</summary>
[Keeps(ItemKind.Equipment, ItemKind.Drawing)]
public sealed partial class Equipment : IKeeper, IInLogin
{
    public List<OwnedPiece> pieces = [];
    public Stock blueprints = [];

    /// <summary>An id is given once in an account and never again.</summary>
    public int lastId;

    public int Held(Turn turn, int id) => blueprints.Held(id);

    public void Add(Turn turn, int id, int number)
    {
        if (Items.KindOf(id) == ItemKind.Drawing)
        {
            blueprints.Change(id, number);
            return;
        }
        // The row is looked up before anything is changed, so an unknown id is refused without
        // leaving a piece behind.
        CountNew(turn, turn.Tables._equipmentConfig.GetInfo(id) ?? throw new Refusal(Code.UnknownId), number);
        turn.Of<EquipmentGoals>().everHeld.Add(id);
        // Equal pieces are not stacked. With lastId at 7, adding two gives the ids 8 and 9.
        for (var i = 0; i < number; i++)
            pieces.Add(new OwnedPiece { id = ++lastId, equipmentId = id });
    }

    public void Fill(Turn turn, LoginReply login)
    {
        login.equipment = pieces.ConvertAll(piece => piece.ToEntry());
        // A blueprint's item id is the number of its slot in EquipmentType.
        login.cntWuQiQuan = blueprints.Held((int)EquipmentType.Weapon);
        login.cntXiangLianQuan = blueprints.Held((int)EquipmentType.Necklace);
        login.cntShouTaoQuan = blueprints.Held((int)EquipmentType.Glove);
        login.cntYiFuQuan = blueprints.Held((int)EquipmentType.Clothes);
        login.cntYaoDaiQuan = blueprints.Held((int)EquipmentType.Belt);
        login.cntXieZiQuan = blueprints.Held((int)EquipmentType.Shoes);
    }

    [Operation(Op.GetEquipmentData)]
    public EquipmentReply List(Turn turn) => new(pieces.ConvertAll(piece => piece.ToEntry()), turn.Of<EquipmentGoals>().List(turn));

    [Operation(Op.Equipment_LevelUpOrDecompose)]
    public PieceLevelReply ChangeLevel(Turn turn, int type, int id) => type switch
    {
        LevelChange.One => Raise(turn, pieces.ById(id), 1),
        LevelChange.All => Raise(turn, pieces.ById(id), int.MaxValue),
        LevelChange.Reset => Reset(turn, pieces.ById(id)),
        _ => throw new Refusal(Code.NotUnderstood),
    };

    [Operation(Op.Equipment_Wear)]
    public Reply Wear(Turn turn, List<int> wearList, bool isFast = false)
    {
        var slots = Enum.GetValues<EquipmentType>();
        // The list has one entry per slot in the order of the enum's values, with 0 for an empty
        // slot. All entries are checked before any piece changes, and since a piece has one type,
        // it cannot fill two slots.
        turn.Need(wearList.Count == slots.Length, Code.NotUnderstood);
        foreach (var (id, slot) in wearList.Zip(slots))
            turn.Need(id == 0 || RowOf(turn, pieces.ById(id)).type == slot, Code.ConditionNotMet);
        // Levels must move before isWorn is set anew, because TakeOverLevel finds the former piece
        // by that flag.
        if (isFast)
            wearList.FindAll(id => id != 0).ForEach(id => TakeOverLevel(turn, pieces.ById(id)));
        // This also takes off every piece that is not in the list.
        foreach (var piece in pieces)
            piece.isWorn = wearList.Contains(piece.id);
        turn.Count(TaskOverAllType.WearUp_Total, wearList.Count(id => id != 0));
        return Reply.Done;
    }

    private void TakeOverLevel(Turn turn, OwnedPiece piece)
    {
        var row = RowOf(turn, piece);
        // The two levels are exchanged, not copied, so no paid level is lost or doubled. If the
        // piece is already worn it may find itself, and the exchange then changes nothing.
        if (pieces.Find(other => other.isWorn && RowOf(turn, other).type == row.type) is { } worn && row.TakesOver(piece.level, worn.level))
            (piece.level, worn.level) = (worn.level, piece.level);
    }

    private static EquipmentInfo RowOf(Turn turn, OwnedPiece piece) => turn.Tables._equipmentConfig[piece.equipmentId];

    private static PieceLevelReply Raise(Turn turn, OwnedPiece piece, int most)
    {
        var (row, prices, from) = (RowOf(turn, piece), turn.Tables._equipmentGradeConfig, piece.level);
        turn.Need(from < row.maxLevel, Code.ConditionNotMet);
        piece.level++;
        // The price always runs from the first level, so it covers the whole rise and not just the
        // next step. From level 4 with enough for level 7 but not 8, the loop stops at 7 and the
        // reply says 3. With most at 1 it never runs.
        while (piece.level - from < most && piece.level < row.maxLevel && turn.Ledger.CanPay(prices.Price(row.type, from, piece.level + 1)))
            piece.level++;
        var paid = turn.Ledger.Pay(prices.Price(row.type, from, piece.level));
        turn.Count(TaskOverAllType.Equipment_LvUp);
        turn.Count(TaskOverAllType.Equipment_LvMax, piece.level);
        return new(paid, piece.level - from);
    }

    private static PieceLevelReply Reset(Turn turn, OwnedPiece piece)
    {
        turn.Need(piece.level > 1, Code.ConditionNotMet);
        // The refund reads the piece's level, so it must come before the level is set back to 1.
        var returned = Refund(turn, [piece]);
        piece.level = 1;
        return new(returned, 0);
    }

    /// <summary>Returns all that was paid for their levels, each item in one sum.</summary>
    private static List<Item> Refund(Turn turn, List<OwnedPiece> spent) => turn.Ledger.Grant(spent
        .SelectMany(piece => turn.Tables._equipmentGradeConfig.Price(RowOf(turn, piece).type, 1, piece.level))
        .GroupBy(item => item.itemId, (id, same) => new Item(id, same.Sum(item => item.number))));

    /// <summary>Counts a piece that was won or merged for the tasks.</summary>
    private static void CountNew(Turn turn, EquipmentInfo row, int number = 1)
    {
        foreach (var task in row.TaskEvents)
            turn.Count(task, number);
    }
}
