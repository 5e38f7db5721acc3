/*
 * Checks the blades that circle the hero, and storms that rest in a similar way. Between their
 * turns these nodes stay in the field and only shrink, so the tests judge by scale and by harm,
 * not by whether a node is there. Times are built from the weapon's duration and cd, so that each
 * check falls clearly within a turn or a rest.
 */
namespace Tovik.Tests.Game.Weapons;

/// <summary>The guards around the hero.</summary>
public sealed class GuardTests
{
    /// <summary>
    /// Asked anew at each use, so a value read after a pick includes what that pick changed.
    /// </summary>
    private static WeaponSkillInfo Info => WeaponSkillManager.Instance.GetCurWeaponInfo(Enums.WeaponType.SurroundGuard, 5);

    [Fact]
    public void They_come_and_go_and_hurt_only_while_they_are_seen()
    {
        using var field = new Proving();
        var enemy = Proving.Dummy(10, 0);
        Proving.Pick(Enums.TovikOptionsType.SurroundGuard, 2);
        Assert.Equal(3, Proving.Field("GuardBlade").Count);

        // Half a second later they have shrunk away; a big enemy stands right on their way.
        field.Live(Info.duration + 0.6f);
        var before = Proving.Loss(enemy);
        Assert.True(before > Info.attactPower);
        // Together with the 0.6 s above this ends 0.1 s before the blades come back, so the whole
        // span belongs to the rest.
        field.Live(Info.cd - 0.7f);
        Assert.Equal(before, Proving.Loss(enemy));
        field.Live(1.5f);
        Assert.True(Proving.Loss(enemy) > before);
    }

    [Fact]
    public void A_refresh_leaves_the_ring_alone_and_a_picked_attribute_brings_it_out()
    {
        using var field = new Proving();
        Proving.Pick(Enums.TovikOptionsType.SurroundGuard);
        var ring = Proving.Field("GuardBlade");
        field.Live(Info.duration + 1);
        var places = ring.ConvertAll(g => g.Position);
        WeaponSkillManager.Instance.RefreshCD();
        Assert.Equal(ring, Proving.Field("GuardBlade"));
        Assert.Equal(places, ring.ConvertAll(g => g.Position));
        // Still shrunk to nothing: the refresh must not bring them out early.
        Assert.All(ring, g => Assert.Equal(0, g.Scale.X));

        Proving.Pick(Enums.TovikOptionsType.AddDistance);
        // No time passes after the pick, so the blades must have their full size at once.
        Assert.All(ring, g => Assert.Equal(Info.size, g.Scale.X, 3));
    }

    [Fact]
    public void They_take_shots_out_of_the_air_but_not_blasts()
    {
        using var field = new Proving();
        Proving.Pick(Enums.TovikOptionsType.SurroundGuard);
        field.Live(0.6f);
        var bullets = EnemyBulletSpawner.Instance;
        var way = Proving.Field("GuardBlade")[0].Position;
        // Both are put right on a blade, so only their kind decides which one stays.
        foreach (var name in (string[])["BoneShot", "VenomPuddle"])
            bullets.CreateBullet(Library.Template(name)).Position = way;
        field.Live(0.1f);
        Assert.Equal("VenomPuddle", Assert.Single(bullets.Bullets).Name);
    }

    [Fact]
    public void A_level_up_shows_resting_storms_at_once()
    {
        using var field = new Proving();
        Proving.Pick(Enums.TovikOptionsType.Tornado, 2);
        // Long enough for the storms to be in their rest, which the next check makes sure of
        // before the level-up.
        field.Live(6.5f);
        Assert.All(Proving.Field("Storm"), storm => Assert.True(storm.Scale.X < 0.1f));
        Proving.Pick(Enums.TovikOptionsType.Tornado);
        field.Live(1);
        Assert.Equal(2, Proving.Field("Storm").Count(storm => storm.Scale.X > 0.9f));
    }
}
