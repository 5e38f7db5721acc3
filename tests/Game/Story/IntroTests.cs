/*
 * Plays the intro on a server that belongs to one test, and checks how long it lasts, the steering
 * picture behind it and what an account with progress gets to see afterwards. Each test starts
 * with Intro(), which hands the game over only when the FirstPlay tip is up, and then waits for
 * nextBtnGo, which leads out of the tale. The game is disposed at the end of the test, before
 * Dispose closes the server it talks to.
 */
using Tovik.Samples;
using Tovik.Tests.Server;

namespace Tovik.Tests.Game.Telling;

public sealed class IntroTests : IDisposable
{
    private readonly TestServer server = TestServer.Open();

    public void Dispose() => server.Dispose();

    [Theory]
    [InlineData(false, 22, 23.5f)]
    [InlineData(true, 6.5f, 9)]
    public void The_tale_takes_its_time_unless_the_player_taps_along(bool taps, float least, float most)
    {
        using var game = Intro();
        var began = RealTime.Now;
        // The callback taps during the wait, so both cases run the same code and differ only in
        // the time they need.
        game.Until(() => game.Sees("nextBtnGo"), 30, () =>
        {
            if (taps)
                game.Tap(System.Numerics.Vector2.Zero);
        });
        Assert.InRange(RealTime.Now - began, least, most);
        Assert.True(AppData.Instance.isFirstPlayPPT);
    }

    [Theory]
    [InlineData(true, 4.5f, 5.5f)]
    [InlineData(false, 10.5f, 11.5f)]
    public void The_picture_that_follows_lets_the_player_steer_and_goes_once_he_has_read_it(bool steers, float least, float most)
    {
        using var game = Intro();
        game.Until(() => game.Sees("nextBtnGo"), 30);
        game.Tap("nextBtnGo");
        game.Until(() => game.Sees("Steering"));
        // The cards of a first level would hold the lesson.
        Player.Instance.m_Struct.exp_skin = -1;
        // Taken once the picture is up, so the range below includes the 0.8 s and, when he steers,
        // the 0.1 s before it.
        var (began, from) = (RealTime.Now, Player.Instance.Node.Position);
        if (steers)
        {
            game.World.Input.Press(new(0, -540));
            game.Live(0.1f);
            // The finger goes 200 to the right of where it was pressed, which is why X has to
            // grow; without it the same check expects no move.
            game.World.Input.Move(new(200, -540));
        }
        game.Live(0.8f);
        Assert.Equal(steers, Player.Instance.Node.Position.X > from.X + 3);
        game.Until(() => !UIMgr.Instance.IsHaveDlgOrTip(), 12);
        Assert.InRange(RealTime.Now - began, least, most);
        Assert.True(PlayWindow.Instance!.eatExpHintTrans.On);
        Assert.Equal("777001,", server.Look(SampleAccount.Name, turn => turn.Of<Tovik.Server.Guide>().progress));
    }

    [Fact]
    public void On_a_second_device_the_popups_of_the_login_follow_the_intro()
    {
        // Edited before the boot, so that the game already finds this progress when it loads the
        // account.
        server.Edit(SampleAccount.Name, turn =>
        {
            turn.Of<Tovik.Server.Guide>().progress = NoviceGuideDataMgr.OldUser;
            turn.Ledger.Grant(7, 500);
        });
        using var game = Intro();
        game.Until(() => game.Sees("nextBtnGo"), 30);
        game.Tap("nextBtnGo");
        game.Until(() => UIMgr.Instance.IsShowByTip(UITipId.LevelUp));
        Assert.True(MainWindow.IsShown);
    }

    private GameWorld Intro()
    {
        var game = GameWorld.Boot(server, withIntro: true);
        // UIMgr may not exist yet while the game boots; null then counts as not showing.
        game.Until(() => UIMgr.Instance?.IsShowByTip(UITipId.FirstPlay) == true, 30);
        return game;
    }
}
