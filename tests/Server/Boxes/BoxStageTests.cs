/*
 * Tests box stages, from winning boxes through ripening and opening them to mop-ups, stars, the
 * weekly egg and the privilege. The constructor gives each test an in-memory server and a visitor
 * far enough on to play. A test shapes state with Edit or with the helpers Hold and Play, sends an
 * operation, then checks the reply or the state that a new login returns. Time passes only when a
 * test moves it, and steps build on each other, so reordering them changes the expected numbers.
 * The restart test opens a second server, because it needs state that outlives a restart.
 */
using Tovik.Server;

namespace Tovik.Tests.Server;

public sealed class BoxStageTests : IDisposable
{
    private const int Diamond = 1;

    private readonly TestServer server = TestServer.InMemory();
    private readonly Visitor me;

    public BoxStageTests()
    {
        me = server.Visit();
        me.Reach(13);
    }

    /// <summary>
    /// Logs in again on each read, so a test sees the server's present state and not a copy from
    /// before its last operation.
    /// </summary>
    private BoxStageState Boxes => me.LogIn().boxStage;

    public void Dispose() => server.Dispose();

    /// <summary>
    /// There are eight places. A run on stage 1 names three boxes while there is room, one when
    /// seven places are taken, and is refused when all eight are.
    /// </summary>
    [Fact]
    public void A_run_can_win_a_box_for_each_group_of_bosses_while_there_are_places()
    {
        server.Visit("newcomer").Refused(Code.NotOpenYet, Op.StartBoxStageFight, new { stageId = 1 });
        me.Refused(Code.ConditionNotMet, Op.StartBoxStageFight, new { stageId = 2 });
        me.Refused(Code.ConditionNotMet, Op.StartBoxStageFight, new { stageId = 0 });
        Assert.Equal(3, Start(1).Count);
        // With 11 as the highest stage cleared, a refusal of stage 11 can't come from a missing
        // earlier stage.
        me.Edit(turn => turn.Of<BoxStages>().highest = 11);
        me.Refused(Code.ConditionNotMet, Op.StartBoxStageFight, new { stageId = 11 });
        Hold(501, 501, 501, 501, 501, 501, 501);
        Assert.Single(Start(1));
        Hold(501);
        me.Refused(Code.NoRoom, Op.StartBoxStageFight, new { stageId = 1 });
    }

    /// <summary>
    /// The count runs down from 10. Eight held boxes leave 2, so the second box of the next run is
    /// the tenth and must be 503. The third box already belongs to the next count, which leaves 10
    /// - 1 = 9 and promises 504.
    /// </summary>
    [Fact]
    public void The_tenth_box_is_the_sure_one_and_the_next_count_begins()
    {
        Assert.Equal((503, 10), (Boxes.baodiBoxId, Boxes.baodiCnt));
        Hold(501, 501, 501, 501, 501, 501, 501, 501);
        Assert.Equal(2, Boxes.baodiCnt);
        // The eight boxes fill all places and would block the run, so they are cleared. The count
        // towards the sure box is kept apart from them and stays at 2.
        me.Edit(turn =>
        {
            turn.Of<BoxStages>().boxes.Clear();
            turn.Of<BoxStages>().highest = 5;
        });
        var named = Start(4);
        Assert.Equal(503, named[1]);
        me.Play(180);
        var won = me.Ask<WonBoxesReply>(Op.ResultBoxStageFight, new { pass = 1, cnt = 3, stageId = 4 }).boxList;
        Assert.Equal(named, won.Select(box => box.boxId));
        Assert.Equal((504, 9), (Boxes.baodiBoxId, Boxes.baodiCnt));
    }

    [Fact]
    public void The_sure_box_takes_no_better_one_away()
    {
        // A count of 1 makes the very next box the sure one. Stage 10 may draw better than 504,
        // and the promise must then act as a lower bound, not as a replacement.
        me.Edit(turn => (turn.Of<BoxStages>().highest, turn.Of<BoxStages>().sure) = (10, new(SureBox.Later, 1)));
        // Stage 10 drops nothing below 505.
        Assert.InRange(Start(10)[0], 505, 510);
        // Sets the count to 1 again, so that the first box of this run is a sure one whatever the
        // run before did to it. On stage 1 the promise itself has to lift the box to 504.
        me.Edit(turn => turn.Of<BoxStages>().sure = new(SureBox.Later, 1));
        Assert.InRange(Start(1)[0], 504, 510);
    }

