/*
 * Plays sample lives through the game's stages and checks that chests, levels and prices keep the
 * player near the strength that each stage expects. Grown supplies players who have reached given
 * stages, while Life plays a new life with its own luck or tables. Some tests measure these
 * players directly; others restore parts of their accounts into a test server, or open the game
 * with them, to see what they have gathered.
 */
using Tovik.Samples;
using Tovik.Server;
using Tovik.Tests.Server;

namespace Tovik.Tests.Lives;

/// <summary>The economy as a whole: what chests, levels and prices make of a player who wins at the wanted pace.</summary>
public sealed class LifeTests
{
    [Fact]
    public void He_comes_to_each_stage_about_as_strong_as_it_expects_and_never_weaker_than_before()
    {
        var standings = Grown.All.Select(player => player.Measure()).ToList();

        // One standing for each of 30 stages; a shorter list would let the checks below pass on
        // less than the whole way.
        Assert.Equal(30, standings.Count);
        Assert.All(standings, standing => Assert.True(standing.IsAsExpected, $"{standing}"));
        // Pairs each standing with the next, so neither power nor health may drop from one stage
        // to the following one.
        Assert.All(standings.Zip(standings.Skip(1)), pair => Assert.True(pair.Second.Power >= pair.First.Power && pair.Second.Hp >= pair.First.Hp, $"{pair}"));
    }

    [Fact]
    public void Whatever_luck_he_has_the_game_stays_one()
    {
        // The lives may finish in any order. That does no harm, since the checks look at all of
        // them together or at their average.
        var lives = Enumerable.Range(1, 6).AsParallel().Select(luck => Life.Arrivals(luck: luck).Select(player => player.Measure()).ToList()).ToList();

        // Each of them may lie a little outside the band that their average keeps.
        Assert.All(lives.SelectMany(life => life), standing => Assert.InRange(standing.PowerShare, 0.7f, 1.5f));
        Assert.All(lives.SelectMany(life => life), standing => Assert.InRange(standing.HpShare, 0.7f, 1.5f));
        // Averages one stage over the six lives, so a single lucky or unlucky life may leave the
        // narrower band as long as the others balance it.
        Assert.All(Enumerable.Range(0, 30), stage => Assert.InRange(lives.Average(life => life[stage].PowerShare), Pace.Weakest, Pace.Strongest));
        Assert.All(Enumerable.Range(0, 30), stage => Assert.InRange(lives.Average(life => life[stage].HpShare), Pace.Weakest, Pace.Strongest));
    }

    /// <summary>
    /// A fifth more or less is allowed: 60 battles may be 48 to 72.
    /// </summary>
    [Theory]
    [InlineData(10, 20)]
    [InlineData(20, 60)]
    [InlineData(30, 120)]
    public void His_way_takes_about_so_many_battles(int stage, int battles) => Assert.InRange(Grown.At(stage).Battles, battles * 0.8, battles * 1.2);

    [Fact]
    public void He_opens_the_last_box_of_his_first_week()
    {
        using var server = TestServer.InMemory();
        server.Visit();
        // Puts the grown player's section into the account of a fresh visitor, where it can be
        // read through the server.
        server.Edit("visitor", turn => turn.Restore(Grown.At(30).Account, [typeof(SevenDays)]));

        Assert.Equal([1, 2, 3, 4, 5], server.Look("visitor", turn => turn.Of<SevenDays>().week!.boxes));
    }

    [Fact]
    public void He_wins_time_boxes_and_opens_them()
    {
        using var server = TestServer.InMemory();
        server.Visit();
        server.Edit("visitor", turn => turn.Restore(Grown.At(30).Account, [typeof(Counts), typeof(BoxStages)]));

        Assert.True(server.Look("visitor", turn => turn.Of<Counts>().Total(Enums.TaskOverAllType.OpenPetBox)) > 5);
        Assert.True(server.Look("visitor", turn => turn.Of<BoxStages>().highest) > 2);
    }

    [Theory]
    [InlineData(20, Enums.PetQuality.Purple, 35)]
    [InlineData(30, Enums.PetQuality.Orange, 60)]
    public void His_pet_keeps_up_with_him(int stage, Enums.PetQuality quality, int level)
    {
        using var server = TestServer.InMemory();
        server.Visit();
        server.Edit("visitor", turn => turn.Restore(Grown.At(stage).Account, [typeof(Pets)]));

        // Single also demands that exactly one pet fights.
        var pet = server.Look("visitor", turn => turn.Of<Pets>().owned.Single(pet => pet.fights));
        Assert.Equal(quality, server.Tables._petConfig[pet.petId].quality);
        // A tenth either way: level 35 allows 32 to 38, level 60 allows 54 to 66.
        Assert.InRange(pet.level, level * 0.9, level * 1.1);
    }

    [Fact]
    public void Without_the_magic_dust_of_his_levels_he_ends_weaker()
    {
        // Loads tables of its own, so that the cut awards below go only into the life that is
        // given them.
        var tables = new ConfigTables();
        tables.Load(Project.Content);
        // The awards stay in their place with an amount of 1, so every other reward of the levels
        // is unchanged.
        foreach (var award in tables._levelConfig.Rows.SelectMany(level => level.passAward).Where(award => award.itemId == (int)Enums.CurrencyType.MagicDust))
            award.number = 1;

        // At stage 22 he must have lost at least 2 % of his power. If the dust made no difference,
        // the two would be equal and the test would fail.
        Assert.InRange(Life.Arrivals(tables).First(player => player.Stage == 22).Measure().Power, 0, Grown.At(22).Measure().Power * 0.98);
    }

    [Fact]
    public void Defeats_make_the_monsters_kinder_and_first_passes_harder()
    {
        Assert.Equal(0.95f, Grown.At(2).Measure().Difficulty, 0.001f);
        using var life = new Life();
        // A chance of one third means three battles for one win, so he stands at stage 2 after 3
        // battles. The same stage is then easier for him, 0.75 against 0.95.
        life.Pass(Odds.Expected(ConfigAssetsMgr.BuiltIn._stageConfig[1], share: 1 / 3f));
        Assert.Equal((2, 3), (life.Now.Stage, life.Now.Battles));
        Assert.Equal(0.75f, life.Now.Measure().Difficulty, 0.001f);
    }

    [Fact]
    public void In_the_end_he_has_used_every_way_to_grow()
    {
        // The managers below are reached through static instances, which need this game to be open
        // for as long as they are read.
        using var game = GameWorld.Open(30, Grown.At(30).Equip);
        var profile = PlayerDataMgr.Instance;

        // Six worn pieces must be both levelled above 1 and of more than the lowest quality; a
        // bare piece in one slot fails this.
        Assert.Equal(6, EquipmentDataMgr.Instance.GetOnWearEquipmentList().Count(piece => piece.level > 1 && piece.Row!.qualityLevel > 0));
        Assert.Equal(RuneSlots.Count, RuneDataMgr.Instance.GetWearListData().Count(rune => rune.Row != null));
        Assert.True(profile.GetHeroNumber() >= 5 && profile.GetMaxHeroGradeLevel() > 1 && profile.GetMaxHeroLevel() > 20);
        Assert.NotEmpty(profile.GetMainTalentTypeList());
        // Relics are read from the account on the server, where a slot other than 0 marks one that
        // is in use.
        Assert.True(SampleAccount.Look(turn => turn.Of<Tovik.Server.Relics>().owned.Values.Count(relic => relic.slot != 0)) >= 3);
    }
}
