/*
 * Checks the pet page of the menu and its dialogs against a sample server that keeps its own
 * record. Open starts the menu on that page with an account changed by the has argument, and Place
 * finds a cell of the bag. The tests tap and press as a player would, often while a FlakyLine
 * holds, blocks or loses answers, and then compare what the client knows (Known) with what the
 * server holds (Server). Taps that must overlap with a waiting request stand between
 * WaitsForAnswers = false and true.
 */
using Tovik.Samples;
using Tovik.Server;
using Tovik.Tests.Game.Online;
using Tovik.Tests.Server;
using OwnedPets = Tovik.Server.Pets;
using Turn = Tovik.Server.Turn;

namespace Tovik.Tests.Game.Pets;

public sealed class PetPageTests
{
    private const int BlueBear = 20503, PurpleBear = 20504, OrangeFox = 20107, CellPrice = 30;
    private const int Unlocked = GameParam.UnLockChapter_Pet + 1;

    private static PetDataMgr Known => PetDataMgr.Instance;

    private static UIMgr UI => UIMgr.Instance;

    /// <summary>
    /// Reads the server's own record of the sample account, so a wrong copy in the client cannot
    /// hide itself.
    /// </summary>
    private static T Server<T>(Func<OwnedPets, T> look) => SampleAccount.Look(turn => look(turn.Of<OwnedPets>()));

    [Fact]
    public void A_newcomer_is_led_to_his_fox_and_to_the_tree_and_finds_it_fighting_after_a_restart()
    {
        using var server = TestServer.InMemory(tables: ConfigAssetsMgr.BuiltIn);
        using (var game = GameWorld.Open(Unlocked, turn => turn.Of<Tovik.Server.Guide>().progress = NoviceGuideDataMgr.ProgressAt(GameParam.UnLockChapter_Pet), server: server))
        {
            var guide = NoviceGuideDataMgr.Instance;
            var followed = new List<int>();
            // Each round taps where the guide's finger points and notes the step. A tap that does
            // not lead on would note its step twice and break the comparison below. Without a
            // finger it closes what is in the way.
            game.Until(() => Known.UseWaterNum > 0 && guide.CurGuideStep == Enums.GuideStepEnum.Empty && followed.Contains(888093), 60, () =>
            {
                game.Live(0.5f);
                if (guide.FingerTrans != null)
                {
                    followed.Add((int)guide.CurGuideStep);
                    game.Tap(UI.Node.Find<GuideFinger>()!.hand.Area!.Place);
                }
                else if (game.Sees("colseBtnGo"))
                    game.Tap("colseBtnGo");
                else if (game.Sees("close") && guide.CurGuideStep == Enums.GuideStepEnum.Empty)
                    game.Tap("close");
            });
            Assert.Equal([888081, 888082, 888083, 888084, 888091, 888092, 888093], followed);
            Assert.Equal((1, 2), (Known.curFightId, Known.GetFightingPet()!.lv));
        }
        // A second game on the same server stands for the restart: what it knows can come just
        // from the server's record.
        using (GameWorld.Menu(Unlocked, server: server))
            Assert.Equal((1, 2), (Known.curFightId, Known.GetFightingPet()!.lv));
    }

    /// <summary>
    /// The place is counted as taken when the grant is made, but the pet itself is known when the
    /// server has answered. Otherwise a further grant in between could count the same place as
    /// free.
    /// </summary>
    [Fact]
    public void A_pet_takes_its_place_before_the_list_shows_it()
    {
        using var game = Open();
        var (free, line) = (Known.ResidueCellNum(), new FlakyLine());
        line.HoldAll(game);
        // The server gets the pet directly, because the client's grant alone does not put one into
        // the server's record.
        game.Server.Edit(SampleAccount.Name, turn => turn.Ledger.Grant(BlueBear, 1));
        ProbabilityDropMgr.Instance.Grant([new(BlueBear, 1)], "Test");
        Assert.Equal((free - 1, 1), (Known.ResidueCellNum(), Known.petDic.Count));
        line.Release();
        Assert.Equal((free - 1, 2), (Known.ResidueCellNum(), Known.petDic.Count));
    }

