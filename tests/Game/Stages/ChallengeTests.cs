/*
 * Plays the challenge mode as a player would and checks what it shows, costs and pays.
 * GameWorld.Menu starts a game on the menu at a chosen stage, OpenMode from Level opens the mode's
 * card, and End finishes a run and returns home. Results are read from the screen, from the
 * client's Account, and from the server's record through SampleAccount.Look, so the two sides can
 * be told apart. A run must be under way before End or FastPass is called, and the challenge page
 * must be open before First is read.
 */
using Tovik.Samples;
using Tovik.Server;
using Tovik.Tests.Game.Online;
using static Tovik.Tests.Game.Levels.Level;

namespace Tovik.Tests.Game.Levels;

public sealed class ChallengeTests
{
    private const int Gold = 2;

    /// <summary>
    /// Searched for again at every read, so after a battle it gives the item that is in the tree
    /// then, not one kept from before.
    /// </summary>
    private static UIChallengeItem First => UI.Node.Find<UIChallengeItem>()!;
    /// <summary>
    /// The server's count of challenges won at stage 3, the stage that a menu at 7 fights first.
    /// The client's own count is GetChallengRecord(3).progressIndex.
    /// </summary>
    private static int Progress => SampleAccount.Look(turn => turn.Of<Stages>().RecordOf(3).challenge);

    /// <summary>
    /// A chapter has three stages, so 5-3 is stage 4 * 3 + 3 = 15 and 8-3 is stage 24. The rows
    /// with 15 and 24 are the edge: standing at the stage is not yet having passed it.
    /// </summary>
    [Theory]
    [InlineData(7, "dailyCard", "Pass stage 5-3 to open this")]
    [InlineData(15, "dailyCard", "Pass stage 5-3 to open this")]
    [InlineData(24, "seasonCard", "Pass stage 8-3 to open this")]
    public void A_locked_mode_says_what_opens_it(int stage, string card, string line)
    {
        using var game = GameWorld.Menu(stage);
        game.OpenMode(card);
        Assert.Equal(2, game.Words.Count(words => words == line));
        // Both halves must be false: no window may have opened, and the daily page's start button
        // may not be in sight.
        Assert.False(UI.IsHaveDlgOrTip() || game.Sees("startDaily"));
    }

    [Fact]
    public void A_passed_challenge_costs_and_brings_nothing_but_its_chest_and_the_next_one_is_harder()
    {
        using var game = GameWorld.Menu(7, has: turn => turn.Of<Runs>().hasPlayed = true);
        // Shown and stored gold together, taken before the run, so the later comparison covers the
        // client and the server at once.
        var gold = Held(Gold);
        game.OpenMode("challengeCard");
        Assert.Equal(1, First.entryList.Count(entry => entry.Running));
        game.Through("fight");
        game.Live(1);
        Assert.Equal(RunInfo.Challenge, SampleAccount.Look(turn => turn.Of<Runs>().open?.FightType));
        Assert.Equal((3, Enums.StageType.Challenge_One, 0), (Run.GetCurChapterId, Run.GetCurStageType, GameTime.Scale));
        Assert.Single(UI.Node.Find<ChallengeDebuffTip>()!.entryList, entry => entry.Running);
        // Gold picked up during the run. It must reach neither the purse nor the report, whose
        // item list is expected to be empty.
        Run.AddGameGold(50);
        // Made only once the run is open, so it listens to what is sent from here on.
        // Assert.Single below then demands exactly one result report.
        var line = new FlakyLine();

        game.End(wins: true);
        game.Live(0.5f);
        Assert.Equal((1, gold, (30, 30), "Main(Level)--"), (Progress, Held(Gold), Held(Stamina.Id), UI.ReturnWindowsShowInfo()));
        // The pattern depends on the order of the fields in the message: fightType, then items,
        // then maxChallenge.
        Assert.Matches("\"fightType\":2.*\"items\":\\[\\].*\"maxChallenge\":1", Assert.Single(line.Heard(Op.Result)));
        // One effect ran before the win and three run after it, which is how the harder next
        // challenge shows.
        Assert.Equal((3, "Nightmare"), (First.entryList.Count(entry => entry.Running), First.difficultText.text));

        // The expected total is worked out before any chest is touched. Single also requires the
        // award for one win to hold exactly one gold entry.
        var paid = gold.Stored + ConfigAssetsMgr.Instance._stageConfig[3].ChallengeAward(1).Single(award => award.itemId == Gold).number;
        game.Tap(First.chests.boxList[0].Node);
        game.CloseRewards();
        // The second tap on the claimed box must not pay again. The tap on box 1, which one win
        // has not earned, only shows its contents, hence the ShowAward left open.
        game.Tap(First.chests.boxList[0].Node);
        game.Tap(First.chests.boxList[1].Node);
        game.Live(0.3f);
        Assert.Equal(((paid, paid), "Main(Level)--ShowAward"), (Held(Gold), UI.ReturnWindowsShowInfo()));
    }

