/*
 * Compares the server's durable operations with bare SQLite writes and empty HTTP round trips,
 * then times the burst of requests at the start of the main scene. Measure opens a server on a
 * folder of its own and hands it to one instance, whose visitor both tests use. Durable runs first
 * and grows that visitor's account, so the burst meets the large document too. Every request
 * passes through Request, which encrypts, and every answer through Read, which decrypts or throws.
 */
using System.Diagnostics;
using Microsoft.Data.Sqlite;
using Tovik.Protocol;
using Tovik.Server;

namespace Tovik.Benchmarks;

/// <summary>The server as a game meets it: through HTTP and the cipher, with its accounts on the disk.</summary>
internal sealed class Traffic(GameServer server, HttpClient client)
{
    private const string Player = "bench";
    private const int Rounds = 60;

    /// <summary>Rounds that don't count: so long the runtime is still replacing its first, slow code.</summary>
    private const int WarmUp = 400;
    /// <summary>
    /// With 60 rounds that makes 3,000 counted operations of each kind.
    /// </summary>
    private const int EachRound = 50;
    private const int DocumentSize = 10_000;

    /// <summary>Players at once, and what each of them does in a round.</summary>
    private const int Players = 64;
    private const int EachPlayer = 10;

    /// <summary>What the main scene asks as it starts, all at once.</summary>
    private static readonly int[] Start =
    [
        10022, 10024, 10026, 10034, 10123, 10123, 10123, 10123, 10047, 10049, 10045, 10054, 10057, 10058, 10055, 10061, 10066, 10072, 10078, 10081, 10084, 10086,
        10088, 10090, 10019, 10200, 10098, 10102, 10104, 10113, 10115, 10127, 10130, 10131, 10131, 10041, 10137, 10145, 10155, 10162, 10180, 10040, 10109,
    ];

    /// <summary>Each of them reads the keys that it knows.</summary>
    private static readonly string StartKeys = Wire.Write(new { language = "us", page = 1, stageId = 1, taskClass = 1, modules = new[] { 1, 2, 3, 4, 5, 6, 7 } });

    private readonly Visitor visitor = server.Realm.Visit(Player);

    public static void Measure(Report report)
    {
        // Beside the project, since the folder for temporary files may lie in memory.
        var home = Directory.CreateDirectory(Path.Combine(Library.Baked, "..", $"bench-{Guid.NewGuid():N}")).FullName;
        // The server and the client are declared inside the block, so both are disposed before the
        // folder is deleted, even when a measurement throws.
        try
        {
            var tables = new ConfigTables();
            tables.Load(Library.Folder);
            using var server = GameServer.Open(new ServerOptions(tables, Library.Folder, home));
            using var client = new HttpClient(new SocketsHttpHandler { UseProxy = false });
            var traffic = new Traffic(server, client);
            traffic.Durable(report, home);
            traffic.AtOnce(report);
        }
        finally
        {
            Directory.Delete(home, recursive: true);
        }
    }

    private static SqliteConnection Connect(string file)
    {
        // Without pooling, disposing the connection closes the file, which would otherwise stay
        // open when the folder is deleted.
        var database = new SqliteConnection(new SqliteConnectionStringBuilder { DataSource = file, Pooling = false }.ToString());
        database.Open();
        return database;
    }

    /// <summary>
    /// Also runs statements whose result nobody needs. A query gives the first column of its first
    /// row, or null when there is no row.
    /// </summary>
    private static object? Ask(SqliteConnection database, string sql)
    {
        using var command = new SqliteCommand(sql, database);
        return command.ExecuteScalar();
    }

    private static double Seconds(Action work)
    {
        var began = Stopwatch.GetTimestamp();
        work();
        return Stopwatch.GetElapsedTime(began).TotalSeconds;
    }