    /// <summary>
    /// The answer belongs to pet 2, whose window has been closed meanwhile. It must not close the
    /// window that is now open for pet 3.
    /// </summary>
    [Fact]
    public void A_late_answer_leaves_the_pet_open_that_he_looks_at_by_then()
    {
        using var game = Open(turn => turn.Ledger.Grant(BlueBear, 2));
        Place(2).Btn_OnSelecClick();
        game.Live(0.8f);
        var line = new FlakyLine();
        line.HoldAll(game);
        game.Tap("fight");
        UI.HideDlg(UIDlgId.PetLevelUp);
        game.Live(0.4f);
        Place(3).Btn_OnSelecClick();
        game.Live(0.2f);

        line.Release();
        game.Live(0.7f);
        Assert.True(UI.IsShowByDlg(UIDlgId.PetLevelUp));
    }

    [Fact]
    public void What_the_outer_skills_do_can_be_read_to_the_edge()
    {
        using var game = Open();
        Place(1).Btn_OnSelecClick();
        game.Live(0.7f);
        var card = UI.Node.Find<PetLevelUpDlg>()!.card;
        foreach (var slot in (int[])[0, 4])
        {
            game.Tap(card.skillList[slot].Node);
            game.Live(0.1f);
            // The canvas has its origin in the middle, so its edges lie at plus and minus half its
            // width. On a canvas 1000 wide, a bubble 300 wide may begin between -500 and 200.
            var (bubble, edge) = (card.desHintGo.loadRect.Area!, game.World.Display.Canvas.X / 2);
            Assert.InRange(bubble.Place.X + bubble.Low.X, -edge, edge - bubble.Extent.X);
        }
    }

    [Fact]
    public void Only_the_next_place_is_for_sale_and_a_double_tap_buys_one()
    {
        // This fills the diamonds up to a multiple of the price: 50 held become 60, and 60 become
        // 90. At least one place can thus be paid for.
        using var game = Open(turn => turn.Ledger.Grant(Ledger.Diamond, CellPrice - turn.Ledger.Held(Ledger.Diamond) % CellPrice));
        var diamonds = CurrencyMgr.Instance.GetCurrencyByType(Enums.CurrencyType.Diamond);
        // Thirty places are open, so 31 is the next one and a tap on 32 must not offer anything.
        Place(32).Btn_OnSelecClick();
        Assert.False(UI.IsShowByTip(UITipId.UnlockedPetCell));
        Place(31).Btn_OnSelecClick();
        game.Live(0.7f);
        game.WaitsForAnswers = false;
        // Both taps come before an answer, when the client still shows 30 places. One place and
        // one price, on the client and on the server, prove that the second tap did nothing.
        game.Tap("openPlace");
        game.Tap("openPlace");
        game.WaitsForAnswers = true;
        game.Live(1);
        Assert.Equal((31, 31, diamonds - CellPrice), (Known.petCellNum, Server(pets => pets.cells), CurrencyMgr.Instance.GetCurrencyByType(Enums.CurrencyType.Diamond)));
        Assert.True(Place(32).buyGo.On);
    }

    [Fact]
    public void Refining_keeps_two_of_four_skills_and_lets_him_return_to_the_old_ones()
    {
        using var game = Open(turn => turn.Ledger.Grant([new Item(OrangeFox, 1), new Item(Ledger.Gold, 5000), new Item(Ledger.Diamond, 500)]));
        var (old, line) = (Known.petDic[2].skillList, new FlakyLine());
        UI.ShowDlg(UIDlgId.Refining, 2);
        game.Live(0.7f);
        var dialog = UI.Node.Find<RefiningDlg>()!;
        // At most three skills can be locked, so the tap on the fourth changes nothing. Releasing
        // the second leaves the first and the third locked, which costs 50 diamonds, and these two
        // must come back unchanged.
        foreach (var slot in (int[])[0, 1, 2, 3])
            game.Tap(dialog.beforeList[slot].Node);
        Assert.Equal("3/3", dialog.lockedText.ToString());
        game.Tap(dialog.beforeList[1].Node);
        Assert.Equal("50", dialog.diamondText.ToString());
        game.WaitsForAnswers = false;
        game.Tap("refineNow");
        game.Tap("refineNow");
        game.WaitsForAnswers = true;
        game.Live(0.5f);
        // While the new skills are being drawn neither button may be there, or he could choose or
        // pay again too early.
        Assert.False(game.Sees("keepOld") || game.Sees("refineNow"));
        game.Until(() => game.Sees("keepOld"));
        Assert.Single(line.Heard(Op.PetSkillRefining));
        var drawn = Server(pets => pets.owned[1].skills);
        Assert.Equal((old[0], old[2]), (drawn[0], drawn[2]));

        // The server never hears of it: he can still choose.
        line.Blocks = Op.PetRefliningResetting;
        game.Press("keepOld");
        game.Expect(FlakyLine.Down);
        Assert.True(game.Sees("keepNew"));
        // As the request failed, the client must keep the new skills, which the server still
        // holds, and leave the choice open for another try.
        Assert.Equal(drawn, Known.petDic[2].skillList);
        line.Blocks = null;
        game.Press("keepOld");
        Assert.True(game.Sees("refineNow"));
        Assert.Equal(old, Known.petDic[2].skillList);
        Assert.Equal(old, Server(pets => pets.owned[1].skills));
    }

