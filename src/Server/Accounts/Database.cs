using Microsoft.Data.Sqlite;
using SQLitePCL;

namespace Tovik.Server;

/// <summary>Opens the database of the accounts: examined, copied, and brought up to date.</summary>
internal static class Database
{
    /// <summary>One step for each version. A step that was shipped never changes; a new one is added.</summary>
    private static readonly string[] Steps =
    [
        """
        CREATE TABLE accounts (
            id INTEGER PRIMARY KEY,
            name TEXT NOT NULL UNIQUE,
            session TEXT UNIQUE,
            nickname TEXT COLLATE NOCASE UNIQUE,
            document TEXT NOT NULL)
        """,
        "PRAGMA secure_delete = ON; UPDATE accounts SET name = fingerprint(name); PRAGMA secure_delete = OFF",
        "CREATE TABLE scores (board TEXT, account INTEGER, score INTEGER NOT NULL, time INTEGER NOT NULL, PRIMARY KEY (board, account)) WITHOUT ROWID",
    ];

    /// <summary>Seconds for which another program may hold the file. The player looks at the loading screen meanwhile.</summary>
    private const int Patience = 5;

    public static SqliteConnection InMemory() => UpToDate(Connect(":memory:"));

    public static SqliteConnection Open(string file, Action<bool, string> log)
    {
        var copies = new Copies(file, log);
        // Where there are copies, a missing file is a damaged one: a repair may have been cut short.
        if (File.Exists(file) && IsSound(file))
            copies.Add();
        else if (File.Exists(file) || copies.AreThere)
            copies.Restore(IsSound);
        return UpToDate(Connect(file));
    }

    public static SqliteConnection Connect(string file)
    {
        var database = new SqliteConnection(new SqliteConnectionStringBuilder { DataSource = file, Pooling = false, DefaultTimeout = Patience }.ToString());
        database.Open();
        return database;
    }

    private static SqliteConnection UpToDate(SqliteConnection database)
    {
        try
        {
            Ask(database, "PRAGMA journal_mode = WAL");
            Ask(database, "PRAGMA synchronous = FULL");
            database.CreateFunction<string, string>("fingerprint", Secrets.Fingerprint);
            for (var version = VersionOf(database); version < Steps.Length; version++)
                Ask(database, $"BEGIN; {Steps[version]}; PRAGMA user_version = {version + 1}; COMMIT");
            return database;
        }
        catch
        {
            database.Dispose();
            throw;
        }
    }

    private static bool IsSound(string file)
    {
        try
        {
            using var database = Connect(file);
            if (Ask(database, "PRAGMA integrity_check") is not "ok")
                return false;
            if (VersionOf(database) > Steps.Length)
                throw new ServerException($"The accounts in {file} were saved by a newer version of Tovik. Please update the game.", obstacle: Obstacle.TooNew);
            // SQLite looks at its own pages only, not at what a text in them says. A file cut to nothing fails here too.
            return Ask(database, "SELECT count(*) FROM accounts WHERE CASE WHEN json_valid(document) THEN json_type(document) <> 'object' ELSE 1 END") is 0L;
        }
        // A locked file or a full disk is no damage.
        catch (SqliteException error) when (error.SqliteErrorCode is raw.SQLITE_ERROR or raw.SQLITE_CORRUPT or raw.SQLITE_NOTADB)
        {
            return false;
        }
    }

    private static long VersionOf(SqliteConnection database) => (long)Ask(database, "PRAGMA user_version")!;

    private static object? Ask(SqliteConnection database, string sql)
    {
        using var command = new SqliteCommand(sql, database);
        return command.ExecuteScalar();
    }
}
