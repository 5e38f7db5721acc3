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
        var rune = Owned(runeId);
        var row = RowOf(turn, rune);
        turn.Need(row.type == RuneSlots.TypeOf(id), Code.ConditionNotMet);
        turn.Need(!owned.Exists(other => other != rune && other.slot != 0 && RowOf(turn, other).skillId == row.skillId), Code.ConditionNotMet);
        rune.slot = id;
        return Reply.Done;
    }

    [Operation(Op.RuneCompose_Normal)]
    public RuneComposeReply Compose(Turn turn, int master, List<int> materials)
    {
        var rune = Owned(master);
        var row = RowOf(turn, rune);
        turn.Need(materials.Count == row.composeMatNum && materials.Append(master).Distinct().Count() == materials.Count + 1, Code.ConditionNotMet);
        var used = materials.ConvertAll(Owned);
        turn.Need(used.TrueForAll(material => turn.Tables._RuneConfig.Fits(row, RowOf(turn, material))), Code.ConditionNotMet);
        Merge(turn, rune, used);
        return new([new(rune.id, rune.runeId)]);
    }

    [Operation(Op.RuneCompose_Fast)]
    public RuneFastComposeReply FastCompose(Turn turn)
    {
        List<OwnedRune> risen = [], gone = [];
        while (NextEquals(turn) is [var master, .. var materials])
        {
            Merge(turn, master, materials);
            risen.Add(master);
            gone.AddRange(materials);
        }
        turn.Need(gone.Count > 0, Code.ConditionNotMet);
        return new(gone.ConvertAll(rune => new RuneFastComposeReply.Gone(rune.id)), [.. risen.Except(gone).Select(rune => new RuneEntry(rune.id, rune.runeId))]);
    }

    private static RuneInfo RowOf(Turn turn, OwnedRune rune) => turn.Tables._RuneConfig[rune.runeId];

    private OwnedRune Owned(int id) => owned.Find(rune => rune.id == id) ?? throw new Refusal(Code.UnknownId);

    private OwnedRune? WornIn(int slot) => owned.Find(rune => rune.slot == slot);

    /// <summary>Enough equal runes for one merge, of the lowest step that has them; a worn one first.</summary>
    private List<OwnedRune>? NextEquals(Turn turn) => owned
        .GroupBy(rune => rune.runeId, (id, same) => (Row: turn.Tables._RuneConfig[id], Same: same))
        .Where(equal => turn.Tables._RuneConfig.CanCompose(equal.Row, equal.Same.Count()))
        .OrderBy(equal => equal.Row.qualityIndex)
        .Select(equal => equal.Same.OrderByDescending(rune => rune.slot).Take(equal.Row.composeMatNum + 1).ToList())
        .FirstOrDefault();

    /// <summary>The master keeps its id and its slot.</summary>
    private void Merge(Turn turn, OwnedRune master, List<OwnedRune> materials)
    {
        master.runeId = turn.Tables._RuneConfig.NextOf(RowOf(turn, master))!.runeId;
        owned.RemoveAll(materials.Contains);
    }
}