    /// <summary>
    /// The choice may be seen at most 0.02 s before the last picture is right. At 30 frames a
    /// second one frame is 0.033 s, so no frame may pass; at 60 one may (0.017 s), at 144 two
    /// (0.014 s).
    /// </summary>
    [Theory]
    [InlineData(30)]
    [InlineData(60)]
    [InlineData(144)]
    public void The_choice_comes_when_the_skills_stand_still(int rate)
    {
        using var game = Open(turn => turn.Ledger.Grant([new Item(OrangeFox, 1), new Item(Ledger.Gold, 5000)]));
        UI.ShowDlg(UIDlgId.Refining, 2);
        game.Live(0.7f);
        var dialog = UI.Node.Find<RefiningDlg>()!;
        game.Tap("refineNow");
        game.Until(() => !game.Sees("refineNow"));
        for (var time = 0f; !game.Sees("keepNew"); time += 1f / rate)
        {
            Assert.True(time < 5);
            game.Live(1f / rate);
        }
        // The pictures of the skills really drawn, in the order of the slots; the turning pictures
        // in the dialog have to end on these.
        var names = Known.petDic[2].skillList.Select(id => ConfigAssetsMgr.Instance._petSkillIconConfig.GetSprite(ConfigAssetsMgr.Instance._petSkillConfig.GetInfo(id)!.iconName)).ToList();
        var late = 0f;
        while (!names.Index().All(skill => dialog.afterList[skill.Index].iconImage.picture == skill.Item))
        {
            game.Live(1f / rate);
            late += 1f / rate;
        }
        Assert.True(late < 0.02f, $"The skills go on for {late:0.000} s under the choice at {rate} frames a second");
    }

    /// <summary>Either the server has drawn new skills and was paid, or it has never heard of it.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Who_has_paid_for_new_skills_may_return_to_the_old_ones_also_after_a_lost_answer(bool isHeard)
    {
        using var game = Open(turn => turn.Ledger.Grant([new Item(OrangeFox, 1), new Item(Ledger.Gold, 5000)]));
        var (old, gold) = (Known.petDic[2].skillList, ProbabilityDropMgr.Held(Ledger.Gold));
        UI.ShowDlg(UIDlgId.Refining, 2);
        // With losesAnswerOnly the server has acted and taken the gold, so the choice must appear
        // although no answer came. Without it nothing was drawn or paid, and the button to refine
        // is there again. Both ways must end with the old skills on the server.
        Outage.Refuses(game, "refineNow", losesAnswerOnly: isHeard);
        Assert.Equal((isHeard, !isHeard, isHeard), (game.Sees("keepOld"), game.Sees("refineNow"), ProbabilityDropMgr.Held(Ledger.Gold) < gold));
        if (isHeard)
            game.Press("keepOld");
        Assert.True(game.Sees("refineNow"));
        Assert.Equal(old, Server(pets => pets.owned[1].skills));
    }

    /// <summary>
    /// The answer will be for pet 2. If another could be chosen meanwhile, it would arrive in a
    /// dialog that shows a different pet.
    /// </summary>
    [Fact]
    public void While_the_oracle_is_asked_no_other_pet_can_be_chosen()
    {
        using var game = Open(turn => turn.Ledger.Grant([new Item(OrangeFox, 1), new Item(Ledger.Gold, 5000)]));
        UI.ShowDlg(UIDlgId.Refining, 2);
        game.Live(0.7f);
        var line = new FlakyLine { Holds = Op.PetSkillRefining };
        game.WaitsForAnswers = false;
        game.Tap("refineNow");
        game.Tap("change");
        game.Live(0.5f);
        Assert.False(UI.IsShowByTip(UITipId.PetPackage));
        line.Release();
        game.WaitsForAnswers = true;
        game.Until(() => game.Sees("keepOld"));
    }

