/*
 * Plays the equipment page from the first chest to wearing, levelling, resetting, sorting and
 * collecting, and compares what the client shows with what the server holds. Most tests start from
 * Open, act through Press, Look or Tap, and end by comparing Known with OnServer or with a written
 * list. Press and Look let 0.7 seconds pass after the tap; a bare Tap is used where the moment
 * right after it matters or an answer is being held back. FlakyLine records and delays requests,
 * and Outage makes one fail.
 */
using Tovik.Runtime.Device;
using Tovik.Samples;
using Tovik.Server;
using Tovik.Tests.Game.Online;
using Tovik.Tests.Server;
using static Tovik.Tests.Game.GearPage;

namespace Tovik.Tests.Game;

public sealed class EquipmentPageTests
{
    [Fact]
    public void The_first_chest_calls_to_the_page_and_its_weapon_goes_into_the_next_run()
    {
        // The server is created outside both games, so the second one can learn of the piece only
        // from what the first one left there.
        using var server = TestServer.InMemory(tables: ConfigAssetsMgr.BuiltIn);
        EquipmentInfo weapon;
        using (var game = GameWorld.Menu(2, server: server))
        {
            Assert.False(Markers.Instance.IsLit(Marker.Equipment));
            game.Press("stageChest");
            game.Until(() => Markers.Instance.IsLit(Marker.Equipment));
            UIMgr.Instance.HideAllDlgAndTip();
            game.Press("EquipmentTab");
            weapon = Owned.Pieces.First().Row!;
            var power = PlayerDataMgr.Instance.GetPlayerPower();
            game.Press("quickWear");
            Assert.Equal(power + weapon.baseValue, PlayerDataMgr.Instance.GetPlayerPower());
            game.Press("merge");
            game.Press("quickMerge");
        }

        // The row in weapon was read before the merge, hence the + 1 for the piece. Its
        // tovikSkillId is expected unchanged in the run, so a merge must not switch the weapon's
        // skill.
        using var again = GameWorld.Menu(2, server: server);
        Assert.Equal([new(1, weapon.equipmentId + 1, 1, true)], Known);
        again.Through("start");
        again.Live(1);
        Assert.Equal([weapon.tovikSkillId], TovikOptionsMgr.Instance.GetTovikOptionStrList_Weapon().Select(option => option.type));
    }

    [Fact]
    public void Quick_wear_keeps_a_worn_piece_against_its_equal_and_reports_six_slots()
    {
        // Ids 1 and 2 are swords, 3 and 4 are 1060101, and 2 and 4 are raised to level 5. In the
        // saved text each piece reads as row, level, worn and id, so 1010101,5,0,2 is the unworn
        // second sword.
        using var game = Open((Sword, 2), (1060101, 2));
        SampleAccount.Change(turn => turn.Of<Equipment>().pieces.ForEach(piece => piece.level = piece.id is 2 or 4 ? 5 : 1));
        var line = new FlakyLine();
        game.Look(1);
        game.Press("putOn");
        Assert.Equal("1010101,1,1,1;1010101,5,0,2;1060101,1,0,3;1060101,5,0,4;", AppData.Instance.equipmentData);

        // Sword 1 stays on although its equal has level 5, while the empty sixth slot takes 4
        // rather than 3. The second press finds nothing to improve. The new piece 5 then replaces
        // the sword, and shortly after the tap the weapon slot is enlarged while the shoes slot is
        // not.
        game.Press("quickWear");
        game.Press("quickWear");
        SampleAccount.Give((1010202, 1));
        game.Tap("quickWear");
        game.Live(0.05f);
        Assert.True(UIRolePanel.Instance!.Node.Find("WeaponSlot")!.Find<UIEquipmentItem>()!.Node.Scale.X > 1);
        Assert.Equal(1, UIRolePanel.Instance.Node.Find("ShoesSlot")!.Find<UIEquipmentItem>()!.Node.Scale.X);
        game.Live(0.5f);

        // A report names the piece in each of the six slots, with 0 for an empty one. Three
        // reports for four actions show that the quick wear without a change sent nothing.
        Assert.Equal(["""{"wearList":[1,0,0,0,0,0]}""", """{"wearList":[1,0,0,0,0,4],"isFast":true}""", """{"wearList":[5,0,0,0,0,4],"isFast":true}"""], line.Heard(Op.Equipment_Wear));
        Assert.Equal(OnServer, Known);
    }

