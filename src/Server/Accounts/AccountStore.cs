using System.Collections.Concurrent;
using Microsoft.Data.Sqlite;

namespace Tovik.Server;

/// <summary>The rows of all accounts. What a call has written is on the disk when it ends.</summary>
internal sealed partial class AccountStore(SqliteConnection database) : IDisposable
{
    private readonly Lock gate = new();
    private readonly Dictionary<string, SqliteCommand> prepared = [];

    /// <summary>Each request names one, and the database may be busy with a write.</summary>
    private readonly ConcurrentDictionary<string, long> sessions = new();

    public long? IdOfName(string name) => (long?)Ask("SELECT id FROM accounts WHERE name = $0", Secrets.Fingerprint(name));

    public long? IdOfSession(string fingerprint) =>
        sessions.TryGetValue(fingerprint, out var known) ? known
        : Ask("SELECT id FROM accounts WHERE session = $0", fingerprint) is long id ? sessions[fingerprint] = id
        : null;

    /// <summary>Capitals make no difference.</summary>
    public long? IdOfNickName(string nickName) => (long?)Ask("SELECT id FROM accounts WHERE nickname = $0", nickName);

    public bool Has(long id) => Ask("SELECT id FROM accounts WHERE id = $0", id) is not null;

    /// <summary>The id of the account of this name; at the first sight of the name it is made, with an empty document.</summary>
    /// <remarks>The name opens the account, so only its fingerprint is stored.</remarks>
    public long Enter(string name, Func<long> drawId)
    {
        lock (gate)
        {
            if (IdOfName(name) is { } known)
                return known;
            var id = drawId();
            while (Has(id))
                id = drawId();
            Ask("INSERT INTO accounts (id, name, document) VALUES ($0, $1, '{}')", id, Secrets.Fingerprint(name));
            return id;
        }
    }

    public AccountRow Read(long id)
    {
        lock (gate)
        {
            using var row = Command("SELECT session, nickname, document FROM accounts WHERE id = $0", id).ExecuteReader();
            row.Read();
            return new AccountRow(id, row[0] as string, row[1] as string, Document.Parse(row.GetString(2)));
        }
    }

    public void Dispose()
    {
        lock (gate)
        {
            foreach (var command in prepared.Values)
                command.Dispose();
            prepared.Clear();
            database.Dispose();
        }
    }

    private object? Ask(string sql, params ReadOnlySpan<object?> values)
    {
        lock (gate)
            return Command(sql, values).ExecuteScalar();
    }

    private SqliteCommand Command(string sql, params ReadOnlySpan<object?> values)
    {
        if (!prepared.TryGetValue(sql, out var command))
            prepared[sql] = command = new SqliteCommand(sql, database);
        command.Parameters.Clear();
        for (var i = 0; i < values.Length; i++)
            command.Parameters.AddWithValue($"${i}", values[i] ?? DBNull.Value);
        return command;
    }
}
