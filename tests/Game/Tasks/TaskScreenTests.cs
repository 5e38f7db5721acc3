/*
 * Checks the daily tasks, their chests, and the sign-in that comes with a new day. Open() ties the
 * game's clock to the server's and then fetches the data of the start, so tests can bring about
 * midnight by moving the server's clock. Some tests make the game's clock lag behind on purpose. A
 * daily number set to 0 beforehand shows whether the new day has come, as it is then back at 5.
 */
using Tovik.Samples;
using Tovik.Server;
using Tovik.Tests.Game.Online;
using static Tovik.Tables.Enums.TaskOverAllType;

namespace Tovik.Tests.Game.Tasks;

public sealed class TaskScreenTests
{
    private static readonly List<AwardClassInfo> Prize = [];

    /// <summary>The game's clock goes with the server's.</summary>
    private static GameWorld Open(int stage, Action<Tovik.Server.Turn>? has = null)
    {
        var game = GameWorld.Open(stage, has);
        game.World.Clock.Utc = () => game.Server.Clock.GetUtcNow().UtcDateTime;
        Loads.Instance.FetchAll(LoadTime.Start);
        game.Live(0.2f);
        return game;
    }

    /// <summary>
    /// Three chests take a third of the bar each, however far apart their points are. 30 points
    /// fill the first third and half of the second, from 20 to 40: 1/3 + 1/6 = 0.5. Beyond the last
    /// chest the bar stays full.
    /// </summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(30, 0.5)]
    [InlineData(100, 1)]
    [InlineData(140, 1)]
    public void Each_chest_has_an_equal_share_of_the_bar(int points, float fill) =>
        Assert.Equal(fill, UIMilestones.FillAt(points, [new(20, Prize, false), new(40, Prize, false), new(100, Prize, false)]), 0.001f);

    [Fact]
    public void Whatever_shows_Claim_is_accepted_and_its_points_open_a_chest()
    {
        using var game = Open(9, turn =>
        {
            turn.Count(EnemyKill, 3000);
            turn.Count(Result_Main, 3);
            turn.Count(OffLine_Normal);
        });
        game.Until(() => !UIMgr.Instance.IsHaveDlgOrTip());
        UIMgr.Instance.ShowDlg(UIDlgId.Task);
        game.Live(0.3f);
        // Noted before the claims, so the 500 at the end are what the claims and the chest give
        // together.
        var gold = SampleAccount.Look(turn => turn.Ledger.Held(2));

        // The claimed row makes way for the next, so the same name finds another button each time;
        // the pause leaves time for that.
        for (var i = 0; i < 3; i++)
        {
            game.Tap("claim");
            game.Live(1.2f);
        }

        Assert.Equal((50, 50), (TaskDataMgr.Instance.GetDailyTaskActivityNum(), SampleAccount.Look(turn => turn.Of<DailyTasks>().points)));
        game.Tap(UIMgr.Instance.Node.Find<UIDailyTaskPanel>()!.milestones.chestList[0].Node);
        game.Live(0.5f);
        Assert.True(UIMgr.Instance.IsShowByTip(UITipId.Award));
        Assert.Equal(gold + 500, SampleAccount.Look(turn => turn.Ledger.Held(2)));
    }

