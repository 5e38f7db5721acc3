namespace Tovik.Server;

/// <summary>The runes, in the order in which they were won.</summary>
[Keeps(ItemKind.Rune)]
public sealed class Runes : IKeeper
{
    public List<OwnedRune> owned = [];

    /// <summary>An id is given once in an account and never again.</summary>
    public int lastId;

    public void Add(Turn turn, int id, int number)
    {
        turn.Need(turn.Tables._RuneConfig.GetInfo(id) is not null, Code.UnknownId);
        for (var i = 0; i < number; i++)
            owned.Add(new OwnedRune { id = ++lastId, runeId = id });
    }

    [Operation(Op.GetRuneData)]
    public RunesReply List(Turn turn) =>
        new(owned.ConvertAll(rune => new RuneEntry(rune.id, rune.runeId)), RuneSlots.All.ToDictionary(slot => slot, slot => WornIn(slot)?.id ?? 0));

    /// <param name="id">The slot. Who was in it comes off.</param>
    /// <param name="runeId">The unique id of the rune; 0 leaves the slot empty.</param>
    [Operation(Op.RuneWearUp)]
    public Reply Wear(Turn turn, int id, int runeId)
    {
        turn.Need(RuneSlots.Exists(id), Code.UnknownId);
        WornIn(id)?.slot = 0;
        if (runeId == 0)
            return Reply.Done;
        var rune = owned.ById(runeId);
        var row = RowOf(turn, rune);
        turn.Need(row.type == RuneSlots.TypeOf(id), Code.ConditionNotMet);
        turn.Need(!owned.Exists(other => other != rune && other.slot != 0 && RowOf(turn, other).skillId == row.skillId), Code.ConditionNotMet);
        rune.slot = id;
        return Reply.Done;
    }

    [Operation(Op.RuneCompose_Normal)]
    public RuneComposeReply Compose(Turn turn, int master, List<int> materials)
    {
        var (rune, _) = owned.Merge(turn, master, materials);
        return new([new(rune.id, rune.runeId)]);
    }

    [Operation(Op.RuneCompose_Fast)]
    public RuneFastComposeReply FastCompose(Turn turn)
    {
        var (risen, gone) = owned.MergeEquals(turn);
        return new(gone.ConvertAll(rune => new RuneFastComposeReply.Gone(rune.id)), risen.ConvertAll(rune => new RuneEntry(rune.id, rune.runeId)));
    }

    private static RuneInfo RowOf(Turn turn, OwnedRune rune) => turn.Tables._RuneConfig[rune.runeId];

    private OwnedRune? WornIn(int slot) => owned.Find(rune => rune.slot == slot);
}
