namespace Tovik.Server;

/// <summary>One chest of the shop, as an account has opened it.</summary>
public sealed class ChestRecord
{
    /// <summary>Openings until each promise is kept.</summary>
    public List<int> untilKept = [.. ChestPromises.Within];

    public int videos;
    public Pause pause = new();

    /// <summary>What the game shows of it; 0 where the chest promises nothing.</summary>
    public List<int> Left(int boxId) => [.. untilKept.Select((left, which) => ChestPromises.Of(boxId, which) == ChestPromise.None ? 0 : left)];

    /// <summary>Draws a piece. A promise that is due is kept, and every one that the piece keeps starts again.</summary>
    public Item Draw(Turn turn, BoxInfo box)
    {
        var keeping = ChestPromises.Within.Select((_, which) => turn.Tables.Keeping(box, ChestPromises.Of(box.boxId, which)).ToHashSet()).ToList();
        var due = keeping.Where((_, which) => untilKept[which] <= 1);
        var hit = turn.Chance.Pick([.. turn.Tables.Keeping(box, ChestPromise.None).Where(piece => due.All(pieces => pieces.Contains(piece)))], piece => piece.weight);
        untilKept = [.. untilKept.Select((left, which) => keeping[which].Contains(hit) ? ChestPromises.Within[which] : left - 1)];
        return new(hit.itemId, hit.number);
    }
}
