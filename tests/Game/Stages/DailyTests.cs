/*
 * Covers the daily challenge: the rolling of its effects, its limited tries, its boxes and the
 * change of day. All tests share one setup, a menu at stage 16 with the mode unlocked, and reach
 * the page through Open, which also taps the effect banner away. Tries and Today are worked out on
 * the server's side, while Account and RunGate tell what the client believes. The tests about
 * midnight move the server's clock before they open the page.
 */
using Tovik.Samples;
using Tovik.Server;
using Tovik.Tests.Game.Online;
using static Tovik.Tests.Game.Levels.Level;

namespace Tovik.Tests.Game.Levels;

public sealed class DailyTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance for every test, so each has a game of its own, closed by Dispose.
    /// Stage 16 is the first after 5-3, which opens this mode.
    /// </summary>
    private readonly GameWorld game = GameWorld.Menu(16);

    private static UILevelAtDaily Daily => UI.Node.Find<UILevelAtDaily>()!;
    private static int Tries => SampleAccount.Look(turn => turn.Of<DailyChallenge>().tries);
    private static int Today => SampleAccount.Look(turn => DailyChallenge.StageOn(turn, turn.Today).stageId);

    public void Dispose() => game.Dispose();

    [Fact]
    public void New_effects_roll_within_their_families_one_after_the_other_and_only_once()
    {
        game.OpenMode("dailyCard");
        var (handicap, blessing) = (Daily.buffList[0], Daily.buffList[1]);
        // Fifty draws from each reel must stay within its own family, 9001 to 9006 for the
        // handicap and 8001 to 8006 for the blessing.
        Assert.All(Enumerable.Range(0, 50), _ => Assert.True(handicap.RandomBuffId() is >= 9001 and <= 9006 && blessing.RandomBuffId() is >= 8001 and <= 8006));
        game.Until(() => !handicap.IsRolling, 1.3f);
        Assert.True(blessing.IsRolling);
        CloseBanner();
        // Compared in order: the first reel must show the icon of the account's first entry, the
        // second that of its second.
        Assert.Equal(Account.buffEntryList.Select(ItemFace.IconOf), Daily.buffList.Select(reel => reel.iconImage.picture));

        Daily.Btn_OnCloseClick();
        // Closing the page leads back to the cards, so the mode button is not needed. Open would
        // fail here, since it insists on a banner and the second visit must bring none.
        game.Tap("dailyCard");
        game.Live(0.3f);
        Assert.False(handicap.IsRolling || UI.IsHaveDlgOrTip());
    }

    [Fact]
    public void Each_try_is_paid_and_counted_a_win_opens_the_boxes_and_the_third_press_is_refused()
    {
        Open();
        // The defeat comes first to show that it uses up a try as well. The single win after it is
        // enough to open all three boxes.
        foreach (var wins in new[] { false, true })
        {
            game.Through("startDaily");
            Assert.Equal((Today, Enums.StageType.DailyChallenge), (Run.GetCurChapterId, Run.GetCurStageType));
            game.Live(0.3f);
            game.End(wins);
            // Closing one window may bring up the next from the queue, so the loop goes on until
            // nothing is open and nothing is waiting.
            game.Until(() => !UI.IsHaveDlgOrTip() && Control.WaitingPopups == 0, each: () =>
            {
                UI.HideAllDlgAndTip();
                Control.OnDequeueActionInvoke();
            });
            game.Live(0.6f);
            UI.HideAllDlgAndTip();
        }
        var stamina = Held(Stamina.Id);
        game.Tap("startDaily");
        Assert.Equal((2, stamina.Stored, false), (Tries, stamina.Shown, RunGate.Instance!.IsBusy));
        Assert.Contains("Tries left today: 0", game.Words);

        game.Tap(Daily.dailyBoxList[2].Node);
        game.CloseRewards();
        Assert.Equal([AwardStatue.Claimable, AwardStatue.Claimable, AwardStatue.Claimed], Daily.dailyBoxList.Select(box => box.chest.Statue));
    }

    [Fact]
    public void What_it_held_before_starts_no_run()
    {
        Open();
        Daily.Btn_OnCloseClick();
        // From here the real server is out of reach. The page has only what it learned on its
        // first visit, so the button must stay grey and the stamina at 30.
        game.WaitsForAnswers = false;
        _ = new ScriptedServer();
        game.Tap("dailyCard");
        game.Live(0.3f);
        game.Tap("startDaily");
        Assert.Equal((true, false, 30), (Daily.startImage.grey, RunGate.Instance!.IsBusy, PowMgr.Instance.curPow));
    }

    [Fact]
    public void In_the_last_seconds_of_a_day_none_begins()
    {
        // Puts the server's clock two seconds before midnight: with 3600 seconds left it moves by
        // 3598.
        game.Server.Clock.Move(TimeSpan.FromSeconds(SampleAccount.Look(turn => turn.SecondsToMidnight) - 2));
        Open();
        game.Tap("startDaily");
        Assert.False(RunGate.Instance!.IsBusy);
    }

    [Fact]
    public void Midnight_brings_the_next_stage_to_the_open_page()
    {
        game.Server.Clock.Move(TimeSpan.FromSeconds(SampleAccount.Look(turn => turn.SecondsToMidnight) - 8));
        Open();
        // Kept as a number, because Today is worked out anew at each read and will change with the
        // clock.
        var yesterday = Today;
        // The window was minimised meanwhile: its own clock stood still.
        game.Server.Clock.Move(TimeSpan.FromSeconds(10));
        var now = game.World.Clock.Utc;
        // The former clock is kept in a local and called from the new one. Reading the property
        // inside the lambda would make it call itself without end.
        game.World.Clock.Utc = () => now().AddSeconds(10);
        game.Tap("startDaily");
        Assert.False(RunGate.Instance!.IsBusy);
        game.Live(0.3f);
        Assert.NotEqual(yesterday, Today);
        Assert.Equal(Today, Account.m_DailyData.id);
    }

    private static WindowNodeControl Control => WindowNodeControl.Instance!;

    private void Open()
    {
        game.OpenMode("dailyCard");
        CloseBanner();
    }

    private void CloseBanner()
    {
        // Without this check the loop below would end at once when no banner came, and its absence
        // would go unnoticed.
        Assert.True(UI.IsShowByTip(UITipId.DailyBuffShow));
        game.Until(() => !UI.IsHaveDlgOrTip(), each: () => game.Tap(System.Numerics.Vector2.Zero));
    }
}