    [Fact]
    public void After_each_stage_chest_merging_and_quick_wear_leave_him_at_least_as_strong()
    {
        using var game = GameWorld.Menu(31, UIMenuBar.MenuType.Equipment);
        var page = UIRolePanel.Instance!.Node.Find<UIEquipmentPanel>()!;
        foreach (var chest in ConfigAssetsMgr.BuiltIn._stageRewardConfig.Rows.Where(chest => chest.chapterId <= 30))
        {
            SampleAccount.Change(turn => turn.Ledger.Grant(chest.passAward));
            // Whatever he wears is worth something to him by now.
            SampleAccount.Change(turn => turn.Of<Equipment>().pieces.FindAll(piece => piece.isWorn).ForEach(piece => piece.level = Math.Min(piece.level + 3, turn.Tables._equipmentConfig[piece.equipmentId].maxLevel)));
            // Read after the levels were raised and before the merge, so that the gain from
            // levelling cannot hide a loss caused by merging or quick wear.
            var (power, hp) = (PlayerDataMgr.Instance.GetPlayerPower(), PlayerDataMgr.Instance.GetPlayerHp());
            if (Owned.IsCheckFastCompose())
                SampleAccount.Change(turn => turn.Of<Equipment>().FastCompose(turn));
            page.Btn_OnFastWearUpClick();
            game.Live(0.1f);
            Assert.True(PlayerDataMgr.Instance.GetPlayerPower() >= power && PlayerDataMgr.Instance.GetPlayerHp() >= hp, $"stage {chest.chapterId}");
            Assert.False(Owned.IsCheckFastWear());
            Assert.Equal(OnServer, Known);
        }
        // Guards the loop itself: without pieces above level 30 the comparisons would have said
        // little about well-raised gear.
        Assert.Contains(Known, piece => piece.lv > 30);
    }

    [Fact]
    public void Neither_a_slow_list_nor_a_slow_report_takes_a_piece_off_again()
    {
        // The list is asked for first, then 1 and 2 are put on in turn while the answers wait.
        // When they arrive they describe older states, and none of them may undo the last choice,
        // piece 2.
        using var game = Open((Sword, 2));
        var line = new FlakyLine();
        line.HoldAll(game);
        WindowNodeControl.Instance!.EquiipmentData();
        game.Press("quickWear");
        game.Look(2);
        game.Press("putOn");
        line.Release();

        Assert.Equal([false, true], Known.Select(piece => piece.isWear));
        Assert.Equal(OnServer, Known);
    }

    [Fact]
    public void A_piece_is_levelled_to_the_top_and_reset_at_no_loss()
    {
        // The gold is read after the grant, so the reset has to bring back exactly this amount
        // along with all 50 blueprints. In between, the cap of 10 must put out the mark on the
        // cell and turn a further tap into a hint.
        using var game = Open((Sword, 1), (Blueprint, 50), (Gold, 10_000));
        var gold = CurrencyMgr.Instance.GetTokensById(Gold);
        Assert.True(Cells()[0].upGo!.On);
        game.Look(1);
        Assert.False(game.Sees("reset"));
        game.Press("levelUp");
        Assert.Contains("Lv:2/10", game.Words);
        game.Press("levelUpMax");
        Assert.Contains("Lv:10/10", game.Words);
        Assert.Equal(SampleAccount.Look(turn => turn.Ledger.Held(Gold)), CurrencyMgr.Instance.GetTokensById(Gold));
        Assert.False(Cells()[0].upGo!.On);
        game.Tap("levelUp");
        Assert.Contains("Merge it to raise its level cap", game.Words);

        game.Press("reset");
        Assert.True(UIMgr.Instance.IsShowByTip(UITipId.Award) && !UIMgr.Instance.IsShowByDlg(UIDlgId.Equipment));
        Assert.Equal((1, 50, gold), (Known[0].lv, Owned.GetDrawingNumber(Enums.EquipmentType.Weapon), CurrencyMgr.Instance.GetTokensById(Gold)));
        Assert.Equal(OnServer, Known);
    }

