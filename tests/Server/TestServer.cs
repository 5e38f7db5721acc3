using System.Collections.Concurrent;
using Tovik.Server;
using Turn = Tovik.Server.Turn;

namespace Tovik.Tests.Server;

/// <summary>
/// A server for one test, whose clock stands on a Wednesday at noon and whose draws repeat.
/// Its end demands a log without failures, but for those that the test has expected.
/// </summary>
internal sealed class TestServer : IDisposable
{
    private static readonly Lazy<ConfigTables> Shipped = new(() =>
    {
        var tables = new ConfigTables();
        tables.Load(Project.Content);
        return tables;
    });

    private readonly ServerOptions options;
    private readonly bool ownsHome;
    private readonly ConcurrentQueue<string> failures = new();
    private GameServer? running;

    private TestServer(string? home, bool ownsHome, bool developer, ConfigTables? tables)
    {
        this.ownsHome = ownsHome;
        options = new ServerOptions(tables ?? Shipped.Value, Project.Content, home)
        {
            Clock = new ServerClock(new DateTimeOffset(2026, 3, 4, 12, 0, 0, TimeSpan.FromHours(7))),
            Chance = new Chance(1),
            Developer = developer,
            Log = (failed, line) => (failed ? failures : Notes).Enqueue(line),
        };
        Start();
    }

    public GameServer Server => running ?? throw new InvalidOperationException("The server is stopped.");

    /// <summary>Those of the last start, also while it is stopped.</summary>
    public ServerSettings Settings { get; private set; } = null!;

    public ServerClock Clock => options.Clock;
    public ConfigTables Tables => Server.Realm.Options.Tables;
    public string Home => options.Home!;
    public ConcurrentQueue<string> Notes { get; } = new();

    /// <summary>Without doors and without a disk.</summary>
    public static TestServer InMemory(bool developer = false, ConfigTables? tables = null) => new(null, false, developer, tables);

    /// <summary>With its doors open, on the given folder or on one of its own.</summary>
    public static TestServer Open(bool developer = false, string? home = null, ConfigTables? tables = null) =>
        new(home ?? Directory.CreateTempSubdirectory("tovik-server").FullName, home is null, developer, tables);

    /// <summary>Logs in, and so ends the session of a game on the same account. <see cref="Edit"/> does not.</summary>
    public Visitor Visit(string name = "visitor") => Server.Realm.Visit(name);

    public void Edit(string name, Action<Turn> work) => Server.Realm.Edit(name, work);

    public T Look<T>(string name, Func<Turn, T> look) => Server.Realm.Edit(name, look);

    /// <summary>Sends an operation by hand, through HTTP and cipher. The body comes back decrypted.</summary>
    public Answer Post(Op op, string session, object? arguments = null)
    {
        var body = Settings.Cipher.AesEncrypt(arguments is null ? "" : arguments as string ?? Wire.Write(arguments));
        var answer = Post($"/{(int)op}", new Envelope((int)op, session, body));
        return answer.body == "" ? answer : answer with { body = Settings.Cipher.AesDecrypt(answer.body) };
    }

    public Answer Post(string path, object json) => Wire.Read<Answer>(Send(HttpMethod.Post, path, json as string ?? Wire.Write(json)).Text);

    public (int Status, string Text) Send(HttpMethod method, string path, string? text = null, string contentType = "application/json") => Task.Run(async () =>
    {
        using var client = new HttpClient(options.Home is null ? Server.Desk.Handler() : new SocketsHttpHandler { UseProxy = false });
        using var response = await client.SendAsync(new(method, Settings.httpServer + path) { Content = text is null ? null : new StringContent(text, null, contentType) });
        return ((int)response.StatusCode, await response.Content.ReadAsStringAsync());
    }).Result;

    public void Start()
    {
        running = options.Home is null ? new GameServer(options) : GameServer.Open(options);
        Settings = running.Settings;
    }

    public void Stop()
    {
        running?.Dispose();
        running = null;
    }

    public void Restart()
    {
        Stop();
        Start();
    }

    public bool HasFailed => !failures.IsEmpty;

    /// <summary>The oldest failure in the log must be there and hold this text.</summary>
    public void ExpectFailure(string part) => Assert.Contains(part, failures.TryDequeue(out var line) ? line : "Nothing has failed.");

    public void Dispose()
    {
        Stop();
        if (ownsHome)
            Directory.Delete(Home, recursive: true);
        Assert.True(failures.IsEmpty, string.Join('\n', failures));
    }
}