    /// <summary>In turns, and by the sums: a disk's speed wavers too much for the best or the last round to tell.</summary>
    private void Durable(Report report, string home)
    {
        // Has to come before Crowd, which copies this grown account.
        var document = Grown(home);
        using var bare = Connect(Path.Combine(home, "bare.db"));
        Ask(bare, "PRAGMA journal_mode = WAL");
        // FULL makes SQLite sync its log at every commit, so the bare write is durable as well.
        // The row is inserted here because the timed statement only updates.
        Ask(bare, "PRAGMA synchronous = FULL; CREATE TABLE accounts (id INTEGER PRIMARY KEY, document TEXT); INSERT INTO accounts VALUES (1, '')");
        using var store = new SqliteCommand("UPDATE accounts SET document = $text WHERE id = 1", bare);
        var text = store.Parameters.Add("$text", SqliteType.Text);

        var players = Crowd();
        // Grows by 100 a round, so by 46,000 over all 460 rounds. It keeps six digits throughout,
        // and the texts keep their length.
        var number = 100_000;
        var (ours, theirs, empty, crowds) = (0.0, 0.0, 0.0, 0.0);
        // Runs from -400 to 59. At 0 the sums are cleared, which drops what the warm-up added.
        for (var round = -WarmUp; round < Rounds; round++)
        {
            if (round == 0)
                (ours, theirs, empty, crowds) = (0, 0, 0, 0);
            for (var i = 0; i < EachRound; i++)
                ours += Seconds(() => Read(client.Send(Request(visitor, (int)Op.SendGuideData, Guide(++number)))));
            for (var i = 0; i < EachRound; i++)
            {
                // SQLite skips a text that is the same.
                text.Value = document + ++number;
                theirs += Seconds(() => store.ExecuteNonQuery());
                empty += Seconds(() => client.Send(new(HttpMethod.Get, server.Settings.httpServer)).Dispose());
            }
            // Left out of the warm-up, so Play only gets rounds from 0 up.
            if (round >= 0)
                crowds += Seconds(() => Task.WaitAll(players.Select(player => Play(player, round))));
        }
        var (single, together) = (Rounds * EachRound, Rounds * Players * EachPlayer);
        report.Note($"Durable operations with a document of {document.Length / 1000} KB", $"{single / ours,9:0} a second");
        report.Note("Bare SQLite transactions of the same text", $"{single / theirs,9:0} a second");
        report.Note("Empty round trips through HTTP", $"{single / empty,9:0} a second");
        // The bare write and the empty trip together are the least such an operation could cost.
        // If they took 1.0 s and 0.8 s and ours 3.0 s, the ratio would be 0.6, just enough.
        report.AtLeast("One player against a bare transaction and a round trip", (theirs + empty) / ours, 0.6, "times");
        report.Note($"Durable operations of {Players} players at once", $"{together / crowds,9:0} a second");
        // Both sides are rates, 38,400 operations over the crowd's time against 3,000 over the
        // bare writes' time. A ratio of 2 can't be reached if each operation waits for a bare
        // transaction of its own.
        report.AtLeast("They against bare transactions one after another", together / crowds / (single / theirs), 2, "times");
    }

    private static string Guide(int progress) => Wire.Write(new { newUserGuide = $"{progress}" });

    /// <summary>Others with the same equipment, and so with documents of the same size.</summary>
    private List<Visitor> Crowd()
    {
        var grown = server.Realm.Edit(Player, turn => turn.Snapshot());
        var players = Enumerable.Range(0, Players).Select(i => server.Realm.Visit($"{Player} {i}")).ToList();
        players.ForEach(player => player.Edit(turn => turn.Restore(grown, [typeof(Equipment)])));
        return players;
    }

    private async Task Play(Visitor player, int round)
    {
        // A player waits for each answer before asking again, so at most one request per player is
        // under way. The progress never repeats for a player: round 3 sends 30 to 39.
        for (var i = 0; i < EachPlayer; i++)
            Read(await client.SendAsync(Request(player, (int)Op.SendGuideData, Guide(round * EachPlayer + i))));
    }

    /// <summary>Gives the account equipment until its document has the size of an old one.</summary>
    private string Grown(string home)
    {
        using var accounts = Connect(ServerFolder.DatabaseIn(home));
        while (true)
        {
            // Without a WHERE this reads whichever row comes first, so it relies on being called
            // before the crowd has accounts. The length is counted in characters.
            var document = (string)Ask(accounts, "SELECT document FROM accounts")!;
            if (document.Length >= DocumentSize)
                return document;
            visitor.Grant(server.Realm.Options.Tables._equipmentConfig.Keys.First(), 5);
        }
    }

    private void AtOnce(Report report)
    {
        // Logs in outside the timed part, so the limit covers the requests alone.
        visitor.LogIn();
        // WaitAll starts the requests one after another without waiting for answers, so encrypting
        // them is part of the time. The last answer to be read ends it.
        var seconds = Seconds(() => Task.WaitAll(Start.Select(async op => Read(await client.SendAsync(Request(visitor, op, StartKeys))))));
        report.AtMost($"The {Start.Length} requests of the start, sent at once", seconds, 0.1, "s");
    }

    /// <summary>
    /// The op goes into both the address and the envelope, while only the json is encrypted. Each
    /// call builds a new message, since HttpClient refuses to send the same one twice.
    /// </summary>
    private HttpRequestMessage Request(Visitor player, int op, string json) => new(HttpMethod.Post, $"{server.Settings.httpServer}/{op}")
    {
        Content = new StringContent(Wire.Write(new Envelope(op, player.Login.session, server.Settings.Cipher.AesEncrypt(json))), null, "application/json"),
    };

    private void Read(HttpResponseMessage response)
    {
        using var text = new StreamReader(response.Content.ReadAsStream());
        var answer = Wire.Read<Answer>(text.ReadToEnd());
        // A refusal ends the benchmark, as a quickly refused request would otherwise count as a
        // fast operation.
        if (answer.IsRefusal)
            throw new InvalidOperationException($"{response.RequestMessage!.RequestUri} was refused with {answer.opCode}.");
        // The decrypted text is dropped; the call is there for its cost, which a game pays as
        // well.
        if (answer.body != "")
            server.Settings.Cipher.AesDecrypt(answer.body);
    }
}