    [Fact]
    public void A_refused_claim_changes_nothing_and_can_be_pressed_again()
    {
        using var game = Open(9, turn => turn.Count(EnemyKill, 3000));
        UIMgr.Instance.HideAllDlgAndTip();
        // Another game on the same account was quicker.
        SampleAccount.Look(turn => turn.Of<DailyTasks>().claimed = [13]);
        // The dialog is shown only after the server's side has changed without the game's
        // knowledge, so it still offers task 13.
        UIMgr.Instance.ShowDlg(UIDlgId.Task);
        game.Live(0.3f);

        game.Tap("claim");
        game.Live(0.3f);

        Assert.Equal(0, TaskDataMgr.Instance.GetDailyTaskActivityNum());
        Assert.True(game.Sees("claim"));
        game.Expect($"/{(int)Op.GetDailyTaskAward}");
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_golden_task_that_is_done_stands_first_only_with_the_pass(bool hasPass)
    {
        using var game = Open(9, turn =>
        {
            // The schedule goes first, because the pass run that the next line changes must exist
            // by then.
            turn.Of<Tovik.Server.Schedule>().Running(turn);
            turn.Of<Passes>().runs[0].isGold = hasPass;
            // Two tasks are done, one of them golden. Without the pass it cannot be claimed and
            // must not take the first place.
            turn.Count(OffLine_Fast);
            turn.Count(EnemyKill, 3000);
        });
        game.Until(() => !UIMgr.Instance.IsHaveDlgOrTip());
        UIMgr.Instance.ShowDlg(UIDlgId.Task);
        game.Live(0.3f);

        Assert.Equal(hasPass, UIMgr.Instance.Node.FindAll<UIDailyTaskItem>().First().IsPassTask());
    }

    [Fact]
    public void The_sign_in_opens_once_by_itself_and_again_after_midnight()
    {
        using var game = Open(3, turn => turn.Of<SignIn>().isClaimed = false);
        game.Until(() => UIMgr.Instance.IsShowByDlg(UIDlgId.SignIn));
        game.Notice();
        game.Tap("day1");
        game.Until(() => UIMgr.Instance.IsShowByTip(UITipId.Award));
        game.Dismiss(UITipId.Award);
        game.Live(2);
        Assert.False(UIMgr.Instance.IsShowByDlg(UIDlgId.SignIn));
        // The next popup offers the first purchase.
        UIMgr.Instance.Node.Find<FirstGiftDlg>()!.Btn_OnCloseClick();
        // Used up by hand, so that the 5 at the end can only come from the new day.
        PowMgr.Instance.m_SurplusExchangeNum_Ad = 0;

        UIMgr.Instance.ShowDlg(UIDlgId.Task);
        // Carries both clocks over midnight while the task dialog is open. The sign-in must not
        // push in front of it and comes only once it is hidden.
        game.Server.Clock.Move(TimeSpan.FromHours(12));
        game.Live(3);
        Assert.False(UIMgr.Instance.IsShowByDlg(UIDlgId.SignIn));
        UIMgr.Instance.HideDlg(UIDlgId.Task);

        game.Until(() => UIMgr.Instance.IsShowByDlg(UIDlgId.SignIn));
        Assert.Equal((2, 5, 0), (TaskDataMgr.Instance.curSignInDay, PowMgr.Instance.m_SurplusExchangeNum_Ad, TaskDataMgr.Instance.GetDailyTaskActivityNum()));
    }

    /// <summary>Of another machine's server: that one has come to no midnight.</summary>
    [Fact]
    public void A_clock_that_is_put_right_brings_no_new_day()
    {
        using var game = Open(3);
        var late = 5;
        // The function reads the variable itself and not a copy, so setting it to 0 later puts the
        // clock right at once.
        game.World.Clock.Utc = () => game.Server.Clock.GetUtcNow().UtcDateTime.AddHours(-late);
        Loads.Instance.FetchAll(LoadTime.Start);
        game.Live(2);
        UIMgr.Instance.HideAllDlgAndTip();
        PowMgr.Instance.m_SurplusExchangeNum_Ad = 0;

        late = 0;
        // The game's clock leaps 8 + 5 = 13 hours, but the server's has gone only 8 and not
        // reached midnight. Its next 4 hours do reach it, and then the number is renewed.
        game.Server.Clock.Move(TimeSpan.FromHours(8));
        game.Live(3);
        Assert.Equal(0, PowMgr.Instance.m_SurplusExchangeNum_Ad);
        game.Server.Clock.Move(TimeSpan.FromHours(4));
        game.Live(3);
        Assert.Equal(5, PowMgr.Instance.m_SurplusExchangeNum_Ad);
    }

    /// <summary>Its only answer is lost; or the tasks of the new day are fetched before the game's clock has come to midnight.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void No_sign_in_of_a_new_day_is_missed(bool isLost)
    {
        using var game = Open(3);
        game.Live(2);
        UIMgr.Instance.HideAllDlgAndTip();
        // Each case has one trouble: either the sign-in answer is lost and the clocks agree, or
        // nothing is lost and the game is 2 s late.
        var (line, late) = (new FlakyLine { Loses = isLost ? Op.SignInData : null }, isLost ? 0 : 2);
        game.World.Clock.Utc = () => game.Server.Clock.GetUtcNow().UtcDateTime.AddSeconds(-late);

        // One second past midnight for the server; a game that is 2 s late still has one second to
        // go, and fetches the new day's tasks too early.
        game.Server.Clock.Move(TimeSpan.FromHours(12) + TimeSpan.FromSeconds(1));
        Loads.Instance.Fetch(Op.DailyTaskData);
        game.Live(1);
        Assert.False(UIMgr.Instance.IsShowByDlg(UIDlgId.SignIn));
        line.Loses = null;
        game.Server.Clock.Move(TimeSpan.FromSeconds(2));

        // The long limit leaves the game time to ask again by itself after the lost answer.
        game.Until(() => UIMgr.Instance.IsShowByDlg(UIDlgId.SignIn), 40);
        if (isLost)
            game.Expect(FlakyLine.Down);
    }
}