    /// <summary>
    /// The server has raised the pet and taken 10 shards, and just the answer is lost. The client
    /// must still come to level 2 and 40 shards instead of staying at the old state.
    /// </summary>
    [Fact]
    public void A_level_whose_answer_was_lost_is_seen_all_the_same()
    {
        using var game = Open();
        Place(1).Btn_OnSelecClick();
        game.Live(0.7f);
        _ = new FlakyLine { LosesNext = true };
        game.Press("levelUp");
        game.Expect(FlakyLine.Down);
        game.Live(0.5f);
        Assert.Equal((2, 40), (Known.petDic[1].lv, Known.petPieceNum));
    }

    /// <summary>
    /// Merging takes three equal pets, of which one may be locked: that one stays and becomes the
    /// better pet. With 2 and 3 locked nothing can be merged. Once 3 is free, 3 and 4 are used up,
    /// and 2 keeps its number and its lock as the purple bear.
    /// </summary>
    [Fact]
    public void Of_three_equal_pets_two_locked_ones_leave_nothing_to_merge()
    {
        using var game = Open(turn =>
        {
            turn.Ledger.Grant(BlueBear, 3);
            turn.Of<OwnedPets>().owned[1].isLocked = turn.Of<OwnedPets>().owned[2].isLocked = true;
        });
        Assert.False(Known.CheckEveryOneComposePet());
        game.Press("merge");
        Assert.True(UI.Node.Find<UIPetComposeNode>()!.fastComposeImage.grey);
        // The client's copy is changed in the answer's callback, so that client and server agree
        // before the merge.
        ServerSystem.PetLockedChange(3, 0).Ask(() => Known.LockedPet(3, false));
        game.Live(0.2f);
        Assert.True(Known.CheckEveryOneComposePet());
        game.Press("quickMerge");
        Assert.True(UI.IsShowByTip(UITipId.ComposeOver));
        Assert.Equal([(1, 20102, false), (2, PurpleBear, true)], Known.petDic.Values.Select(pet => (pet.id, pet.petId, pet.isLocked)));
    }

    /// <summary>
    /// The first pet is green as well but fights, so the choice by quality must pass it over. Pets
    /// 2 and 3 give 20 shards each, and 50 + 40 = 90.
    /// </summary>
    [Fact]
    public void All_green_pets_are_decomposed_but_for_the_one_that_fights()
    {
        using var game = Open(turn =>
        {
            turn.Ledger.Grant([new Item(20202, 2), new Item(BlueBear, 1)]);
            turn.Of<OwnedPets>().owned[0].fights = true;
        });
        game.Press("decompose");
        UI.Node.Find<PetDecomposeDlg>()!.qualityList[0].Btn_OnPetSelectClick();
        // The first try is refused; the pets must stay chosen, with the 40 shards still announced,
        // so that the second press needs no new choice.
        Outage.Refuses(game, "decomposeNow");
        Assert.Equal("40", UI.Node.Find<PetDecomposeDlg>()!.pieceText.ToString());
        game.Press("decomposeNow");
        game.Until(() => UI.IsShowByTip(UITipId.Award));
        Assert.Equal([1, 4], Known.petDic.Keys);
        Assert.Equal(90, Known.petPieceNum);
    }

    /// <summary>
    /// He closes the dialog 0.15 s after the tap, before the pets have vanished. The award must be
    /// shown all the same, and on reopening the cells must have their full size again, or pets that
    /// are still there would look shrunken.
    /// </summary>
    [Fact]
    public void Whoever_leaves_while_his_pets_puff_away_sees_their_shards_and_finds_the_others_whole()
    {
        using var game = Open(turn => turn.Ledger.Grant([new Item(20202, 3), new Item(BlueBear, 1)]));
        game.Press("decompose");
        var dialog = UI.Node.Find<PetDecomposeDlg>()!;
        dialog.qualityList[0].Btn_OnPetSelectClick();
        game.Notice();
        game.Tap("decomposeNow");
        game.Live(0.15f);
        dialog.Btn_OnCloseClick();
        game.Dismiss(UITipId.Award);

        game.Press("decompose");
        Assert.All(dialog.groupTrans.groupTrans.Children, cell => Assert.Equal(1, cell.Scale.X));
    }

