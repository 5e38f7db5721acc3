/*
 * Checks that enemies act as they look: held shooters, reach by size, a beam along its warning
 * strip, room in a crowd, and sparks that do not pile up. Each test spawns enemies in its own
 * arena, lets time pass and reads positions, bullets or HP.
 */
using System.Numerics;

namespace Tovik.Tests.Game.Battle.Foes;

/// <summary>Enemies do what the eye expects of them.</summary>
public sealed class FairPlayTests : IDisposable
{
    private readonly Arena arena = new();

    private static List<Node> Bullets => [.. EnemyBulletSpawner.Instance.Bullets];

    public void Dispose()
    {
        arena.Dispose();
        Assert.Empty(arena.Errors);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_held_shooter_neither_ends_his_burst_nor_begins_one(bool byIce)
    {
        var shooter = Arena.Spawn("CactusShooter", 0, 20);
        // Leaves time between the start of the attack and the first shot, so that he can be held
        // in between.
        shooter.fireInterval = 0.5f;
        arena.Live(3, () => shooter.m_State == Enemy.EnemyState.Attack);
        Assert.Equal(Enemy.EnemyState.Attack, shooter.m_State);
        if (byIce)
            shooter.IceBlock(3, null);
        else
            shooter.StartDizzy(0, 3, 1);
        // Held for 3 s, he may shoot no sooner, but must within 2 s after. If no bullet comes,
        // Live returns about 6 and the range fails.
        Assert.InRange(arena.Live(6, () => Bullets.Count > 0), 3, 5);
    }

    [Theory]
    [InlineData(1, true)]
    [InlineData(0.125f, false)]
    public void The_reach_shrinks_with_the_body(float size, bool hurts)
    {
        var health = Arena.HeroHp;
        // The hero is 4 units away in both cases: within reach at full size, out of it at an
        // eighth.
        Arena.Spawn("Boss_SlimeKing", 0, 4).SetNormalSize(size);
        arena.Live(0.1f);
        Assert.Equal(hurts, Arena.HeroHp < health);
    }

    [Fact]
    public void The_beam_strikes_where_its_strip_lies()
    {
        var boss = Arena.Spawn("Boss_Colossus", 0, 30).Get<BossBehavior>()!;
        foreach (var skill in boss.Node.Components.OfType<BossSkillComponent>())
            skill.weight = skill is LightWaveSkill ? 1 : 0;
        boss.InitData();
        boss.ChangeBehavior(Enums.BossBehaviorType.Skill);
        // Remembered before the hero steps 14 units aside. The beam has to follow the strip,
        // within half a degree, and not the hero's new place.
        var strip = boss.Get<LightWaveSkill>()!.lightWarningGo!.Node.Forward;
        Arena.Hero.Node.Position = new(14, 0, 0);
        arena.Live(2, () => Bullets.Count > 0);
        Assert.Equal(0, Turn.Angle(strip, Bullets.Single().Forward), 0.5f);
    }

    [Fact]
    public void A_crowd_around_the_hero_shows_each_face()
    {
        Arena.Hero.StartInvincible(100);
        // Rows of eight, 3 units apart: number 9 stands at X -9, Z 23.
        var crowd = Enumerable.Range(0, 60).Select(i => Arena.Spawn("Zombie", i % 8 * 3 - 12, 20 + i / 8 * 3)).ToList();
        arena.Live(10);
        var gaps = crowd.Select(one => crowd.Where(other => other != one).Min(other => Vector3.Distance(one.Node.Position, other.Node.Position)));
        // The mean distance to the nearest neighbour, measured in body sizes: bodies may overlap,
        // but by less than half.
        Assert.InRange(gaps.Average() / crowd[0].mode.size, 0.55f, 1);
    }

    [Fact]
    public void Who_sparkles_gets_no_second_shower()
    {
        var enemy = Arena.Spawn("StoneHead", 0, 40, 1000);
        // Counts the new showers only, as earlier ones may still be on the field.
        int ShowersAfter(int hits)
        {
            var before = Weapons.Proving.Field("HitSteel").Count;
            for (var i = 0; i < hits; i++)
                enemy.EnemyHit(1, Library.Template("HitSteel"), 0, 1);
            return Weapons.Proving.Field("HitSteel").Count - before;
        }
        // Five hits at once give one shower. After 0.2 s there is still no new one, after 0.4 s
        // there is, so the pause lies between the two.
        Assert.Equal(1, ShowersAfter(5));
        arena.Live(0.2f);
        Assert.Equal(0, ShowersAfter(1));
        arena.Live(0.2f);
        Assert.Equal(1, ShowersAfter(1));
    }
}