    [Theory]
    [InlineData("levelUp", 4)]
    [InlineData("reset", 1)]
    public void A_late_answer_goes_to_the_piece_that_it_was_asked_for(string button, int level)
    {
        // The second tap falls while the first request is waiting and must not send another. By
        // the time the answer comes the dialog shows piece 2, so the answer has to be matched to
        // piece 1 and leave the shown Lv:3/10 alone.
        using var game = Open((Sword, 2), (Blueprint, 9), (Gold, 900));
        SampleAccount.Change(turn => turn.Of<Equipment>().pieces.ForEach(piece => piece.level = 3));
        var line = new FlakyLine();
        game.Look(1);
        line.HoldAll(game);
        game.Tap(button);
        game.Tap(button);
        UIMgr.Instance.Node.Find<EquipmentDlg>()!.Btn_OnCloseClick();
        game.Look(2);
        line.Release();

        Assert.Single(line.Heard(Op.Equipment_LevelUpOrDecompose));
        Assert.Equal([level, 3], Known.Select(piece => piece.lv));
        Assert.Contains("Lv:3/10", game.Words);
    }

    [Fact]
    public void What_raises_a_piece_by_one_level_and_by_all_waits_for_each_other()
    {
        // Both buttons share one wait: the tap on levelUpMax is dropped while levelUp is
        // unanswered, and works once the answer is in.
        using var game = Open((Sword, 1), (Blueprint, 9), (Gold, 900));
        var line = new FlakyLine();
        game.Look(1);
        line.HoldAll(game);
        game.Tap("levelUp");
        game.Tap("levelUpMax");
        line.Release();
        Assert.Single(line.Heard(Op.Equipment_LevelUpOrDecompose));
        game.Tap("levelUpMax");
        Assert.Equal(2, line.Heard(Op.Equipment_LevelUpOrDecompose).Count);
    }

    [Fact]
    public void Without_a_server_nothing_is_put_on_raised_or_merged()
    {
        // Piece 2 ends at level 2 because levelUp is pressed again after the outage, which shows
        // that a refusal leaves the button usable.
        using var game = Open((Sword, 3), (Blueprint, 9));
        Outage.Refuses(game, "quickWear");
        Assert.False(Known[0].isWear);
        game.Look(2);
        Outage.Refuses(game, "levelUp");
        Assert.Equal(1, Known[1].lv);
        game.Press("levelUp");
        UIMgr.Instance.HideAllDlgAndTip();
        game.Press("merge");
        Outage.Refuses(game, "quickMerge");

        Assert.Equal([new(1, Sword, 1, false), new(2, Sword, 2, false), new(3, Sword, 1, false)], Known);
        Assert.Equal(3, Cells().Count);
    }

    [Fact]
    public void Perks_are_lit_up_to_the_quality_of_the_piece()
    {
        // A 1010103 lights the first two of five lines. The lit line carries colour markup, the
        // unlit fifth is compared with the perk's text as PerkText gives it.
        using var game = Open((1010103, 1));
        game.Look(1);
        var lines = UIMgr.Instance.Node.Find<EquipmentDlg>()!.card.perks.uIEntryItems;
        Assert.Equal([true, true, false, false, false], lines.Select(line => line.circleImage.Node.On));
        Assert.Equal(("Attack <color=#8ce452>+5%</color>", PerkText.Of(6079)), (lines[0].destribeText.text, lines[4].destribeText.text));
    }

