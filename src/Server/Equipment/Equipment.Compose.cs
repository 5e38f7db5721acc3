/*
 * Merges pieces, either one chosen master with its materials or all that MergeEquals finds. Both
 * ways end in Conclude, which gets the risen pieces and the used ones, counts, refunds and builds
 * the reply.
 */
namespace Tovik.Server;

// What has merged is counted, and the levels of what is gone are paid back.
public sealed partial class Equipment
{
    [Operation(Op.Equipment_Compose)]
    public ComposeReply Compose(Turn turn, int master, List<int> materials)
    {
        var (piece, gone) = pieces.Merge(turn, master, materials);
        return Conclude(turn, [piece], gone);
    }

    [Operation(Op.Equipment_FastCompose)]
    public ComposeReply FastCompose(Turn turn)
    {
        var (risen, gone) = pieces.MergeEquals(turn);
        return Conclude(turn, risen, gone);
    }

    private static ComposeReply Conclude(Turn turn, List<OwnedPiece> risen, List<OwnedPiece> gone)
    {
        // Each risen piece counts as newly won under its present row, but the merging itself is
        // counted once per request, however many pieces rose.
        foreach (var piece in risen)
            CountNew(turn, RowOf(turn, piece));
        turn.Count(Enums.TaskOverAllType.Equipment_Compose);
        return new(Refund(turn, gone), gone.ConvertAll(piece => new ComposeReply.Gone(piece.id)), risen.ConvertAll(piece => piece.ToEntry()));
    }
}
