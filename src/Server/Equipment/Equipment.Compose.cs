namespace Tovik.Server;

// Merging: the master keeps its id and its level, and becomes the next row.
public sealed partial class Equipment
{
    [Operation(Op.Equipment_Compose)]
    public ComposeReply Compose(Turn turn, int master, List<int> materials)
    {
        var piece = Owned(master);
        var row = RowOf(turn, piece);
        turn.Need(materials.Count == row.MaterialCount && materials.Append(master).Distinct().Count() == materials.Count + 1, Code.ConditionNotMet);
        var used = materials.ConvertAll(Owned);
        turn.Need(used.TrueForAll(material => turn.Tables._equipmentConfig.Fits(row, RowOf(turn, material))), Code.ConditionNotMet);
        Merge(turn, piece, used);
        return Conclude(turn, [piece], used);
    }

    [Operation(Op.Equipment_FastCompose)]
    public ComposeReply FastCompose(Turn turn)
    {
        List<OwnedPiece> risen = [], gone = [];
        while (NextEquals(turn) is [var master, .., var first, var second])
        {
            Merge(turn, master, [first, second]);
            risen.Add(master);
            gone.AddRange(first, second);
        }
        turn.Need(gone.Count > 0, Code.ConditionNotMet);
        return Conclude(turn, [.. risen.Except(gone)], gone);
    }

    private static ComposeReply Conclude(Turn turn, List<OwnedPiece> risen, List<OwnedPiece> gone)
    {
        foreach (var piece in risen)
            CountNew(turn, RowOf(turn, piece));
        turn.Count(Enums.TaskOverAllType.Equipment_Compose);
        return new(Refund(turn, gone), gone.ConvertAll(piece => new ComposeReply.Gone(piece.id)), risen.ConvertAll(piece => piece.ToEntry()));
    }

    /// <summary>The lowest row that is held often enough for a quick merge, the piece that is most worth keeping first.</summary>
    private List<OwnedPiece>? NextEquals(Turn turn) => pieces
        .GroupBy(piece => piece.equipmentId, (id, same) => (Row: turn.Tables._equipmentConfig[id], Same: same))
        .Where(equal => equal.Row.IsFastComposed && equal.Same.Count() > equal.Row.MaterialCount)
        .OrderBy(equal => equal.Row.qualityIndex)
        .Select(equal => equal.Same.OrderByDescending(piece => (piece.isWorn, piece.level)).ToList())
        .FirstOrDefault();

    private void Merge(Turn turn, OwnedPiece master, List<OwnedPiece> materials)
    {
        // Nobody loses his weapon by merging it.
        master.isWorn |= materials.Exists(material => material.isWorn);
        turn.Of<EquipmentGoals>().everHeld.Add(++master.equipmentId);
        pieces.RemoveAll(materials.Contains);
    }
}