    [Fact]
    public void The_bag_is_sorted_three_ways_and_the_choice_outlives_a_restart()
    {
        var storage = new Storage();
        using var server = TestServer.InMemory(tables: ConfigAssetsMgr.BuiltIn);
        int[] Order() => [.. Cells().Select(cell => cell.m_OnlyId)];
        using (var game = Start())
        {
            // Ids 1, 2 and 3 are 1010101, 1060103 and 1030102, the last at level 9. The first
            // order follows the final digits 3, 2, 1, the second the kinds 101, 103, 106. The
            // third puts level 9 first, and 2 goes before 1 at equal level.
            SampleAccount.Give((Sword, 1), (1060103, 1), (1030102, 1));
            SampleAccount.Change(turn => turn.Of<Equipment>().pieces[2].level = 9);
            SampleMenu.Open(UIMenuBar.MenuType.Equipment);
            game.Live(0.5f);
            Assert.Equal([2, 3, 1], Order());
            game.Tap("sort");
            Assert.Equal([1, 3, 2], Order());
            game.Tap("sort");
            AppData.OnQuitSave();
        }
        // Storage is handed over as well as the server, because the chosen order is saved by
        // OnQuitSave on the device.
        using var again = Start();
        Assert.Equal([3, 2, 1], Order());
        Assert.Contains("Level", again.Words);

        GameWorld Start() => GameWorld.Menu(2, UIMenuBar.MenuType.Equipment, server: server, storage: storage);
    }

    [Fact]
    public void A_long_bag_shows_its_end_with_few_cells_and_follows_when_it_shrinks()
    {
        // At the end of the scroll the last ids must show without a gap: 20 cells would be 284 to
        // 303. After the merge the cells must match the server's whole list, although the scroll
        // position was set for a far longer one.
        using var game = Open((Sword, 303));
        UIRolePanel.Instance!.Node.Find<CellList>()!.scroll.Value = 1;
        game.Live(0.1f);
        Assert.InRange(Cells().Count, 15, 40);
        Assert.Equal(Enumerable.Range(304 - Cells().Count, Cells().Count), Cells().Select(cell => cell.m_OnlyId));

        game.Press("merge");
        game.Press("quickMerge");
        Assert.Equal(OnServer.Select(piece => piece.id).Order(), Cells().Select(cell => cell.m_OnlyId).Order());
    }

    [Fact]
    public void A_goal_that_is_met_calls_for_its_diamonds()
    {
        // These two pieces meet a goal. The diamonds are counted before the claim, which must add
        // 20 and put out both the button and the mark on the page.
        using var game = Open((1010102, 1), (1040103, 1));
        var (page, diamonds) = (UIRolePanel.Instance!.Node.Find<UIEquipmentPanel>()!, CurrencyMgr.Instance.GetTokensById(1));
        Assert.True(page.collectionRedPointGo.On);
        game.Press("collection");
        game.Press("claim");
        Assert.Equal(diamonds + 20, CurrencyMgr.Instance.GetTokensById(1));
        Assert.False(game.Sees("claim") || page.collectionRedPointGo.On);
    }

    [Fact]
    public void With_an_empty_bag_quick_wear_says_so()
    {
        using var game = GameWorld.Menu(2, UIMenuBar.MenuType.Equipment);
        game.Tap("quickWear");
        game.Live(0.1f);
        Assert.Contains("There is nothing to wear yet", game.Words);
    }

    [Fact]
    public void A_bought_piece_cannot_be_tapped_away_unseen()
    {
        // The first tap follows the opening at once and must leave the screen up; after Press has
        // let 0.7 seconds pass, the next tap closes it.
        using var game = Open();
        UIMgr.Instance.ShowTip(UITipId.GoldEquipmentShow, new PropItem { itemId = 1010704, number = 1 });
        game.Press("GoldEquipmentShowScreen");
        Assert.True(game.Sees("Purple") && !game.Sees("Orange"));
        game.Tap("GoldEquipmentShowScreen");
        Assert.False(UIMgr.Instance.IsShowByTip(UITipId.GoldEquipmentShow));
    }
}
