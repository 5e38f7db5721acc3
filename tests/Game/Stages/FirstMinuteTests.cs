/*
 * Follows a new player from the first start of the game into battle, through his first win, and
 * through a restart. The server and the device storage belong to the test and not to the game, so
 * a second GameWorld.Boot finds what the first one left. Newcomer boots and taps until the battle
 * runs, and its caller disposes of the game. The last test starts a known player straight into a
 * stage through Launch.
 */
using Tovik.Runtime.Device;
using Tovik.Samples;
using Tovik.Server;
using Tovik.Tests.Server;
using static Tovik.Tests.Game.Levels.Level;

namespace Tovik.Tests.Game.Levels;

public sealed class FirstMinuteTests : IDisposable
{
    private readonly TestServer server = TestServer.Open(developer: true);
    private readonly Storage storage = new();

    private int Stored => server.Look(SampleAccount.Name, turn => turn.Ledger.Held(Stamina.Id));

    public void Dispose() => server.Dispose();

    [Fact]
    public void A_newcomer_fights_at_once_and_for_nothing_and_finds_the_menu_when_he_starts_again()
    {
        // The first game has to be closed before the second boots, since both use the same server
        // and storage.
        using (var game = Newcomer())
        {
            game.Until(() => PlayWindow.Instance!.eatExpHintTrans.On, 20, () => game.Tap(new System.Numerics.Vector2(0, -600)));
            // Stamina is still 30 on the client and on the server; a paid stage would have left
            // 25.
            Assert.Equal((1, 30, 30), (Run.GetCurChapterId, PowMgr.Instance.curPow, Stored));
            game.Live(0.3f);
        }
        using var again = GameWorld.Boot(server, storage);
        again.Until(() => MainWindow.IsShown);
        again.Live(1);
        Assert.Equal("Main(Level)--", UI.ReturnWindowsShowInfo());
    }

    [Fact]
    public void His_first_win_is_free_and_leads_to_a_level_a_glowing_chest_and_the_next_stage()
    {
        using var game = Newcomer();
        game.Until(() => !UI.IsHaveDlgOrTip() && EnemySpawnerMgr.Instance.timer > 0.5f, 20, () => game.Tap(new System.Numerics.Vector2(0, -600)));
        game.End(wins: true);
        game.Until(() => UI.IsShowByTip(UITipId.LevelUp));
        Assert.Equal((2, AwardStatue.Claimable), (Account.selectChapterId, Stop(1).chest.Statue));
        // He began with 30, so anything less would mean that the run was charged. The upper bound
        // leaves room for gains.
        Assert.InRange(Stored, 30, 100);
    }

    [Fact]
    public void The_stage_of_the_command_line_is_paid_and_begins_only_once()
    {
        // The account has reached stage 9, so stage 7 is open to it.
        server.Edit(SampleAccount.Name, turn => turn.Of<Stages>().Reach(turn, 9));
        using var game = GameWorld.Boot(server, storage, withIntro: true);
        Launch.Instance.Stage = 7;
        game.Until(() => GameManager.Instance.IsPlaying);
        game.Live(0.3f);
        // The stage costs 5, hence 30 - 5 = 25 on both sides. Launch's stage is back at 0, so the
        // request is used up and cannot start a second run.
        Assert.Equal((7, 25, 25, 0), (Run.GetCurChapterId, PowMgr.Instance.curPow, Stored, Launch.Instance.Stage));
        Assert.True(AppData.Instance.isFirstPlayPPT, "the next start would tell the intro to somebody at stage 7");
    }

    /// <summary>Taps along until the battle stands. The menu is never to be seen before it.</summary>
    private GameWorld Newcomer()
    {
        var game = GameWorld.Boot(server, storage);
        game.Until(() => game.World.Scene.Name == "Game");
        game.Until(() => GameManager.Instance.IsPlaying, 30, () =>
        {
            game.Tap(new System.Numerics.Vector2(0, -600));
            // Checked before each further tap. The menu may exist only behind the shut iris, whose
            // width is then 0, or beneath the first-play tip. A missing iris or area does not
            // match the pattern and counts as not covered.
            Assert.True(!MainWindow.IsShown || RunGate.Instance!.iris is { On: true, Area.Size.X: 0 } || UI.IsShowByTip(UITipId.FirstPlay));
        });
        return game;
    }
}
