/*
 * Sets each boss skill loose on a hero who stands at the origin and checks its warning, its damage
 * and how it ends. Meet spawns a boss and leaves weight on one skill only; Begin heals the hero,
 * puts both back in their places and starts that skill; then arena.Live lets time pass and the
 * test reads what changed. Begin may be called again on the same boss, as the trials do. xUnit
 * makes a new instance for each case, so no arena is shared, and Dispose also fails a test that
 * left errors behind.
 */
using System.Numerics;

namespace Tovik.Tests.Game.Battle.Foes;

/// <summary>Every skill of every boss, seen by a hero who stands still.</summary>
public sealed class BossSkillTests : IDisposable
{
    /// <summary>
    /// Lies 38 units along Z from the origin, where Begin puts the hero, so distance and direction
    /// are the same at each start.
    /// </summary>
    private static readonly Vector3 Start = new(0, 0, 38);

    private readonly Arena arena = new();

    /// <summary>The boss, and which of his skills it is.</summary>
    public static TheoryData<string, int, string> Attacks()
    {
        // xUnit gathers these rows before it creates an instance, so no arena exists yet and the
        // library has to be opened here.
        Library.Open(typeof(Player).Assembly);
        var attacks = new TheoryData<string, int, string>();
        foreach (var template in Library.Group("enemies").OrderBy(t => t.Name))
            foreach (var (index, skill) in template.Model.Components.OfType<BossSkillComponent>().Index())
                if (skill is not (CallEnemySkill or ShieldSkill or VortexSkill))
                    attacks.Add(template.Name, index, skill.GetType().Name);
        return attacks;
    }

    public void Dispose()
    {
        arena.Dispose();
        // A failed assertion in Dispose fails the test in xUnit. Errors is read after the arena is
        // disposed and must still be readable then.
        Assert.Empty(arena.Errors);
    }

    [Theory]
    [MemberData(nameof(Attacks))]
    public void An_attack_shows_itself_before_it_hurts(string boss, int index, string skill)
    {
        var body = Meet(boss, all => all[index]);
        // Proves that the index means the same skill on the spawned body as on the template.
        // Single also fails if more than one skill kept a weight.
        Assert.Equal(skill, body.Node.Components.OfType<BossSkillComponent>().Single(s => s.weight > 0).GetType().Name);
        // A skill may miss a standing hero, so a trial without damage is repeated. The first one
        // that hurts decides, and sixty misses fail the test.
        for (var trial = 0; trial < 60; trial++)
        {
            Begin(body);
            // NaN stands for "not yet". If the hero is hurt and nothing was ever shown, the
            // difference below is NaN, the comparison is false and the test fails.
            var (shown, hurt) = (float.NaN, float.NaN);
            for (var time = 0f; time < 9 && float.IsNaN(hurt); time += Arena.Frame)
            {
                // Read anew before each frame, so a loss is noticed in the very frame it happens.
                var hp = Arena.HeroHp;
                arena.Live(Arena.Frame);
                if (float.IsNaN(shown) && IsAnythingShown(body))
                    shown = time;
                if (Arena.HeroHp < hp)
                    hurt = time;
            }
            if (float.IsNaN(hurt))
                continue;
            // Shown at 1.0 s and hurting at 1.3 s passes; both in the same frame gives 0 and
            // fails.
            Assert.True(hurt - shown >= 0.25f, $"shown after {shown} s, hurts after {hurt} s");
            return;
        }
        Assert.Fail("never hurt anybody");
    }

    [Theory]
    [InlineData("Boss_FrostMammoth")]
    [InlineData("Boss_LavaDragon")]
    public void A_vortex_drags_the_hero_in_but_one_can_run_from_it(string name)
    {
        var body = Meet(name, all => all.Single(s => s is VortexSkill));
        Begin(body);
        arena.Live(3);
        // He began at Z 0 and the boss stands at 38: at least 5 units of drag, but not yet all the
        // way.
        Assert.InRange(Arena.Hero.Node.Position.Z, 5, 36);
        // A pull slower than the hero's base speed is what lets him gain ground when he runs.
        Assert.True(body.Get<VortexSkill>()!.suckSpeed < PlayerDataMgr.playerBaseSpeed);
        // The condition ends the wait early, so 5 s is only the limit for the boss to leave his
        // skill.
        arena.Live(5, () => body.m_BehaviorType != Enums.BossBehaviorType.Skill);
        // It has let him go, also where it would drag him.
        Arena.Hero.Node.Position = Vector3.Zero;
        arena.Live(1);
        Assert.Equal(Vector3.Zero, Arena.Hero.Node.Position);
    }

    /// <param name="isBrokenOff">As when the hero has fled out of sight; else the boss is gone and comes again.</param>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_vortex_that_ends_early_lets_the_hero_go(bool isBrokenOff)
    {
        var body = Meet("Boss_LavaDragon", all => all.Single(s => s is VortexSkill));
        Begin(body);
        arena.Live(3);
        // Two ways to end the pull halfway: the skill is cleared directly, or the boss's node is
        // switched off for 0.1 s and on again, after which the old pull must not go on.
        if (isBrokenOff)
            body.Get<VortexSkill>()!.Clear();
        else
        {
            body.Node.On = false;
            arena.Live(0.1f);
            body.Node.On = true;
        }
        // Taken after the vortex has ended, so the exact comparison below allows no drag at all in
        // the next second.
        var place = Arena.Hero.Node.Position;
        arena.Live(1);
        Assert.Equal(place, Arena.Hero.Node.Position);
    }

