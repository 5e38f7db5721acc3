/*
 * Checks how tables choose a row when the key is a place, a coded id or a value out of range. Each
 * test builds its table from a few lines through Rows.Of, mostly out of order or interleaved, so
 * that sorting and grouping show in the result. Only the raffle test reads the built-in tables,
 * and the broken handicap test parses its own sheet to reach the warnings.
 */
namespace Tovik.Tests.Tables;

public class FinderTests
{
    /// <summary>
    /// The rest is appended raw behind the last cell, so it has to bring its own comma.
    /// </summary>
    private static string Stage(int id, int chapter, int unit, string challenge = "", string rest = "") =>
        $"{id},1,name,1,2,100,150,0,10,icon,Ground,0,0,\"{challenge}\",,,,icon,#ffffff,408,0,0,{chapter},{unit}{rest}";

    private static string Weapon(int type, int level, int must) => $"1,{type},{level},1,name,100,1,1,1,1,1,1,1,des,icon,0,{must},1,1,0";

    /// <summary>
    /// Chapter and unit are both held within what exists: unit 9 of chapter 1 gives its last stage,
    /// chapter 9 the last chapter, and 0, 0 the very first stage.
    /// </summary>
    [Fact]
    public void Stages_stand_in_the_order_of_their_chapter()
    {
        var stages = Rows.Of<StageConfig>(Stage(1, 1, 2), Stage(2, 1, 1), Stage(3, 2, 1));
        Assert.Equal([2, 1], stages.GetInfoList(1).Select(stage => stage.stageId));
        Assert.Equal(2, stages.GetInfo(0, 0)!.stageId);
        Assert.Equal(1, stages.GetInfo(1, 9)!.stageId);
        Assert.Equal(3, stages.GetInfo(9, 1)!.stageId);
        Assert.Equal(1.5f, stages.GetInfo(1)!.powerGrowp);
    }

    /// <summary>
    /// The three rows end without the cell, with an empty one and with 77; the first two both read
    /// as 0.
    /// </summary>
    [Fact]
    public void A_stage_may_end_without_its_box()
    {
        var stages = Rows.Of<StageConfig>(Stage(1, 1, 1), Stage(2, 1, 2, rest: ","), Stage(3, 1, 3, rest: ",77"));
        Assert.Equal([0, 0, 77], stages.lists.Select(stage => stage.boxStageDropId));
    }

    [Fact]
    public void A_broken_handicap_is_skipped_and_reported()
    {
        // The heading numbers its 24 columns, which is why the warning says 14. A slash parts the
        // entries: "3,50" is kept, while "4" lacks its second number and is dropped without losing
        // the row.
        var sheet = Sheet.Parse("StageConfig.csv", string.Join(',', Enumerable.Range(1, 24)) + "\n" + Stage(1, 1, 1, "3,50/4"));
        var stages = new StageConfig();
        stages.reset(sheet);
        Assert.Equal((3, 50), (stages[1].challengeInfoList.Single().param_x, stages[1].challengeInfoList.Single().param_y));
        Assert.Equal(["StageConfig.csv(2): 14 \"3,50/4\": 数据错误！！！"], sheet.Warnings);
    }

    [Fact]
    public void Weapons_are_found_by_their_place_among_the_levels()
    {
        // Rocket has the levels 1, 2 and 4, so place 3 is level 4 and also the last. Two of its
        // rows carry 101, yet it is listed once.
        var weapons = Rows.Of<WeaponSkillConfig>(Weapon(2, 4, 104), Weapon(1, 1, 101), Weapon(2, 1, 101), Weapon(2, 2, 101));
        Assert.Null(weapons.GetInfo(Enums.WeaponType.Rocket, 0));
        Assert.Null(weapons.GetInfo(Enums.WeaponType.Gun, 1));
        Assert.Equal(4, weapons.GetInfo(Enums.WeaponType.Rocket, 3)!.level);
        Assert.Equal(4, weapons.GetInfo(Enums.WeaponType.Rocket, 9)!.level);
        Assert.True(weapons.IsAtMaxLevel(Enums.WeaponType.Rocket, 3));
        Assert.Equal([Enums.WeaponType.Rocket, Enums.WeaponType.Boomerang], weapons.GetAttributeWeaponList(Enums.AttributeType.AddPower));
    }

