/*
 * Checks what a finished run pays, what the result page says, and how both hold when answers are
 * late, lost or refused. Most tests go through Begin and End of the base class and set Holds,
 * Loses or Blocks on the line, by the name of an operation, to choose what goes wrong. Those about
 * amounts ask RunRewards.Of directly with awards made by Pays. Where money is booked, Held shows
 * the game's and the server's balance side by side.
 */
using Tovik.Samples;
using Tovik.Server;
using Tovik.Tests.Game.Battle;

namespace Tovik.Tests.Game.Results;

public sealed class ResultTests : EndOfRunTest
{
    private const string Unsaved = "结算上报不成功";

    private static StageInfo Pays(params (int Id, int Number)[] award) => new() { passAward = [.. award.Select(a => new AwardClassInfo { itemId = a.Id, number = a.Number })] };

    [Fact]
    public void A_defeat_pays_half_with_its_bonus_and_only_after_the_answer()
    {
        var stages = ConfigAssetsMgr.Instance._stageConfig;
        // Every stage gets the same award, so the amounts below do not depend on the real tables.
        ConfigAssetsMgr.Instance._stageConfig = new() { lists = [.. stages.lists.Select(stage => stage with { passAward = Pays((Gold, 101), (7, 1)).passAward })] };
        SampleAccount.Vip(2);
        Run.AddGameGold(7);
        var before = Held(Gold).Here;
        (line.Holds, game.WaitsForAnswers) = (Op.Result, false);
        End(false);
        // Half of 101 is 50.5 and becomes 50, with 5 on top as the bonus. Half of the single item
        // 7 is 0.5, becomes 0 and gets no cell. The x7 is the gold picked up in the run.
        Assert.Equal(["x50\n<color=#8AFF52>+5</color>", "x7"], UI.Node.Find<ResultDlg>()!.Node.FindAll<UIAwardItem>().Select(cell => cell.numberText!.text));
        Assert.Contains("""[{"id":2,"num":55},{"id":2,"num":7}]""", line.Heard(Op.Result).Single());
        // The answer is still held, so nothing may be booked yet. After the release 55 + 7 = 62
        // arrives on both sides.
        Assert.Equal(before, Held(Gold).Here);
        line.Release();
        game.WaitsForAnswers = true;
        game.Play(0.2f);
        Assert.Equal((before + 62, before + 62), Held(Gold));
        Assert.Contains(game.Words, word => word.StartsWith("Stage 2-2"));
        Assert.Equal((1, 1), (ShopDataMgr.Instance.M_ContinueTimes, AppData.Instance.normalChapterDefeateTimes));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Only_an_answer_that_is_late_is_waited_for_in_words(bool isLate)
    {
        // The two go together: with an answer held back, the game must not be made to wait for it.
        // Both are undone at the end.
        if (isLate)
            (line.Holds, game.WaitsForAnswers) = (Op.Result, false);
        var isSaid = false;
        EnemySpawnerMgr.Instance.ResultClick(false);
        // Looks in every step, because the words may be gone by the time the return button shows.
        game.Until(() => game.Sees("return"), 5, () => isSaid |= game.Words.Contains("Saving your result…"));
        Assert.Equal(isLate, isSaid);
        line.Release();
        game.WaitsForAnswers = true;
        game.Play(0.2f);
    }

    [Theory]
    [InlineData(Enums.StageType.Normal, 25, 25, 2)]
    [InlineData(Enums.StageType.Normal, 35, 35, 4)]
    [InlineData(Enums.StageType.DailyChallenge, 101, 202, 20)]
    public void The_mode_multiplies_and_a_half_goes_to_the_even_neighbour(Enums.StageType type, int award, int paid, int bonus)
    {
        Begin(1, type);
        SampleAccount.Vip(2);
        // The bonus here is a tenth of what is paid. 25 gives 2.5 and becomes 2, 35 gives 3.5 and
        // becomes 4; the daily challenge first doubles 101 to 202, and 20.2 becomes 20.
        Assert.Equal([new Reward(Gold, paid, bonus, true)], RunRewards.Of(Pays((Gold, award)), true));
    }

    [Fact]
    public void Two_cards_raise_the_award_together_also_after_the_next_login()
    {
        Begin(1, Enums.StageType.Normal);
        SampleAccount.Change(turn =>
        {
            foreach (var card in (ReadOnlySpan<int>)[MonthInfo.Month, MonthInfo.Royal])
                turn.Of<Cards>().GiveOut(turn, turn.Tables._payConfig[card], []);
        });
        // The bonus is 30 on 200, so the cards' shares are added up to 15 percent.
        Assert.Equal([new Reward(Gold, 200, 30, true)], RunRewards.Of(Pays((Gold, 200)), true));
    }

    [Theory]
    [InlineData(999, 0, 0)]
    [InlineData(1499, 1, 0)]
    [InlineData(3000, 3, 2)]
    public void Perks_raise_gold_and_experience_and_nothing_else(int kills, int goldBounties, int experienceBounties)
    {
        Outfit.Wear(104, 105, 7513);
        while (Run.KillEnemyNumber < kills)
            Run.AddKillEnemyNumber();
        // The worth of one bounty each: gold comes per 1000 kills, experience per 1500. So 1499
        // kills bring one of gold and none of experience, and 3000 bring three and two.
        var (gold, experience) = (Hero.GetBountyHunter_Gold(1000), Hero.GetBountyHunter_Exp(1500));
        Assert.True(gold > 0 && experience > 0);
        // The gold carries a bonus of 200 even without a bounty, experience only its bounties, and
        // item 1 nothing.
        Assert.Equal([200 + goldBounties * gold, experienceBounties * experience, 0], RunRewards.Of(Pays((Gold, 100), (7, 10), (1, 10)), true).Select(reward => reward.Bonus));
    }

    [Fact]
    public void The_best_time_is_that_of_the_run_s_own_mode()
    {
        // Gives the normal stages a best time of 200 seconds, which the page later shows as 03:20.
        // The daily run on one of them must not be measured against it.
        SampleAccount.Change(turn => Array.ForEach([.. Enumerable.Range(1, 30)], id => turn.Of<Tovik.Server.Stages>().RecordOf(id).maxSeconds = 200));
        BeginDaily();
        EnemySpawnerMgr.Instance.timer = 65;
        End(false);
        // The first run there has nothing to be compared with.
        Assert.DoesNotContain("New record!", game.Words);
        Assert.Equal((65, 12), (PlayerDataMgr.Instance.GetCurDailyStageData().useTime, PlayerDataMgr.Instance.curChapterId));
        Assert.Equal(Held(Gold).Stored, Held(Gold).Here);

        Begin(5, Enums.StageType.Normal);
        End(false);
        Assert.DoesNotContain("New record!", game.Words);
        Assert.Contains("03:20", game.Words);

        Begin(5, Enums.StageType.Normal);
        // Far enough to beat the 200 seconds. One frame is played so that the percentage on screen
        // follows the timer before it is read.
        EnemySpawnerMgr.Instance.timer = EnemySpawnerMgr.Instance.GetPlayTargetTime() * 0.85f;
        game.Play(GameWorld.Frame);
        var survived = $"{PlayWindow.Instance!.percentText}";
        End(false);
        Assert.Contains("New record!", game.Words);
        Assert.Contains(survived, game.Words);
    }

    [Fact]
    public void A_refused_result_pays_nothing()
    {
        // Stage 9 lies beyond stage 5, where this account stands, and the server refuses the
        // victory.
        Begin(9, Enums.StageType.Normal);
        var before = Held(Gold);
        End(true);
        Assert.Equal((before, 5), (Held(Gold), PlayerDataMgr.Instance.curChapterId));
        Assert.Contains("Send again", game.Words);
        game.Expect("20004");
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_login_between_two_sendings_does_not_make_it_count_twice(bool serverHadIt)
    {
        var before = Held(Gold).Here;
        (line.Loses, line.Blocks) = (Op.Result, serverHadIt ? null : Op.Result);
        // Losing drops only the answer, so the server has booked the run; blocking as well keeps
        // the request from reaching it.
        End(true);
        line.Loses = line.Blocks = null;
        // Changes nothing; it is called for the login that comes with it, between the two
        // sendings.
        SampleAccount.Change(_ => { });
        Press("return");
        var after = before + ConfigAssetsMgr.Instance._stageConfig[5].passAward.Single(award => award.itemId == Gold).number;
        Assert.Equal(((after, after), 6), (Held(Gold), PlayerDataMgr.Instance.curChapterId));
        game.Through("return");
        Assert.True(MainWindow.IsShown);
        game.Expect(LineDown, Unsaved);
    }

    [Fact]
    public void What_he_went_on_without_is_his_when_only_the_answers_were_lost()
    {
        var after = Held(Gold).Here + ConfigAssetsMgr.Instance._stageConfig[5].passAward.Single(award => award.itemId == Gold).number;
        line.Loses = Op.Result;
        End(true);
        for (var i = 0; i < 4; i++)
            Press("return");
        // The fourth press went on without the rewards, but the server had booked them at the
        // first sending. The game has to catch up by itself.
        game.Until(() => PlayerDataMgr.Instance.curChapterId == 6);
        Assert.Equal((after, true), (Held(Gold).Here, MainWindow.IsShown));
        game.Expect(LineDown, Unsaved);
    }

    [Fact]
    public void An_answer_that_comes_in_the_next_run_is_booked_for_its_own()
    {
        (line.Holds, game.WaitsForAnswers) = (Op.Result, false);
        // Weapon 5 marks the first run and weapon 6 the second, to tell later which of them was
        // booked.
        TovikOptionsMgr.Instance.ChooseTovikOption(5);
        End(true);
        for (var i = 0; i < 4; i++)
        {
            // A press counts only once the waiting tip has gone.
            game.Until(() => !UI.IsShowByTip(UITipId.Waiting));
            Press("return");
        }
        Assert.True(MainWindow.IsShown);
        Begin(5, Enums.StageType.Normal);
        TovikOptionsMgr.Instance.ChooseTovikOption(6);
        (line.Holds, line.Blocks) = (null, Op.Result);
        // The second result never reaches the server, while the answer to the first is still held
        // back.
        End(false);

        line.Release();
        game.WaitsForAnswers = true;
        game.Play(0.2f);
        Assert.Equal((Held(Gold).Stored, 6), (Held(Gold).Here, PlayerDataMgr.Instance.curChapterId));
        // The late answer must unlock the first run's weapon alone, although the second run is the
        // one on screen.
        Assert.Equal([true, false], ((int[])[5, 6]).Select(weapon => PlayerDataMgr.Instance.GetSkillCollectRecordData(weapon).skillState != CollectState.Locked));
        // What is kept now is the second run's report, and the first run's answer must not clear
        // it.
        Assert.True(KeptReport.Exists);
        Assert.Contains("Send again", game.Words);
        game.Expect(LineDown, Unsaved);
    }

    [Fact]
    public void A_box_stage_gives_its_gold_and_its_chests_once_also_when_their_answer_is_lost()
    {
        int[] chests = [502, 503, 501];
        SampleAccount.Change(turn => turn.Of<BoxStages>().BeginRun(turn, 1, chests));
        Begin(1, Enums.StageType.BoxStage);
        Array.ForEach(chests, Run.AddBoxList);
        // Called twice for three listed chests, so the first two in list order are won, 502 and
        // 503, and 501 is not.
        Run.AddBoxStageChest();
        Run.AddBoxStageChest();
        Run.AddGameGold(40);
        EnemyDropSpawner.Instance.SpawnerDrop_Item(2001, Hero.Node.Position);
        // In a box stage this item drop leaves nothing on the field.
        Assert.Empty(game.World.Scene.Components().OfType<Prop_OtherDrop>());
        var (before, boxes) = (Held(Gold).Here, BoxStageDataMgr.Instance);
        line.Loses = Op.ResultBoxStageFight;
        End(true);
        // The server has paid but its answer was lost: the game shows no chest yet and keeps the
        // report for the next sending.
        Assert.Equal((0, true), (boxes.HaveBoxNumber(), KeptReport.Exists));

        line.Loses = null;
        Press("return");
        Assert.Equal([502, 503], boxes.Boxes.Select(box => box.boxId));
        Assert.Equal(SampleAccount.Look(turn => turn.Of<BoxStages>().boxes).Select(box => box.boxInsId), boxes.Boxes.Select(box => box.boxInsId));
        // The 40 gold is booked once although the result was sent twice. The box stage moves on to
        // 2, while the normal chapter stays at 5.
        Assert.Equal(((before + 40, before + 40), 2, 5, false), (Held(Gold), boxes.curStageId, PlayerDataMgr.Instance.curChapterId, KeptReport.Exists));
        game.Expect(LineDown);
    }
}
