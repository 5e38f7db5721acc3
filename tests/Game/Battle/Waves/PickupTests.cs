/*
 * Drops pickups onto a running battlefield by item id and checks what collecting them changes. The
 * tests start with Begin, which leaves a living crowd and a ground without pickups, and then work
 * through the shared singletons for drops, hero and waves. Time passes only when Live is called on
 * the field, so an effect that needs time must be given it. Pickups are looked up by template name
 * in the item config and collected through their PropTrigger, without walking the hero to them.
 */
using System.Numerics;

namespace Tovik.Tests.Game.Battle.Waves;

/// <summary>Each kind of pickup, taken from the ground.</summary>
public sealed class PickupTests : IDisposable
{
    private readonly Field field = new();

    private static EnemyDropSpawner Drops => EnemyDropSpawner.Instance;
    private static Player Hero => Player.Instance;

    public void Dispose()
    {
        Assert.Empty(field.Errors);
        field.Dispose();
    }

    [Theory]
    [InlineData("Bomb")]
    [InlineData("Magnet")]
    [InlineData("GoldSmall")]
    [InlineData("GoldBig")]
    [InlineData("Meat")]
    [InlineData("SprintBoots")]
    [InlineData("IceBlock")]
    [InlineData("Flames")]
    [InlineData("Meteorite")]
    public void A_pickup_gives_what_it_promises(string pickup)
    {
        Begin(0, 0);
        Hero.m_Struct.curHp /= 2;
        // Item 200 lands in ExpList, which gives the magnet something to pull in.
        Drops.SpawnerDrop_Item(200, new(0, 0, 25));
        // Whatever is measured must rise on success, so the magnet's measure is the negated gem
        // count: one gem left is -1, none is 0. Bomb, Flames and Meteorite fall to the last arm,
        // the summed loss of the enemies.
        Func<float> promised = pickup switch
        {
            "Magnet" => () => -Drops.ExpList.Count,
            "GoldSmall" or "GoldBig" => () => GameInsideData.Instance.GameGold,
            "Meat" => () => Hero.m_Struct.curHp,
            "SprintBoots" => Hero.m_Struct.GetMoveSpeed,
            "IceBlock" => () => Weapons.Proving.Field("IceShell").Count + Field.Waves.m_enemyList.Count(node => node.Find("IceShell") != null),
            _ => () => Field.Waves.m_enemyList.Select(node => node.Get<Enemy>()!).Sum(Weapons.Proving.Loss),
        };
        field.Live(1);
        var before = promised();

        Drops.SpawnerDrop_Item(ConfigAssetsMgr.Instance._itemConfig.Rows.First(item => item.templateName == pickup).itemId, Vector3.Zero);
        // Single also fails on a second pickup, so it relies on Begin having cleared the ground.
        Drops.propList.Single().Get<PropTrigger>()!.Collect();
        field.Live(3);

        Assert.Empty(Drops.propList);
        Assert.True(promised() > before);
    }

    [Fact]
    public void A_bomb_takes_the_enemies_shots_out_of_the_air()
    {
        Begin(0, 0);
        EnemyBulletSpawner.Instance.CreateBullet(Library.Template("SeedShot")).Position = new(0, 1.5f, 20);
        Drops.SpawnerDrop_Item(ConfigAssetsMgr.Instance._itemConfig.Rows.First(item => item.templateName == "Bomb").itemId, Vector3.Zero);
        Drops.propList.Single().Get<PropTrigger>()!.Collect();
        // The check comes before each step of 0.05, so the shot may vanish no earlier than the
        // step in which the bomb leaves propList.
        for (var time = 0f; Drops.propList.Count > 0 && time < 3; time += 0.05f)
        {
            Assert.NotEmpty(EnemyBulletSpawner.Instance.Bullets);
            field.Live(0.05f);
        }
        Assert.Empty(EnemyBulletSpawner.Instance.Bullets);
    }

    [Fact]
    public void What_falls_falls_inside_the_borders()
    {
        Begin(120, 160);
        // The three ids end up in three different lists. A width of 120 puts the border at 60, and
        // X must stay below 57, so 3 are kept free; for Z it is 80 and 77.
        foreach (var item in (int[])[200, 204, 2001])
            Drops.SpawnerDrop_Item(item, new(70, 0, -79));
        Assert.All([Drops.ExpList[^1], Drops.propList[^1], Drops.dropList[^1]], drop => Assert.True(drop.Position is { X: < 57, Z: > -77 }));
    }

    [Fact]
    public void The_gem_of_an_enemy_who_touched_the_hero_comes_by_itself()
    {
        Begin(0, 0);
        Drops.SpawnerDrop_Item(200, Field.Hero.Position + new Vector3(5.5f, 0, 0));
        // Nothing calls Collect here, so the gem has to reach the hero within these two seconds.
        field.Live(2);
        Assert.Empty(Drops.ExpList);
    }

    /// <summary>An unarmed hero in a crowd that does not die.</summary>
    private void Begin(int width, int depth)
    {
        Drops.startExpNum = 0;
        Field.Begin(Enums.StageType.Normal, width, depth, Field.Wave(0, (Field.Zombie, 150)), Field.Wave(600));
        field.Live(4);
        WeaponSys.Instance.InitData();
        SupplyBoxSpawner.Instance.Enabled = false;
        field.Live(1);
        // Clearing comes last, so that nothing dropped during the five seconds before is counted
        // by a test.
        Drops.Clear();
    }
}
