using Tovik.Runtime.Device;
using Tovik.Samples;
using Tovik.Server;
using Tovik.Tests.Server;

namespace Tovik.Tests.Game.Results;

/// <summary>What a run has won is paid once, whatever happens to the server or the program.</summary>
public sealed class ReportTests : IDisposable
{
    private const int Gold = (int)Enums.CurrencyType.Gold;

    private readonly TestServer server = TestServer.Open();
    private readonly Storage storage = new();
    private readonly (int Gold, int Stage) before;
    private readonly (int Gold, int Stage) after;

    public ReportTests()
    {
        before = Stored;
        after = (before.Gold + 40 + server.Tables._stageConfig[1].passAward.Single(award => award.itemId == Gold).number, 2);
    }

    private static (int Gold, int Stage) Shown => (CurrencyMgr.Instance.GetCurrencyByType(Enums.CurrencyType.Gold), PlayerDataMgr.Instance.curChapterId);

    private (int Gold, int Stage) Stored => server.Look(SampleAccount.Name, turn => (turn.Ledger.Held(Gold), turn.Of<Stages>().highest));

    public void Dispose() => server.Dispose();

    [Fact]
    public void A_server_that_was_restarted_during_the_run_takes_its_result()
    {
        using var game = Enter();
        server.Restart();
        Win(game);
        Assert.Equal((after, after), (Shown, Stored));
        game.Through("return");
        Assert.Equal(2, PlayerDataMgr.Instance.selectChapterId);
    }

    [Fact]
    public void The_buttons_send_it_again_until_it_is_accepted()
    {
        using var game = Enter();
        server.Stop();
        Win(game);
        Press(game);
        Assert.Equal(before, Shown);
        server.Start();
        Press(game);
        Assert.Equal((after, after), (Shown, Stored));
        Assert.True(UIMgr.Instance.IsShowByDlg(UIDlgId.Result));
        game.Expect("结算上报不成功", "/10017");
    }

    [Fact]
    public void The_fourth_press_goes_on_without_the_rewards()
    {
        using var game = Enter();
        server.Stop();
        Win(game);
        for (var i = 0; i < 3; i++)
            Press(game);
        Assert.Contains(game.Words, line => line.Contains("without the rewards"));
        Press(game);
        Assert.Equal((before, 1, true), (Shown, PlayerDataMgr.Instance.selectChapterId, MainWindow.IsShown));
        game.Expect("结算上报不成功", "/10017", "Connection refused");
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_program_that_dies_before_the_answer_is_paid_once_at_its_next_start(bool serverHadIt)
    {
        using (var game = Enter())
        {
            if (!serverHadIt)
                server.Stop();
            ShowVictory();
            Http.Settle();
        }
        if (!serverHadIt)
            server.Start();
        using (Enter())
        {
            Assert.Equal((after, after), (Shown, Stored));
            Assert.False(KeptReport.Exists);
        }
    }

    private static void ShowVictory()
    {
        GameInsideData.Instance.AddGameGold(40);
        GameManager.Instance.GameOver();
        UIMgr.Instance.ShowDlg(UIDlgId.Result, true);
    }

    private static void Win(GameWorld game)
    {
        ShowVictory();
        game.Live(2);
    }

    private static void Press(GameWorld game)
    {
        game.Tap("return");
        game.Live(1);
    }

    private GameWorld Enter()
    {
        var game = GameWorld.Boot(server, storage);
        Launch.Instance.Stage = 1;
        game.Until(() => game.World.Scene.Name == "Game" && GameManager.Instance.IsPlaying);
        game.Live(0.5f);
        return game;
    }
}