    [Fact]
    public void A_second_in_the_dragons_fire_costs_less_than_two_hits()
    {
        var body = Meet("Boss_LavaDragon", all => all.Single(s => s is PointStrikeSkill));
        Begin(body);
        var hp = Arena.HeroHp;
        // Stops at the first loss. Since hp was read before it, the first hit counts too: with an
        // attack power of 10, a loss of 20 after one more second passes and 21 fails.
        arena.Live(9, () => Arena.HeroHp < hp);
        arena.Live(1);
        Assert.InRange(hp - Arena.HeroHp, 1, 2 * body.Get<Enemy>()!.attackPower);
    }

    [Fact]
    public void A_wounded_boss_heals_behind_his_shield_until_it_is_broken()
    {
        var body = Meet("Boss_Colossus", all => all.Single(s => s is ShieldSkill));
        var (enemy, shield) = (body.Get<Enemy>()!, body.Node.Find("shieldRecGo")!);
        // At full health the skill gives up at once: the boss is already waiting and no shield has
        // come up.
        Begin(body);
        Assert.Equal((Enums.BossBehaviorType.Waiting, false), (body.m_BehaviorType, shield.On));

        // Leaves him 40% of his HP, and now the same start does raise the shield.
        enemy.CutHp(enemy.totalHp * 0.6f);
        var low = enemy.realHp;
        Begin(body);
        Assert.True(shield.On);
        // Long enough for one portion of healing, which is shieldHpRecovery times all his HP. The
        // tolerance of 1 takes up rounding.
        arena.Live(1.1f);
        Assert.Equal(low + enemy.totalHp * body.Get<ShieldSkill>()!.shieldHpRecovery, enemy.realHp, 1f);
        Assert.True(arena.World.Scene.Find("BossHeal") is { Active: true });
        // Angle 0 looks along +Z, away from the hero at the origin, so the next hit lands in his
        // back and breaks the shield.
        body.Node.Rotation = Turn.About(0);
        enemy.EnemyHit(1, null, 0);
        Assert.Equal((Enums.BossBehaviorType.Dizness, false, true), (body.m_BehaviorType, shield.On, enemy.isDizzy));
        // Outlasts the dizziness, after which he has to be waiting again.
        arena.Live(5.1f);
        Assert.Equal((Enums.BossBehaviorType.Waiting, false), (body.m_BehaviorType, enemy.isDizzy));
    }

    [Fact]
    public void A_shield_that_is_broken_off_protects_no_more()
    {
        var body = Meet("Boss_Colossus", all => all.Single(s => s is ShieldSkill));
        var enemy = body.Get<Enemy>()!;
        enemy.CutHp(enemy.totalHp * 0.6f);
        Begin(body);
        // The same blow is struck twice: at most 1 HP goes through the shield, and at least 2 must
        // be lost once the skill is cleared.
        Assert.InRange(LostToBlowFromTheFront(), 0, 1);
        body.Get<ShieldSkill>()!.Clear();
        Assert.InRange(LostToBlowFromTheFront(), 2, int.MaxValue);

        int LostToBlowFromTheFront()
        {
            var before = enemy.realHp;
            // Turned towards the hero before each blow, because a hit from behind would break the
            // shield instead of testing it.
            body.Node.Rotation = Turn.Look(Arena.Hero.Node.Position - body.Node.Position);
            enemy.EnemyHit(100, null, 0);
            return before - enemy.realHp;
        }
    }

    /// <summary>A boss who only knows one skill.</summary>
    private BossBehavior Meet(string name, Func<BossSkillComponent[], BossSkillComponent> choose)
    {
        var body = Arena.Spawn(name, Start.X, Start.Z).Get<BossBehavior>()!;
        var skills = body.Node.Components.OfType<BossSkillComponent>().ToArray();
        // The chooser runs once for each skill and has to give the same object each time. Weights
        // are set before InitData, so that it starts from this choice.
        foreach (var skill in skills)
            skill.weight = skill == choose(skills) ? 1 : 0;
        body.InitData();
        arena.Live(0.1f);
        return body;
    }

    /// <summary>From a distance, with a hero in the best of health.</summary>
    private static void Begin(BossBehavior body)
    {
        // Bullets left from an earlier trial would count as shown, or hurt the hero, before the
        // new attack has done anything.
        EnemyBulletSpawner.Instance.Clear();
        Arena.Hero.m_Struct.curHp = Arena.Hero.m_Struct.GetTotalHp();
        Arena.Hero.Node.Position = Vector3.Zero;
        body.Node.Position = Start;
        // Comes last, so the skill starts with the hero healed and both in place.
        body.ChangeBehavior(Enums.BossBehaviorType.Skill);
    }

    /// <summary>A mark on the ground, a shot in the air, or the boss's attack colour.</summary>
    private static bool IsAnythingShown(BossBehavior body) =>
        body.Node.FindAll<Warning>().Exists(w => w.Node.Active) || EnemyBulletSpawner.Instance.Bullets.Count > 0 ||
        body.Get<Enemy>()!.mode.flash > 0;
}