    /// <summary>
    /// Draws straight from the tables, without a visitor, and compares the share of each quality
    /// with the percentage shown to players.
    /// </summary>
    [Theory]
    [InlineData(501)]
    [InlineData(502)]
    [InlineData(503)]
    [InlineData(504)]
    [InlineData(505)]
    [InlineData(506)]
    [InlineData(507)]
    [InlineData(508)]
    [InlineData(509)]
    [InlineData(510)]
    public void Each_quality_is_in_a_box_as_often_as_is_said(int boxId)
    {
        const int Times = 100_000;
        var (tables, chance) = (server.Tables, new Chance(7));
        var box = tables._petBoxConfig[boxId];
        // The lists of percentages start at the lowest quality a box can show, Green for pets and
        // White for equipment. Subtracting it turns a quality into a list position; a lower
        // quality would give a negative index and fail the test.
        Roll(tables.PetsIn(box), box.showProbabilyList_Pet, id => (int)tables._petConfig[id].quality - (int)Enums.PetQuality.Green);
        Roll(tables.PiecesIn(box), box.showProbabilyList_Eq, id => (int)tables._equipmentConfig[id].quality - (int)Enums.EquipmentQuality.White);

        void Roll(List<(int Percent, List<int> Ids)> groups, List<string> said, Func<int, int> place)
        {
            var came = new int[said.Count];
            for (var i = 0; i < Times; i++)
                came[place(chance.OneOf(groups))]++;
            // The tolerance is half a percentage point, or 500 of 100,000 draws. Chance alone
            // strays by about 160 draws at most (one standard deviation, at 50 percent), so a
            // wrong weight shows while noise does not.
            Assert.All(said.Index(), odds => Assert.Equal(int.Parse(odds.Item, System.Globalization.CultureInfo.InvariantCulture), 100f * came[odds.Index] / Times, 0.5f));
        }
    }

    /// <summary>
    /// Boxes are addressed by the number they got when won, so 502 is box 1 and 503 is box 2. Box
    /// 502 needs 7200 seconds: it must still be shut after 7199 and open after one more.
    /// </summary>
    [Fact]
    public void One_box_ripens_at_a_time_and_opens_only_when_its_time_is_over()
    {
        Hold(502, 503);
        me.Refused(Code.ConditionNotMet, Op.StageBoxOperate, Do(1, BoxOperation.Open));
        Assert.Equal(new(502, "1", BoxState.Unlocking, 7200, 0), Operate(1, BoxOperation.Unlock).box);
        me.Refused(Code.ConditionNotMet, Op.StageBoxOperate, Do(2, BoxOperation.Unlock));
        me.Refused(Code.ConditionNotMet, Op.StageBoxOperate, Do(1, BoxOperation.Open));
        server.Clock.Move(TimeSpan.FromSeconds(7199));
        me.Refused(Code.ConditionNotMet, Op.StageBoxOperate, Do(1, BoxOperation.Open));
        server.Clock.Move(TimeSpan.FromSeconds(1));
        // A ready one keeps its place until it is opened.
        me.Refused(Code.ConditionNotMet, Op.StageBoxOperate, Do(2, BoxOperation.Unlock));

        var items = Operate(1, BoxOperation.Open).items!;
        Assert.Equal([ItemKind.Pet, ItemKind.Equipment, ItemKind.Equipment], items.Select(item => Items.KindOf(item.id)));
        Assert.Equal((10, 1, 1), (Boxes.eggCnt, Boxes.boxList.Count, me.Total(Enums.TaskOverAllType.OpenPetBox)));
        // An opened box is gone, so its number is unknown, and the ripening place is free for box
        // 2.
        me.Refused(Code.UnknownId, Op.StageBoxOperate, Do(1, BoxOperation.Open));
        Operate(2, BoxOperation.Unlock);
    }

    /// <summary>
    /// Covers three prices: 15 for a locked 503, 16 for one that has just begun to ripen, and 0 for
    /// a ripe box. Together they make the 31 diamonds checked at the end.
    /// </summary>
    [Fact]
    public void Diamonds_open_a_box_at_once_and_without_a_place_for_the_pet_it_stays()
    {
        Hold(503, 503, 501);
        me.Grant(Diamond, 100);
        var before = me.Held(Diamond);
        Assert.Equal(15, Operate(1, BoxOperation.OpenAtOnce).payDiamond);
        Operate(2, BoxOperation.Unlock);
        Assert.Equal(16, Operate(2, BoxOperation.OpenAtOnce).payDiamond);
        Operate(3, BoxOperation.Unlock);
        server.Clock.Move(TimeSpan.FromHours(1));
        // Makes the number of pet places equal to the pets owned, so there is no room for one
        // more. The refusal must leave the box where it is, since the same box is opened after a
        // single place is added.
        me.Edit(turn => turn.Of<Pets>().cells = turn.Of<Pets>().owned.Count);
        me.Refused(Code.NoRoom, Op.StageBoxOperate, Do(3, BoxOperation.OpenAtOnce));
        me.Edit(turn => turn.Of<Pets>().cells++);
        Assert.Equal(0, Operate(3, BoxOperation.OpenAtOnce).payDiamond);
        Assert.Equal(before - 31, me.Held(Diamond));
    }

