using Microsoft.Data.Sqlite;
using SQLitePCL;

namespace Tovik.Server;

// Writes that come while the disk is busy share the next transaction: so many players wait for it only once.
internal sealed partial class AccountStore
{
    private readonly Lock queue = new();
    private List<PendingWrite> waiting = [];
    private bool isWriting;

    /// <param name="scores">What the account has reached on boards, stored together with it or not at all.</param>
    public Task Write(AccountRow row, AccountRow before, IReadOnlyList<BoardScore> scores)
    {
        if (row.Session != before.Session)
            sessions.TryRemove(before.Session ?? "", out _);
        var write = new PendingWrite(row, before, scores);
        lock (queue)
        {
            waiting.Add(write);
            if (isWriting)
                return write.Done;
            isWriting = true;
        }
        // Whoever finds the disk idle writes at once and on his own thread: a change of thread costs as much as an operation.
        WriteWaiting();
        return write.Done;
    }

    private void WriteWaiting()
    {
        List<PendingWrite> together;
        lock (queue)
            (together, waiting) = (waiting, []);
        lock (gate)
        {
            if (together.Count == 1 || !StoreAsOne(together))
                together.ForEach(Store);
        }
        together.ForEach(write => write.Tell());
        lock (queue)
        {
            isWriting = waiting.Count > 0;
            if (isWriting)
                Task.Run(WriteWaiting);
        }
    }

    /// <summary>False when the transaction has failed as a whole: then nothing of it is stored.</summary>
    private bool StoreAsOne(List<PendingWrite> together)
    {
        try
        {
            Ask("BEGIN");
            together.ForEach(Store);
            Ask("COMMIT");
            return true;
        }
        catch (SqliteException)
        {
            // Some errors have already ended it.
            if (raw.sqlite3_get_autocommit(database.Handle) == 0)
                Ask("ROLLBACK");
            return false;
        }
    }

    /// <summary>What the database refuses fails alone.</summary>
    private void Store(PendingWrite write)
    {
        try
        {
            write.Error = null;
            if (write.Scores.Count == 0)
                Ask(write.Sql, write.Values);
            else
                StoreWithScores(write);
        }
        catch (Exception error)
        {
            write.Error = error;
        }
    }

    private void StoreWithScores(PendingWrite write)
    {
        Ask("SAVEPOINT account");
        try
        {
            Ask(write.Sql, write.Values);
            foreach (var score in write.Scores)
                Ask("INSERT OR REPLACE INTO scores (board, account, score, time) VALUES ($0, $1, $2, $3)", score.Board, score.Account, score.Score, score.Time);
            Ask("RELEASE account");
        }
        catch (SqliteException) when (raw.sqlite3_get_autocommit(database.Handle) == 0)
        {
            Ask("ROLLBACK TO account");
            Ask("RELEASE account");
            throw;
        }
    }
}
