namespace Tovik.Server;

// The scores that accounts see of each other. Old boards stay, for whoever comes back late.
internal sealed partial class AccountStore
{
    private const string Better = "board = $0 AND (score > $1 OR score = $1 AND (time < $2 OR time = $2 AND account < $3))";

    /// <summary>The first so many, in their order.</summary>
    public List<BoardScore> Best(string board, int number)
    {
        lock (gate)
        {
            using var rows = Command("SELECT account, score, time FROM scores WHERE board = $0 ORDER BY score DESC, time, account LIMIT $1", board, number).ExecuteReader();
            List<BoardScore> best = [];
            while (rows.Read())
                best.Add(new(board, rows.GetInt64(0), rows.GetInt64(1), rows.GetInt64(2)));
            return best;
        }
    }

    public BoardScore? ScoreOf(string board, long account)
    {
        lock (gate)
        {
            using var row = Command("SELECT score, time FROM scores WHERE board = $0 AND account = $1", board, account).ExecuteReader();
            return row.Read() ? new(board, account, row.GetInt64(0), row.GetInt64(1)) : null;
        }
    }

    /// <summary>How many stand above a score.</summary>
    public int Above(BoardScore score) => (int)(long)Ask($"SELECT count(*) FROM scores WHERE {Better}", score.Board, score.Score, score.Time, score.Account)!;
}
