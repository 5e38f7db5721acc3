/*
 * Checks what falls on the field and what becomes of it: gems, props, loot and the crates that
 * hold them. Items are dropped by number at chosen places, and the tests then count the spawners'
 * lists, which lose an item once it is collected. Gems, props and loot are kept in separate lists,
 * so a test must look in the right one.
 */
using System.Numerics;

namespace Tovik.Tests.Game.Battle.Waves;

public sealed class DropTests : IDisposable
{
    private readonly Field field = new();

    private static EnemyDropSpawner Drops => EnemyDropSpawner.Instance;

    public void Dispose()
    {
        field.Dispose();
        Assert.Empty(field.Errors);
    }

    private static void Begin(Enums.StageType type = Enums.StageType.Normal, int width = 0, int depth = 0)
    {
        // Set before the run begins, so that it lays no gems of its own; the tests count gems
        // exactly.
        Drops.startExpNum = 0;
        Field.Begin(type, width, depth, Field.Wave(0), Field.Wave(600));
    }

    [Fact]
    public void A_gem_leaps_away_and_then_gives_its_experience()
    {
        Begin();
        Drops.SpawnerDrop_Item(200, new(2, 0, 0));
        var gem = Assert.Single(Drops.ExpList);
        field.Live(0.2f);
        Assert.True(gem.Position.X > 8);
        field.Live(1);
        Assert.Empty(Drops.ExpList);
        // The gem leaves the list before its experience arrives, hence the further wait.
        field.Live(0.5f);
        var stored = new GameInsideData.PlayerInsideData();
        Player.Instance.RecordInsideData(stored);
        Assert.Equal(10, stored.roleExp);
    }

    [Fact]
    public void A_magnet_brings_every_gem_and_only_those()
    {
        Begin();
        for (var i = 0; i < 6; i++)
            Drops.SpawnerDrop_Item(200, StageBounds.Direction(i * 60) * 40);
        Drops.SpawnerDrop_Item(212, new(0, 0, 30));
        Drops.SpawnerDrop_Item(205, new(0, 0, 30));
        field.Live(0.4f);
        // Gems go to their own list, so index 1 is the second prop dropped, item 205. Only that
        // one is brought to the hero; item 212 has to stay where it lies.
        Drops.propList[1].Position = Vector3.Zero;
        field.Live(2);
        Assert.Single(Drops.propList);
        Assert.Empty(Drops.ExpList);
    }

    /// <summary>
    /// Items 207 and 2001 are held back in the challenges tried here, while 212 still drops. The
    /// numbers 0 and 999 drop nothing and, as Dispose checks, record no error.
    /// </summary>
    [Theory]
    [InlineData(Enums.StageType.Normal, 207, 1)]
    [InlineData(Enums.StageType.Challenge_One, 207, 0)]
    [InlineData(Enums.StageType.Challenge_Two, 2001, 0)]
    [InlineData(Enums.StageType.Challenge_Three, 212, 1)]
    [InlineData(Enums.StageType.Normal, 0, 0)]
    [InlineData(Enums.StageType.Normal, 999, 0)]
    public void Challenges_give_no_gold_and_no_loot(Enums.StageType type, int item, int dropped)
    {
        Begin(type);
        Drops.SpawnerDrop_Item(item, new(0, 0, 30));
        Assert.Equal(dropped, Drops.propList.Count + Drops.dropList.Count);
    }

    [Fact]
    public void Loot_counts_before_it_reaches_the_hero()
    {
        Begin();
        Drops.SpawnerDrop_Item(2001, new(0, 0, 60));
        var loot = GameInsideData.Instance.GetResultPropList();
        Assert.NotEmpty(loot);
        field.Live(3);
        Assert.Empty(Drops.dropList);
        // Collecting the loot must not count it a second time.
        Assert.Equal(loot.Select(i => (i.itemId, i.number)), GameInsideData.Instance.GetResultPropList().Select(i => (i.itemId, i.number)));
    }

    [Fact]
    public void A_wave_lays_gems_within_the_arena_and_away_from_the_hero()
    {
        Begin(width: 120, depth: 100);
        field.Live(0.1f);
        Drops.RefreshExpParams([new() { itemId = 200, number = 30 }], [25, 60, 1]);
        field.Live(1.1f);
        Assert.Equal(30, Drops.ExpList.Count);
        Assert.All(Drops.ExpList, gem =>
        {
            // Gems keep 5 from the borders: 120 / 2 - 5 = 55 across and 100 / 2 - 5 = 45 in depth.
            Assert.InRange(MathF.Abs(gem.Position.X), 0, 55);
            Assert.InRange(MathF.Abs(gem.Position.Z), 0, 45);
            Assert.True(Vector3.Distance(gem.Position, Field.Hero.Position) > 24);
        });
    }

    [Fact]
    public void Crates_stand_on_a_grid_inside_the_borders_one_to_a_cell()
    {
        Begin(width: 70, depth: 130);
        // The upper number is exclusive, so each round lays exactly four crates.
        var crates = SupplyBoxSpawner.Instance;
        (crates.number_min, crates.number_max, crates.interval) = (4, 5, 1);
        // The nearest cell is (0, -30), so the rows run from -90 to 30, and -90 lies beyond the
        // border at 65. The columns at -30 and 30 take four crates each, the middle one only that
        // at z = 30. Eleven seconds would bring far more than these nine, so a full grid must take
        // no more.
        Field.Hero.Position = new(14, 0, -20);
        field.Live(1.1f);
        Assert.Equal(4, crates.GetAllBoxList().Count);
        field.Live(10);
        Assert.All(crates.GetAllBoxList(), c => Assert.True(c.Position.X % 30 == 0 && c.Position.Z % 30 == 0 && MathF.Abs(c.Position.X) <= 35 && MathF.Abs(c.Position.Z) <= 65));
        // Four of the five rows around the hero lie inside; of the middle column only the ends count.
        Assert.Equal(4 + 1 + 4, crates.GetAllBoxList().Count);
        Assert.Equal(4 + 1 + 4, crates.GetAllBoxList().Select(c => c.Position).Distinct().Count());
    }

    [Fact]
    public void A_crate_breaks_once_and_gives_what_its_stage_holds()
    {
        Begin();
        // Index 408 is the boxProbabilityId that Field.Begin gives the stage; with one item in the
        // list the outcome is certain.
        ConfigAssetsMgr.Instance._probabilityConfig = new() { lists = [new() { index = 408, content = new() { itemList = [new() { itemId = 212, weight = 100, number = 1 }] } }] };
        var crates = SupplyBoxSpawner.Instance;
        (crates.number_min, crates.number_max, crates.interval) = (1, 2, 1);
        field.Live(1.1f);
        var crate = crates.GetAllBoxList()[0].Get<SupplyBox>()!;
        Assert.Same(crate.Node, crates.GetMoreNearBox(Field.Hero.Position, 100, null));
        crate.Drop();
        crate.Drop();
        Assert.Single(Drops.propList);
        Assert.Empty(crates.GetAllBoxList());
        Assert.True(crate.IsHide);
    }
}
