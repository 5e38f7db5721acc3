/*
 * Runs the server as a process of its own on a temporary home folder, kills it at awkward moments
 * and checks what the account still holds afterwards. Serve returns once the program says that it
 * is serving, and Kill returns once it is gone. The field server keeps the process started last,
 * so a Kill within a test is followed by a new Serve before a game needs the server again.
 */
using System.Diagnostics;
using Tovik.Samples;
using Tovik.Server;
using Tovik.Tests.Server;

namespace Tovik.Tests.Game.Online;

/// <summary>The game against the program itself, started with --serve and ended without a warning.</summary>
[Trait("Category", "Slow")]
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
            // The run goes on for a second without a server and is won against a new process.
            Kill();
            game.Live(1);
            server = Serve();
            EnemySpawnerMgr.Instance.FastPass();
            game.Until(() => Account.Stage == 2, 20);
            won = Account;
            Assert.True(won.Gold > before.Gold);
            // The same session shows that the game went on without a new login.
            Assert.Equal(session, ServerSystem.Instance.m_Session);
            // Comes right after the win, so nothing can be saved by an orderly end.
            Kill();
        }

        server = Serve();
        using (Enter())
            Assert.Equal(won, Account);

        Kill();
        var database = ServerFolder.DatabaseIn(home);
        File.Delete(database + "-wal");
        // The first 4096 bytes stay, so the file still begins like a database. Behind them each
        // byte comes from its position: at 4097 it is 37, the rest of 151589 divided by 256.
        File.WriteAllBytes(database, [.. File.ReadAllBytes(database).Select((value, at) => at < 4096 ? value : (byte)(at * 37))]);
        server = Serve();
        using (Enter())
            Assert.Equal(won, Account);
        Assert.True(File.Exists(Path.ChangeExtension(database, "damaged-1.db")));
    }

    [Fact]
    public void A_prize_whose_light_still_runs_is_there_after_a_crash_and_was_paid_once()
    {
        // The account is edited by a server inside the test, which needs the home folder to
        // itself.
        Kill();
        using (var quiet = TestServer.Open(home: home))
            quiet.Edit(SampleAccount.Name, turn =>
            {
                turn.Of<Stages>().Reach(turn, 7);
                turn.Of<Guide>().progress = NoviceGuideDataMgr.OldUser;
                turn.Ledger.Grant(Ledger.Diamond, 100);
            });
        server = Serve();
        (int Cell, int Diamonds) won;
        using (var game = GoHome())
        {
            UIMgr.Instance.ShowDlg(UIDlgId.Raffle);
            UIMgr.Instance.Node.Find<RaffleDlg>()!.Btn_OnDiamondClick();
            game.Until(() => Raffle.getList.Count == 1, 5);
            // The prize is booked but its window is not open yet; this is the moment for the
            // crash.
            Assert.False(UIMgr.Instance.IsShowByTip(UITipId.Award));
            won = (Raffle.getList[0], CurrencyMgr.Instance.GetTokensById(Ledger.Diamond));
            Kill();
        }

        server = Serve();
        // Single would throw if the prize were there twice, and the diamonds must be those noted
        // before the crash.
        using (GoHome())
            Assert.Equal((won, 60), ((Raffle.getList.Single(), CurrencyMgr.Instance.GetTokensById(Ledger.Diamond)), Raffle.diamondNum));
    }

    private static RaffleRecord Raffle => RaffleDataMgr.Instance.raRecord;

    private GameWorld GoHome()
    {
        var game = GameWorld.Boot(() => ServerSettings.Load(ServerFolder.SettingsIn(home)));
        game.Until(() => Loads.Instance.HasCome(Op.Raffle_LoadData), 20);
        game.Live(0.5f);
        return game;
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
        var start = new ProcessStartInfo(Project.Program, "--serve --developer") { RedirectStandardOutput = true, RedirectStandardError = true };
        start.Environment["TOVIK_HOME"] = home;
        var started = Process.Start(start)!;
        // ReadLine waits for the first line. It gives null if the program ended without one, and
        // then the error output explains the failure.
        Assert.StartsWith("Serving at", started.StandardOutput.ReadLine() ?? started.StandardError.ReadToEnd());
        return started;
    }

    private void Kill()
    {
        server.Kill();
        // Kill does not wait, and the files must be free before the next step deletes or reopens
        // them.
        server.WaitForExit();
    }
}