    /// <summary>
    /// Box 1 can't be raised twice, and box 2 is a 510, which has no better kind above it. Neither
    /// refusal uses up a raise: boxes 3 and 4 still get theirs, and only the fourth raise of the
    /// day is turned down.
    /// </summary>
    [Fact]
    public void Videos_raise_a_locked_box_once_and_shorten_the_wait()
    {
        Hold(501, 510, 505, 505, 505);
        Assert.Equal(502, Operate(1, BoxOperation.Raise).box!.boxId);
        me.Refused(Code.ConditionNotMet, Op.StageBoxOperate, Do(1, BoxOperation.Raise));
        me.Refused(Code.ConditionNotMet, Op.StageBoxOperate, Do(2, BoxOperation.Raise));
        Operate(3, BoxOperation.Raise);
        Operate(4, BoxOperation.Raise);
        me.Refused(Code.UsedUpToday, Op.StageBoxOperate, Do(5, BoxOperation.Raise));

        // Only a ripening box can be hastened. Raised to 502, box 1 needs 7200 seconds; each video
        // takes off 3600, so the second one makes it ready.
        me.Refused(Code.ConditionNotMet, Op.StageBoxOperate, Do(1, BoxOperation.Hasten));
        Operate(1, BoxOperation.Unlock);
        Assert.Equal(3600, Operate(1, BoxOperation.Hasten).box!.completeSeconds);
        Assert.Equal(BoxState.Ready, Operate(1, BoxOperation.Hasten).box!.state);
        // Three raises and two hastenings make five videos for the task total. The two daily
        // counts go back to zero the next day.
        Assert.Equal((3, 2, 5), (Boxes.lvUpCnt, Boxes.adsFastCnt, me.Total(Enums.TaskOverAllType.Video)));
        server.Clock.Move(TimeSpan.FromDays(1));
        Assert.Equal((0, 0), (Boxes.lvUpCnt, Boxes.adsFastCnt));
    }

    /// <summary>
    /// Each way of paying has its own daily count, and only the diamond price climbs, from 20 to
    /// 30.
    /// </summary>
    [Fact]
    public void A_cleared_stage_is_mopped_up_for_free_by_video_and_for_more_and_more_diamonds()
    {
        me.Refused(Code.ConditionNotMet, Op.BoxStageMopUp, new { stageId = 1, type = 0 });
        me.Edit(turn => turn.Of<BoxStages>().highest = 2);
        // The enum needs its full name here, because plain MopUp would bind to the helper method
        // of this class.
        var free = MopUp(Tovik.Tables.MopUp.Free);
        Assert.Equal((3, 0), (free.boxList.Count, free.consumeList.Count));
        me.Refused(Code.UsedUpToday, Op.BoxStageMopUp, new { stageId = 1, type = 0 });
        MopUp(Tovik.Tables.MopUp.Video);
        me.Grant(Diamond, 100);
        Assert.Equal([new(Diamond, 20)], MopUp(Tovik.Tables.MopUp.Diamond).consumeList);
        // The eight places are full by now, so this refusal is about room and must cost nothing:
        // the next paid mop-up is still the second one, at 30.
        me.Refused(Code.NoRoom, Op.BoxStageMopUp, new { stageId = 1, type = 2 });
        me.Edit(turn => turn.Of<BoxStages>().boxes.Clear());
        Assert.Equal([new(Diamond, 30)], MopUp(Tovik.Tables.MopUp.Diamond).consumeList);
        var list = me.Ask<BoxStagesReply>(Op.GetBoxStageListData);
        Assert.Equal((2, 1, 1, 2), (list.maxStage, list.freeMopUpCnt, list.adsMopUpCnt, list.mopUpCnt));
    }

