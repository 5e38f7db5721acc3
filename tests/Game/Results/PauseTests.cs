/*
 * Checks that the chosen speed survives a pause, that going home ends the run without a result,
 * and that a video brings speed-ups. Both tests press the real buttons and read GameTime.Scale,
 * which is 0 while the speed-up tip is open, 1 at normal speed and more when fast.
 */
namespace Tovik.Tests.Game.Results;

public sealed class PauseTests : EndOfRunTest
{
    [Fact]
    public void The_speed_outlasts_a_pause_and_the_way_home_leaves_nothing_behind()
    {
        game.Play(1);
        Press("addSpeedBtnGo");
        var fast = GameTime.Scale;
        Assert.True(fast > 1);
        Pause();
        Press("continueBtnGo");
        Assert.Equal(fast, GameTime.Scale);

        Pause();
        game.Through("homeBtnGo");
        Assert.Equal((true, 1f, false, false), (MainWindow.IsShown, GameTime.Scale, Run.CanResume(), KeptReport.Exists));
        // Leaving by the home button must not report the run as a defeat: no result was sent, and
        // no report is kept.
        Assert.Empty(line.Heard(Op.Result));
    }

    [Fact]
    public void A_video_speeds_up_this_run_and_the_next_ones()
    {
        // With no speed-ups left, the speed button opens a tip instead of changing the speed.
        AppData.Instance.addSpeedTimes = 0;
        Begin(5, Enums.StageType.Normal);
        game.Tap("addSpeedBtnGo");
        game.Play(0.5f);
        Assert.True(UI.IsShowByTip(UITipId.HighMonthCard));
        UI.Node.Find<HightMonthCardTip>()!.Btn_OnCloseClick();
        game.Play(0.5f);
        UI.ShowTip(UITipId.AddSpeed);
        game.Play(1);
        Assert.Equal(0, GameTime.Scale);
        game.Tap("video");
        game.Play(6.5f);
        // One less than the configured number must remain, already before the button is pressed
        // again.
        var left = ConfigAssetsMgr.Instance.GetCommonParam().accelerateAdTime - 1;
        Assert.Equal((left, 1f), (AppData.Instance.addSpeedTimes, GameTime.Scale));
        game.Tap("addSpeedBtnGo");
        Assert.True(GameTime.Scale > 1);
    }

    private void Pause()
    {
        PlayWindow.Instance!.Btn_OnPauseDlgClick();
        game.Play(1);
    }
}