    /// <summary>
    /// The digits are read as 1|01|10|01: after the leading 1 come two for the slot, two for the
    /// body and two for the rank. So 1060112 is slot 6, body 1, rank 12.
    /// </summary>
    [Theory]
    [InlineData("1011001", Enums.EquipmentType.Weapon, 10, 1)]
    [InlineData("1060112", Enums.EquipmentType.Shoes, 1, 12)]
    public void An_equipment_id_tells_slot_body_and_rank(string id, Enums.EquipmentType slot, int body, int rank)
    {
        var piece = Rows.Of<EquipmentConfig>($"1,{id},3,0,10,2,0,20,1,name,1,des,icon,0,4,0").lists[0];
        Assert.Equal((slot, body, rank), (piece.type, piece.bodyIndex, piece.qualityIndex));
    }

    [Fact]
    public void A_relic_is_found_by_the_place_of_its_level()
    {
        static string Relic(int index, int relic, int power) => $"{index},{relic},1,3,82101,1,10,0,{power},1.5,0,1,1,,,1";
        var relics = Rows.Of<RelicsConfig>(Relic(1, 81101, 10), Relic(2, 81102, 99), Relic(3, 81101, 20));
        // Relic 81101 has two rows with another relic's between them. Levels 0 and 1 both mean its
        // first row, 2 and 9 its last.
        Assert.Equal([10, 10, 20, 20], new[] { 0, 1, 2, 9 }.Select(level => relics.GetInfo(81101, level)!.bluePower));
        Assert.Null(relics.GetInfo(81103, 1));
        Assert.Equal([81101, 81102], relics.GetIndexList(Enums.RelicsType.Active));
    }

    [Theory]
    [InlineData(5, 50)]
    [InlineData(1, 10)]
    [InlineData(7, 50)]
    [InlineData(0, 50)]
    public void Earnings_fall_back_to_the_highest_stage(int stage, int gold)
    {
        // The highest stage stands first and the last row is stage 2, so neither the nearest stage
        // nor the last row can pass for the fallback: stage 0 earns 50, not 10.
        var earnings = Rows.Of<OfflineConfig>("1,a,5,1,1,1,50,1,1", "2,a,1,1,1,1,10,1,1", "3,a,2,1,1,1,20,1,1");
        Assert.Equal(gold, earnings.GetInfo(stage)!.goldEarn);
    }

    [Fact]
    public void A_prize_of_the_ticket_raffle_comes_as_often_as_there_are_of_it()
    {
        var raffle = ConfigAssetsMgr.BuiltIn._NewRaffleConfig;
        // The prize needs a number above 1, so that it can be tested both with one left and with
        // none left.
        var prize = raffle.GetInfoList(1).Find(cell => cell.number > 1)!;
        Assert.Contains(prize, raffle.Next(1, new Dictionary<int, int> { [prize.unitIndex] = prize.number - 1 }, int.MaxValue));
        Assert.DoesNotContain(prize, raffle.Next(1, new Dictionary<int, int> { [prize.unitIndex] = prize.number }, int.MaxValue));
    }

    [Fact]
    public void A_pet_attribute_is_drawn_within_its_bounds()
    {
        var attributes = Rows.Of<PetNormalAttConfig>("1,7,m,1,2/3,0/0,0/0,0/0,0/0,0/0", "2,8,m,1,5/5,0/0,0/0,0/0,0/0,0/0");
        // The middle of the bounds replaces chance: 2/3 gives 2.5 and 5/5 gives 5. White uses the
        // first of the six pairs.
        var drawn = attributes.RandomAttribute(10, Enums.PetQuality.White, (low, high) => (low + high) / 2);
        Assert.Equal([7, 8], drawn.Select(pair => pair.paramT1));
        Assert.Equal([2.5f, 5], drawn.Select(pair => pair.paramT2));
    }
}