    /// <summary>
    /// A lost run adds its kills but no victory. The second star needs more than its target: at
    /// exactly the target it stays at state 0, and one more kill, even in a lost run, turns it to
    /// 1.
    /// </summary>
    [Fact]
    public void Stars_ask_for_a_victory_and_for_more_kills_than_their_number()
    {
        var target = server.Tables._boxStageRewardConfig[2].targetValue;
        Play(isPass: 0, kills: 100);
        Assert.Equal([(0, 0), (0, 100)], Stars);
        me.Refused(Code.ConditionNotMet, Op.GetBoxStageStarReaward, new { fIndex = 1 });
        me.Edit(turn => turn.Of<BoxStages>().kills[1] = target - 10);
        Play(isPass: 1, kills: 10);
        Assert.Equal([(1, 1), (0, target)], Stars);
        Play(isPass: 0, kills: 1);
        Assert.Equal([(1, 1), (1, target + 1)], Stars);
        Assert.NotEmpty(me.Ask<ItemsReply>(Op.GetBoxStageStarReaward, new { fIndex = 1 }).items);
        me.Refused(Code.AlreadyTaken, Op.GetBoxStageStarReaward, new { fIndex = 1 });
    }

    /// <summary>
    /// A full egg holds 250 points. One left unopened past Monday is kept on top of the new week's
    /// points and doesn't use up that week's opening.
    /// </summary>
    [Fact]
    public void The_egg_opens_once_a_week_and_a_full_one_that_waits_beyond_Monday_takes_nothing_from_the_next()
    {
        me.Edit(turn => turn.Of<GoldEgg>().score = 125);
        me.Refused(Code.ConditionNotMet, Op.OpenGoldEgg);
        me.Edit(turn => turn.Of<GoldEgg>().score = 250);
        server.Clock.Move(TimeSpan.FromDays(7));
        Assert.Equal((250, 0), (Boxes.eggCnt, Boxes.openEggCnt));
        // The old egg takes its 250 and leaves these 240, which are 10 short of this week's egg.
        // The opening count stays 0 because the opened egg belonged to the week before.
        me.Edit(turn => turn.Of<GoldEgg>().score += 240);
        var pet = server.Tables._petConfig[me.Ask<EggReply>(Op.OpenGoldEgg).addItems.id];
        Assert.Equal((Enums.PetQuality.Orange, 0), (pet.quality, pet.childQua));
        Assert.Equal((240, 0), (Boxes.eggCnt, Boxes.openEggCnt));
        me.Refused(Code.ConditionNotMet, Op.OpenGoldEgg);
        me.Edit(turn => turn.Of<GoldEgg>().score += 10);
        me.Ask(Op.OpenGoldEgg);
        me.Refused(Code.AlreadyTaken, Op.OpenGoldEgg);
        // From that Wednesday noon to Monday.
        Assert.Equal((int)TimeSpan.FromHours(4 * 24 + 12).TotalSeconds, Boxes.eggRefreshSeconds);
        server.Clock.Move(TimeSpan.FromDays(5));
        Assert.Equal((0, 0), (Boxes.eggCnt, Boxes.openEggCnt));
        // Fills an egg in each of three weeks without opening one. All three then open within a
        // single week, and the fourth try fails for lack of points, not because the week's opening
        // is used.
        for (var week = 0; week < 3; week++)
        {
            me.Edit(turn => turn.Of<GoldEgg>().score = 250);
            server.Clock.Move(TimeSpan.FromDays(7));
            Assert.Equal((250, 0), (Boxes.eggCnt, Boxes.openEggCnt));
        }
        for (var week = 0; week < 3; week++)
            me.Ask(Op.OpenGoldEgg);
        me.Refused(Code.ConditionNotMet, Op.OpenGoldEgg);
    }

    /// <summary>
    /// With the privilege two boxes may ripen side by side instead of one. It still runs after 29
    /// days, with the daily reward open again, and ends at 30, when it can be bought anew.
    /// </summary>
    [Fact]
    public void The_privilege_lasts_thirty_days_and_can_not_be_had_twice()
    {
        me.Refused(Code.ConditionNotMet, Op.PetPrivilege_Reward);
        me.Grant(PayInfo.Token, 5000);
        me.Buy(BoxRules.Privilege);
        me.Refused(Code.AlreadyTaken, Op.CreatePayOrder, new { index = BoxRules.Privilege, type = PayWith.Tokens });
        Assert.Equal(3, me.Ask<ItemsReply>(Op.PetPrivilege_Reward).items.Count);
        Assert.Equal(15, Boxes.eggCnt);
        me.Refused(Code.AlreadyTaken, Op.PetPrivilege_Reward);
        Hold(501, 501, 501);
        Operate(1, BoxOperation.Unlock);
        Operate(2, BoxOperation.Unlock);
        me.Refused(Code.ConditionNotMet, Op.StageBoxOperate, Do(3, BoxOperation.Unlock));
        me.Grant(Diamond, 100);
        Assert.Equal(4, Operate(3, BoxOperation.OpenAtOnce).payDiamond);

        server.Clock.Move(TimeSpan.FromDays(29));
        Assert.Equal((true, false), (Privilege.activated, Privilege.dailyPicked));
        server.Clock.Move(TimeSpan.FromDays(1));
        Assert.False(Privilege.activated);
        me.Refused(Code.ConditionNotMet, Op.PetPrivilege_Reward);
        me.Buy(BoxRules.Privilege);
    }