    /// <summary>
    /// The chest is tapped on the result window itself, so End cannot be used here: it would go
    /// home first.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Its_chest_opens_on_the_result_or_at_home_if_he_has_left_by_then(bool leaves)
    {
        using var game = GameWorld.Menu(7);
        game.OpenMode("challengeCard");
        game.Through("fight");
        game.Until(() => GameTime.Scale > 0 && !UI.IsHaveDlgOrTip());
        EnemySpawnerMgr.Instance.FastPass();
        game.Live(4);
        var line = new FlakyLine();
        // Holding the line keeps the claim's answer back until he has pressed return. The award
        // must then appear at home, while in the other case it appears over the result window,
        // which stays open.
        if (leaves)
            line.HoldAll(game);
        game.Tap(UI.Node.Find<ChallengeResultDlg>()!.chests.boxList[0].Node);
        if (leaves)
        {
            game.Tap("return");
            line.Release();
        }
        game.Until(() => UI.IsShowByTip(UITipId.Award));
        Assert.Equal(!leaves, UI.IsShowByDlg(UIDlgId.ChallengeResult));
    }

    [Fact]
    public void The_list_begins_at_the_first_that_is_not_won_and_stays_where_he_fights()
    {
        using var game = GameWorld.Menu(30, has: turn =>
        {
            // The first three challenge stages are given three wins and all three chests, so the
            // fourth item, index 3, is the first with something left to win.
            foreach (var stage in turn.Tables._stageConfig.Rows.Where(stage => stage.isHaveChallenge).Take(3))
                (turn.Of<Stages>().RecordOf(stage.stageId).challenge, turn.Of<Stages>().RecordOf(stage.stageId).challengeChests) = (3, [1, 2, 3]);
        });
        game.OpenMode("challengeCard");
        var (scroll, next) = (UI.Node.Find<UIChallengePanel>()!.scroll.Node.Area!, UI.Node.FindAll<UIChallengeItem>()[3].Node.Area!);
        // Compares the edges of list and item on the side of greater Y. With the list's edge at
        // 500 and the item's at 480 the gap is 20, which passes; a negative gap would put the item
        // beyond the list's edge.
        Assert.InRange(scroll.Middle.Y + scroll.Extent.Y / 2 - next.Middle.Y - next.Extent.Y / 2, 0, 40);

        // Moves the list away from where it opened, so that a position kept through the fight
        // differs from one chosen afresh.
        UI.Node.Find<UIChallengePanel>()!.scroll.Value = 0;
        game.Live(0.1f);
        game.Through("fight");
        game.Live(1);
        game.End(wins: false);
        Assert.Equal(0, UI.Node.Find<UIChallengePanel>()!.scroll.Value);
    }

    [Fact]
    public void A_lost_one_raises_nothing_and_the_Level_tab_leads_back_to_the_islands()
    {
        using var game = GameWorld.Menu(7);
        game.OpenMode("challengeCard");
        game.Through("fight");
        game.Live(0.3f);
        game.End(wins: false);
        Assert.Equal((0, 0), (Progress, Account.GetChallengRecord(3).progressIndex));
        Assert.Equal((true, false), (game.Sees("talentGo"), game.Sees("powerGo")));
        game.Notice();
        game.Tap("LevelTab");
        Assert.True(game.Sees("start"));
        // The mode button must lead to the choice of cards again and not straight back into the
        // challenge list, so no fight button may be seen.
        game.Live(0.6f);
        game.Tap("SpecialModeButton");
        Assert.False(game.Sees("fight"));
    }

    [Fact]
    public void A_refused_report_is_sent_again_and_only_its_acceptance_counts()
    {
        using var game = GameWorld.Menu(7);
        // Starts the second challenge directly, past the menu, although the server has no win of
        // the first. That is what makes it refuse the report with ConditionNotMet.
        Run.InitData(3, Enums.StageType.Challenge_Two);
        game.Live(6);
        EnemySpawnerMgr.Instance.FastPass();
        game.Live(3);
        game.Expect($"{(int)Code.ConditionNotMet}");
        Assert.Equal(0, Account.GetChallengRecord(3).progressIndex);

        // With the first win now on record the same report is acceptable. Pressing return sends it
        // again, and both sides go from 1 to 2.
        game.Server.Edit(SampleAccount.Name, turn => turn.Of<Stages>().RecordOf(3).challenge = 1);
        game.Tap("return");
        game.Live(0.3f);
        Assert.Equal((2, 2, false), (Progress, Account.GetChallengRecord(3).progressIndex, RunGate.Instance!.IsBusy));
    }

    /// <summary>
    /// The last stage of a chapter carries its challenge. At stage 7 those are 3 and 6, so two
    /// entries; at 30 they are 3 to 27, so nine, and passing 30 adds the tenth and leaves nothing
    /// to promise.
    /// </summary>
    [Theory]
    [InlineData(7, false, 2, "Next challenge in chapter 3")]
    [InlineData(30, false, 9, "Next challenge in chapter 10")]
    [InlineData(30, true, 10, null)]
    public void The_list_has_the_passed_stages_and_promises_only_what_there_is(int stage, bool isPassed, int entries, string? promise)
    {
        using var game = GameWorld.Menu(stage, has: turn => turn.Of<Stages>().RecordOf(stage).markedPassed = isPassed);
        game.OpenMode("challengeCard");
        var panel = UI.Node.Find<UIChallengePanel>()!;
        Assert.Equal((entries, promise), (panel.Node.FindAll<UIChallengeItem>().Count, panel.lockedGo.On ? panel.lockedText.text : null));
    }
}
