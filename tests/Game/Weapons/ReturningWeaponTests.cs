/*
 * Flies boomerangs, crowns and balls over the field of Proving and checks whom they hit, how far
 * they get and whether they stay. A test picks options, lets time pass with Live, and then reads
 * the damage on dummies or the shots found by their template name. The short times are tied to
 * flight speeds, so a change of speed can move a hit out of its window. Kick launches a ball by
 * hand, with no weapon that would shoot more.
 */
using System.Numerics;

namespace Tovik.Tests.Game.Weapons;

/// <summary>Boomerangs, crowns and balls: they come back, or bounce.</summary>
public sealed class ReturningWeaponTests
{
    private const int CatchRune = 11009;
    private const int TwinCrownRune = 11002;

    [Fact]
    public void A_boomerang_hurts_on_its_way_out_and_on_its_way_back()
    {
        using var field = new Proving();
        var enemy = Proving.Dummy(0, 8);
        Proving.Pick(Enums.TovikOptionsType.Boomerang);
        field.Live(0.4f);
        Assert.Equal(1, Proving.Hits(enemy, Enums.WeaponType.Boomerang));
        // After 1.5 seconds in all the boomerang has passed the enemy again, which makes the
        // second hit.
        field.Live(1.1f);
        Assert.Equal(2, Proving.Hits(enemy, Enums.WeaponType.Boomerang));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Only_with_its_rune_the_hero_catches_a_boomerang_and_throws_it_again(bool hasRune)
    {
        using var field = new Proving(hasRune ? [CatchRune] : []);
        var thrownAgain = 0;
        Proving.Pick(Enums.TovikOptionsType.Boomerang);
        // When one returns, a shot within 0.1 of the hero is one that has just left his hand
        // again.
        Proving.Hero.OnBoomerangBulletReturn += () => thrownAgain += Proving.Field("BoomerangShot").Count(b => Proving.Far(b, Proving.Hero.Node) < 0.1f);
        field.Live(6);
        Assert.Equal(hasRune, thrownAgain > 1);
    }

    [Theory]
    [InlineData(0, 14)]
    [InlineData(5, 21)]
    public void A_faster_boomerang_gets_farther(int feathers, float far)
    {
        using var field = new Proving();
        // The feathers come first, so that the boomerang starts with their speed: 14 becomes 21,
        // half as far again.
        Proving.Pick(Enums.TovikOptionsType.AddBulletSpeed, feathers);
        Proving.Pick(Enums.TovikOptionsType.Boomerang);
        field.Live(0.38f);
        Assert.Equal(far, Proving.Far(Proving.Field("BoomerangShot").Single(), Proving.Hero.Node), 0.2f);
    }

    [Fact]
    public void Hunting_crowns_come_once_stay_and_wait_beside_the_hero()
    {
        using var field = new Proving(TwinCrownRune);
        Proving.Pick(Enums.TovikOptionsType.BoringCrown, 5);
        // It evolves in the middle of a volley.
        field.Live(0.1f);
        Proving.Pick(Enums.TovikOptionsType.BoringCrown);
        var info = WeaponSkillManager.Instance.GetCurWeaponInfo(Enums.WeaponType.BoringCrown, 5);
        field.Live(20);
        var crowns = Proving.Field("CrownHunter");
        // Twenty seconds would leave time for further volleys, yet the count stays at num doubled
        // by the rune: 2 * 2, one for each place below.
        Assert.Equal(info.num * 2, crowns.Count);
        // Each in its own place: from the same one they would fly as one.
        Assert.Equal([(-10, -10), (-10, 0), (10, -10), (10, 0)], crowns.Select(c => (MathF.Round(c.Position.X), MathF.Round(c.Position.Z))).Order());

        var enemy = Proving.Dummy(0, 30);
        field.Live(2);
        Assert.True(Proving.Loss(enemy) >= info.attactPower * 2);
        // The very same nodes must still be there: hitting doesn't use a crown up or have it
        // replaced.
        Assert.Equal(crowns, Proving.Field("CrownHunter"));
    }

    [Fact]
    public void Crowns_and_balls_stay_on_the_screen()
    {
        using var field = new Proving();
        Proving.Pick(Enums.TovikOptionsType.BoringCrown, 5);
        Proving.Pick(Enums.TovikOptionsType.FootBall, 5);
        var camera = World.Current.Drawn.Camera!;
        var seen = 0;
        // The check runs inside the condition of Live; returning false keeps it going for the
        // whole 8 seconds.
        field.Live(8, () =>
        {
            foreach (var shot in Proving.Field("CrownShot").Concat(Proving.Field("FootBallShot")))
            {
                var at = camera.ToViewport(shot.Position);
                Assert.InRange(at.X, -0.1f, 1.1f);
                Assert.InRange(at.Y, -0.1f, 1.1f);
                seen++;
            }
            return false;
        });
        // Without this the test would pass even if no shot had ever been on the field.
        Assert.True(seen > 1000);
    }

    [Fact]
    public void A_ball_bounces_off_walls_for_nothing_and_off_so_many_enemies()
    {
        using var field = new Proving();
        var wall = World.Current.Scene.Add(new Node("Wall") { Layer = Layer.Wall, Position = new(0, 0, 20) });
        wall.Add(new Box { size = new(20, 10, 2) });
        var enemy = Proving.Dummy(0, -16);
        // The ball starts towards the wall, whose near face is at Z 19. It comes back unspent, and
        // with no bounce off enemies allowed it ends at the first one it hits.
        var ball = Kick(hits: 0);
        field.Live(0.4f);
        Assert.Equal(0, Proving.Loss(enemy));
        Assert.True(ball.Forward.Z < -0.9f);
        field.Live(0.6f);
        Assert.Equal(1, Proving.Hits(enemy, Enums.WeaponType.FootBall));
        Assert.Empty(Proving.Field("FootBallShot"));

        // Between the two it goes to and fro.
        ball = Kick(hits: 2);
        field.Live(4);
        // Damage adds up over both balls: one hit from the first, then three from this one, two
        // that bounce and one that ends it.
        Assert.Equal(4, Proving.Hits(enemy, Enums.WeaponType.FootBall));
        Assert.Empty(Proving.Field("FootBallShot"));
    }

    private static Node Kick(int hits)
    {
        // A ball from the pool may have flown before, so its place and direction are set anew.
        var ball = PoolManager.Instance.GetObject(Library.Template("FootBallShot"));
        (ball.Position, ball.Rotation) = (Vector3.Zero, Quaternion.Identity);
        var info = WeaponSkillManager.Instance.GetCurWeaponInfo(Enums.WeaponType.FootBall, 1);
        // With penetrate at 0 only the hits passed in decide how many enemies it bounces off.
        info.penetrate = 0;
        ball.Get<FootBall>()!.InitData(info, hits);
        return ball;
    }
}