    /// <summary>
    /// Compares box numbers, diamonds and pets from before the restart with those after it, so a
    /// box that came back or a prize paid twice would show.
    /// </summary>
    [Fact]
    public void What_was_mopped_up_and_opened_is_there_once_after_a_restart()
    {
        using var lasting = TestServer.Open();
        var before = lasting.Visit();
        before.Edit(turn => turn.Of<BoxStages>().highest = 2);
        var won = before.Ask<MopUpReply>(Op.BoxStageMopUp, new { stageId = 1, type = 0 }).boxList;
        before.Ask<BoxReply>(Op.StageBoxOperate, new { won[0].boxInsId, op = 3 });
        // Takes the numbers before the restart, when one of the three boxes has been opened and
        // two are left.
        var (held, diamonds, pets) = (before.LogIn().boxStage.boxList, before.Held(Diamond), before.Of<Pets>().owned.Count);
        lasting.Restart();
        var after = lasting.Visit();
        Assert.Equal(won.Skip(1).Select(box => box.boxInsId), held.Select(box => box.boxInsId));
        Assert.Equal(held, after.Login.boxStage.boxList);
        Assert.Equal((diamonds, pets), (after.Held(Diamond), after.Of<Pets>().owned.Count));
        after.Refused(Code.UsedUpToday, Op.BoxStageMopUp, new { stageId = 1, type = 0 });
    }

    private BoxPrivilegeReply Privilege => me.Ask<BoxPrivilegeReply>(Op.PetPrivilegeData);

    /// <summary>
    /// Pairs of state and value for the first two stars only, the ones that a victory and kills
    /// move in these tests.
    /// </summary>
    private (int, int)[] Stars => [.. me.Ask<StarsReply>(Op.GetBoxStageStarData).tasks.Where(star => star.id <= 2).Select(star => (star.state, star.value))];

    private static object Do(int box, BoxOperation op) => new { boxInsId = $"{box}", op = (int)op };

    private BoxReply Operate(int box, BoxOperation op) => me.Ask<BoxReply>(Op.StageBoxOperate, Do(box, op));

    private MopUpReply MopUp(MopUp type) => me.Ask<MopUpReply>(Op.BoxStageMopUp, new { stageId = 1, type = (int)type });

    /// <summary>
    /// Begins a run and returns the kinds of box it names, in order. They take no place until a
    /// result is sent, so a test may start again without clearing up.
    /// </summary>
    private List<int> Start(int stageId) => me.Ask<BoxRunReply>(Op.StartBoxStageFight, new { stageId }).boxList.ConvertAll(box => box.id);

    /// <summary>
    /// Puts boxes of chosen kinds into the visitor's places. It begins the run directly in the
    /// state, past the draw and the checks of a normal start, then sends a real result. The boxes
    /// therefore count towards the sure one, like any others won.
    /// </summary>
    private void Hold(params int[] boxes)
    {
        me.Edit(turn => turn.Of<BoxStages>().BeginRun(turn, 1, boxes));
        me.Play(180);
        me.Ask<WonBoxesReply>(Op.ResultBoxStageFight, new { pass = 1, cnt = boxes.Length, stageId = 1 });
    }

    /// <summary>
    /// Ends a run on stage 1 that has no boxes, so that only the victory and the kills change. It
    /// reports through the general result operation with an event, not through the one that hands
    /// out boxes.
    /// </summary>
    private void Play(int isPass, int kills)
    {
        me.Edit(turn => turn.Of<BoxStages>().BeginRun(turn, 1, []));
        me.Play(180);
        me.Ask(Op.Result, new[] { new { @event = BoxRunInfo.Event, info = new BoxRunInfo { stageId = 1, isPass = isPass, fightSecond = 90, killCount = kills } } });
    }
}
