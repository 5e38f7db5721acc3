using Microsoft.Data.Sqlite;

namespace Tovik.Server;

/// <summary>An account at work: it has one turn at a time, in the order of arrival.</summary>
internal sealed class Account(long id, Realm realm, AccountStore store)
{
    /// <summary>What SQLite says when a unique column has the value already.</summary>
    private const int Taken = 2067;

    private readonly SemaphoreSlim line = new(1);
    private AccountRow? row;

    /// <summary>Does the work and stores what it changed. Whatever throws has left no trace.</summary>
    /// <param name="session">The fingerprint of the session that asks; null when the server itself does.</param>
    public async Task<T> TakeTurn<T>(string? session, Func<Turn, T> work)
    {
        await line.WaitAsync().ConfigureAwait(false);
        try
        {
            row ??= store.Read(id);
            // A login may have come first in the line.
            if (session is not null && session != row.Session)
                throw new Refusal(Code.SessionUnknown);
            var now = realm.Options.Clock.GetLocalNow();
            // A step of its own, so that a refusal does not undo the morning and draw its lots again.
            await Store(now, turn => turn.Of<Calendar>().TurnOver(turn)).ConfigureAwait(false);
            return await Store(now, work).ConfigureAwait(false);
        }
        finally
        {
            line.Release();
        }
    }

    private async Task<T> Store<T>(DateTimeOffset now, Func<Turn, T> work)
    {
        while (true)
        {
            try
            {
                return await TryStore(now, work).ConfigureAwait(false);
            }
            catch (SqliteException error) when (error.SqliteExtendedErrorCode == Taken)
            {
                // Another account took the same name in this moment. Now the work sees that, and chooses or refuses.
            }
        }
    }

    private async Task<T> TryStore<T>(DateTimeOffset now, Func<Turn, T> work)
    {
        var before = row ??= store.Read(id);
        var turn = new Turn(realm, before, now);
        var result = work(turn);
        var after = turn.Finish();
        if (after != before || turn.Scores.Count > 0)
        {
            // After a failed write only the database knows what is true.
            row = null;
            await store.Write(after, before, turn.Scores).ConfigureAwait(false);
            row = after;
        }
        return result;
    }
}
