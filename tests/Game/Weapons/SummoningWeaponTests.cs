/*
 * Tries the book, black holes and tentacles on dummies placed inside and outside their reach. Each
 * test picks the weapon, lets time pass and compares damage or positions. Some move an enemy by
 * hand between two readings, so that the later damage can have only one cause.
 */
namespace Tovik.Tests.Game.Weapons;

/// <summary>The book, black holes and tentacles.</summary>
public sealed class SummoningWeaponTests
{
    private const int HarderHoleRune = 11004;

    [Theory]
    [InlineData(false, 1, 0)]
    [InlineData(true, 1, 1)]
    public void The_book_sweeps_a_sector_before_the_hero_or_half_a_circle(bool isHalf, int ahead, int aside)
    {
        using var field = new Proving();
        Proving.Hero.m_WeaponStruct.isBibleRed = isHalf;
        // Ahead, aside, behind and too far. The second stands about 77 degrees off the hero's
        // front, which half a circle covers and the narrower sector doesn't.
        Enemy[] enemies = [Proving.Dummy(0, 9), Proving.Dummy(9, 2), Proving.Dummy(0, -9), Proving.Dummy(0, 25)];
        Proving.Pick(Enums.TovikOptionsType.Bible);
        field.Live(0.5f);
        Assert.Equal([ahead, aside, 0, 0], enemies.Select(enemy => Proving.Hits(enemy, Enums.WeaponType.Bible)));
    }

    [Fact]
    public void Whom_the_last_form_of_the_book_hits_bleeds_on()
    {
        using var field = new Proving();
        var enemy = Proving.Dummy(0, 9);
        Proving.Pick(Enums.TovikOptionsType.Bible, 6);
        field.Live(0.1f);
        // Moved out of the book's reach, so that what it loses from now on comes from bleeding.
        enemy.Node.Position = new(0, 0, 60);
        var before = Proving.Loss(enemy);
        field.Live(1.2f);
        Assert.True(enemy.IsBeeding());
        Assert.True(Proving.Loss(enemy) > before);
    }

    [Fact]
    public void A_black_hole_draws_enemies_in_hurts_more_in_its_middle_and_lets_go()
    {
        using var field = new Proving(HarderHoleRune);
        // A Zombie, because the usual dummy can't be drawn in.
        var enemy = Proving.Dummy(0, 18, "Zombie");
        Proving.Pick(Enums.TovikOptionsType.BlackHole);
        field.Live(0.2f);
        var hole = Proving.Field("BlackHole").Single();
        enemy.Node.Position = hole.Position + new System.Numerics.Vector3(4, 0, 0);
        field.Live(1);
        Assert.InRange(Proving.Far(hole, enemy.Node), 0, 2);
        // Only the loss of the next 0.31 seconds counts, 36 in all; what the way in has cost stays
        // out of it.
        var before = Proving.Loss(enemy);
        field.Live(0.31f);
        Assert.Equal(18 * 2, Proving.Loss(enemy) - before);
        // It has come to rest there.
        for (var frame = 0; frame < 5; frame++)
        {
            var place = enemy.Node.Position - hole.Position;
            field.Live(0.02f);
            // Measured against the hole and not the field, so that the enemy may move along with
            // it but not tremble.
            Assert.Equal(0, System.Numerics.Vector3.Distance(place, enemy.Node.Position - hole.Position), 0.03f);
        }

        field.Live(2.3f);
        Assert.Empty(Proving.Field("BlackHole"));
        // With the hole gone a further second must cost nothing.
        before = Proving.Loss(enemy);
        field.Live(1);
        Assert.Equal(before, Proving.Loss(enemy));
    }

    [Fact]
    public void Tentacles_rise_in_every_quarter_and_shoot_at_who_is_near()
    {
        using var field = new Proving();
        var enemy = Proving.Dummy(0, 20);
        Proving.Pick(Enums.TovikOptionsType.Tentacle, 5);
        field.Live(0.5f);
        // The signs of X and Z tell the quarter, so two tentacles in the same one count once.
        var quarters = Proving.Field("Tentacle").ConvertAll(t => (t.Position.X > 0, t.Position.Z > 0));
        Assert.Equal(3, quarters.Distinct().Count());
        field.Live(3);
        Assert.True(Proving.Loss(enemy) >= 90 * 2);
        // Whoever has left is free for the next one.
        field.Live(30);
        // Counts the parked ones too, which Field would leave out. After 30 seconds more than six
        // would mean that new ones are made instead of old ones reused.
        Assert.InRange(World.Current.Scene.Roots.Count(n => n.Name == "Tentacle"), 3, 6);
    }
}