    /// <summary>
    /// Fruit is laid out in parts of 20, and the sixth takes the rest: 90 is four full parts and
    /// 10, 105 is five full parts and 5. Each load reckons the parts anew from the total.
    /// </summary>
    [Fact]
    public void Fruit_hangs_in_six_parts_swells_and_is_gone_when_all_is_picked()
    {
        using var game = Open();
        Hang(1, 100);
        Assert.Equal([20, 20, 20, 20, 20, 0], PetDataMgr.TreeExpList);
        Hang(1, 90);
        Assert.Equal([20, 20, 20, 20, 10, 0], PetDataMgr.TreeExpList);
        Hang(1, 105);
        Assert.Equal([20, 20, 20, 20, 20, 5], PetDataMgr.TreeExpList);
        Known.GetTreeExp(1, 20);
        Assert.Equal([20, 0, 20, 20, 20, 5], PetDataMgr.TreeExpList);
        // The index -1 picks all parts: 85 is what is left, 20 + 20 + 20 + 20 + 5 after the second
        // part has gone.
        Known.GetTreeExp(-1, 85);
        Assert.Equal([0, 0, 0, 0, 0, 0], PetDataMgr.TreeExpList);

        static void Hang(int level, int fruit) => Known.LoadingTreeData(new(level, 0, fruit, new() { [0] = 3, [1] = 3, [2] = 4 }));
    }

    /// <summary>
    /// The picking is tapped while the answer to the watering is still held, so the client cannot
    /// rely on its own sum. In the end its number must be the one on the server.
    /// </summary>
    [Fact]
    public void Whoever_waters_and_picks_at_once_sees_what_really_hangs_there()
    {
        using var game = Open();
        UIMgr.Instance.ShowDlg(UIDlgId.Tree);
        game.Live(0.7f);
        var line = new FlakyLine { Holds = Op.PetTreeWater };
        game.WaitsForAnswers = false;
        game.Tap("waterFree");
        game.Tap("pickAll");
        game.Live(0.3f);
        line.Release();
        game.WaitsForAnswers = true;
        game.Live(0.5f);
        Assert.Equal(SampleAccount.Look(turn => turn.Of<PetTree>().fruit), Known.treeRecord.curNum);
    }

    /// <summary>
    /// While the lock is on its way the client does not yet show it, so a reset begun then could
    /// hit a pet that the server has already locked. After the answer he unlocks it first and is
    /// then asked about the reset.
    /// </summary>
    [Fact]
    public void While_a_pet_is_being_locked_it_can_not_be_reset()
    {
        using var game = Open();
        Place(1).Btn_OnSelecClick();
        game.Live(0.7f);
        game.Press("levelUp");
        var line = new FlakyLine { Holds = Op.PetLockedChange };
        game.WaitsForAnswers = false;
        game.Tap("lock");
        game.Tap("reset");
        game.Live(0.5f);
        Assert.False(UI.IsShowByTip(UITipId.PetDecomposeCheck));
        line.Release();
        game.WaitsForAnswers = true;
        game.Until(() => game.Sees("unlock"));
        game.Press("unlock");
        game.Press("reset");
        Assert.True(UI.IsShowByTip(UITipId.PetDecomposeCheck));
    }

    /// <summary>
    /// A level costs 10 shards, and 9 are one too few, so the button opens the tree instead. Its
    /// fruit adds 120, which makes 129 on both sides, and the next press pays: 129 - 10 = 119.
    /// </summary>
    [Fact]
    public void Who_lacks_shards_is_led_to_the_tree_and_picks_them_there()
    {
        using var game = Open(turn => turn.Of<OwnedPets>().shards = 9);
        Place(1).Btn_OnSelecClick();
        game.Live(0.7f);
        game.Press("levelUp");
        Assert.True(game.Sees("pickAll"));
        game.Press("pickAll");
        Assert.Equal((129, 129, 0), (Known.petPieceNum, Server(pets => pets.shards), Known.treeRecord.curNum));
        game.Press("close");
        game.Press("levelUp");
        Assert.Equal((2, 119), (Known.petDic[1].lv, Known.petPieceNum));
    }

    private static GameWorld Open(Action<Turn>? has = null) => GameWorld.Menu(Unlocked, UIMenuBar.MenuType.Pet, has);

    /// <summary>A place of the bag, scrolled into sight.</summary>
    private static UIPetPackageItem Place(int number)
    {
        var list = UIMenuBar.Instance!.PageOf(UIMenuBar.MenuType.Pet)!.Find<CellList>()!;
        // Places after 20 are out of sight at the top, so the list is scrolled for them. The tick
        // lets the cells follow before they are searched; Single throws if the place is not among
        // the active cells.
        list.scroll.Value = number > 20 ? 0.3f : 0;
        World.Current.Tick(GameWorld.Frame);
        return list.groupTrans.Children.Where(cell => cell.Active).Select(cell => cell.Get<UIPetPackageItem>()!).Single(cell => cell.Number == number);
    }
}
