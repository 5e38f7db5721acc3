using System.Diagnostics;
using Tovik.Server;

namespace Tovik.Tests.Game.Online;

/// <summary>The game against the program itself, started with --serve and ended without a warning.</summary>
[Trait("Category", "Long")]
public sealed class KilledServerTests : IDisposable
{
    private readonly string home = Directory.CreateTempSubdirectory("tovik").FullName;
    private Process server;

    public KilledServerTests() => server = Serve();

    private static (int Stage, int Gold) Account => (PlayerDataMgr.Instance.curChapterId, CurrencyMgr.Instance.GetTokensById(2));

    public void Dispose()
    {
        Kill();
        Directory.Delete(home, recursive: true);
    }

    [Fact]
    public void A_run_outlasts_its_server_and_its_win_outlasts_a_crash_and_a_damaged_database()
    {
        (int Stage, int Gold) won;
        using (var game = Enter())
        {
            var (before, session) = (Account, ServerSystem.Instance.m_Session);
            Kill();
            game.Live(1);
            server = Serve();
            EnemySpawnerMgr.Instance.FastPass();
            game.Until(() => Account.Stage == 2, 20);
            won = Account;
            Assert.True(won.Gold > before.Gold);
            Assert.Equal(session, ServerSystem.Instance.m_Session);
            Kill();
        }

        server = Serve();
        using (Enter())
            Assert.Equal(won, Account);

        Kill();
        var database = ServerFolder.DatabaseIn(home);
        File.Delete(database + "-wal");
        File.WriteAllBytes(database, [.. File.ReadAllBytes(database).Select((value, at) => at < 4096 ? value : (byte)(at * 37))]);
        server = Serve();
        using (Enter())
            Assert.Equal(won, Account);
        Assert.True(File.Exists(Path.ChangeExtension(database, "damaged-1.db")));
    }

    private GameWorld Enter()
    {
        var game = GameWorld.Boot(() => ServerSettings.Load(ServerFolder.SettingsIn(home)));
        Launch.Instance.Stage = 1;
        game.Until(() => GameManager.Instance.IsPlaying, 20);
        game.Live(1);
        return game;
    }

    private Process Serve()
    {
        var start = new ProcessStartInfo(Path.Combine(AppContext.BaseDirectory, "Tovik.Tovik"), "--serve") { RedirectStandardOutput = true, RedirectStandardError = true };
        start.Environment["TOVIK_HOME"] = home;
        var started = Process.Start(start)!;
        Assert.StartsWith("Serving at", started.StandardOutput.ReadLine() ?? started.StandardError.ReadToEnd());
        return started;
    }

    private void Kill()
    {
        server.Kill();
        server.WaitForExit();
    }
}
