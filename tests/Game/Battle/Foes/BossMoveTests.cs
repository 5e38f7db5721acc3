/*
 * Checks boss movement, dashes, trails and stuns in an Arena whose hero stays put unless a case
 * moves him. Bosses are spawned, their waiting time or skill weights are set, and InitData then
 * starts them. Arena.Live ticks the world and asks a callback before each tick; it returns the
 * time passed, so an upper bound in a check also catches what did not happen. The callbacks also
 * serve to check or change something in each frame.
 */
using System.Numerics;

namespace Tovik.Tests.Game.Battle.Foes;

/// <summary>Where bosses go, and what they leave there.</summary>
public sealed class BossMoveTests : IDisposable
{
    private readonly Arena arena = new();

    public void Dispose()
    {
        arena.Dispose();
        // Errors logged during a case make it fail here, even if its own checks passed.
        Assert.Empty(arena.Errors);
    }

    /// <summary>
    /// The arena is centred on x = 10. With a width of 100 and a margin of 12 the range is 10 ± 38,
    /// so 70 becomes 48 and -70 becomes -28. With a width of 20 the margin exceeds the half of 10,
    /// so the middle is used.
    /// </summary>
    [Theory]
    [InlineData(100, 70, 12, 48)]
    [InlineData(100, -70, 12, -28)]
    [InlineData(100, 15, 12, 15)]
    [InlineData(20, 70, 12, 10)]
    public void A_place_is_kept_off_the_edges_and_in_a_narrow_arena_in_the_middle(float width, float x, float margin, float kept) =>
        Assert.Equal(kept, new BossArena(new(10, 0, 0), new(width, 100)).Keep(new(x, 0, 0), margin).X);

    [Fact]
    public void Whoever_steps_into_the_queens_trail_is_poisoned_until_it_dries()
    {
        var queen = Arena.Spawn("Boss_ScorpionQueen", 0, 45).Get<BossBehavior>()!;
        // A wait of 99 outlasts the case, so no attack mixes its damage with the poison.
        queen.m_WaitingTimeVec2 = new(99, 99);
        queen.InitData();
        arena.Live(2.2f);
        Assert.Equal(500, Arena.HeroHp);
        Arena.Hero.Node.Position = new(1, 0, 44);
        arena.Live(0.1f);
        Assert.Equal(500 - 6, Arena.HeroHp);
        Arena.Hero.Node.Position = Vector3.Zero;
        // Hero and queen both leave, so the old trail can dry without a new one being laid beside
        // it.
        queen.Node.Position = new(0, 0, -60);
        arena.Live(3);
        Arena.Hero.Node.Position = new(1, 0, 44);
        // Read afresh, so that only damage taken after the return counts.
        var hp = Arena.HeroHp;
        arena.Live(0.2f);
        Assert.Equal(hp, Arena.HeroHp);
    }

    [Fact]
    public void A_scurrying_boss_stays_within_his_arena()
    {
        var count = Arena.Spawn("Boss_VampireCount", 0, 30).Get<BossBehavior>()!;
        count.m_WaitingTimeVec2 = new(99, 99);
        count.InitData();
        var (places, half) = (new HashSet<int>(), count.Arena.Size / 2);
        arena.Live(30, () =>
        {
            var at = count.Node.Position;
            Assert.True(MathF.Abs(at.X) < half.X && MathF.Abs(at.Z) < half.Y);
            // Numbers the place by squares of 15: x = 31 and z = -20 give 2 * 100 - 1 = 199. The
            // set then shows that he really moves about.
            places.Add((int)(at.X / 15) * 100 + (int)(at.Z / 15));
            return false;
        });
        Assert.True(places.Count > 5, $"was only in {places.Count} places");
    }

    [Fact]
    public void A_dash_ends_in_time_also_where_another_boss_stands()
    {
        var king = Arena.Spawn("Boss_OgreKing", 0, 30).Get<BossBehavior>()!;
        // With the other weights at 0 the dash is the one skill that can be chosen.
        foreach (var skill in king.Node.Components.OfType<BossSkillComponent>())
            skill.weight = skill is SprintSkill ? 1 : 0;
        king.InitData();
        king.ChangeBehavior(Enums.BossBehaviorType.Skill);
        var other = Arena.Spawn("Boss_PumpkinLord", 0, -12);
        Assert.InRange(arena.Live(60, () =>
        {
            // Put back each frame, so that the other boss stays in the way behind the hero.
            other.Node.Position = new(0, 0, -12);
            return king.m_BehaviorType != Enums.BossBehaviorType.Skill;
        }), 1, 15);
    }

    [Fact]
    public void The_strip_of_each_dash_appears_towards_the_hero()
    {
        var king = Arena.Spawn("Boss_OgreKing", 0, 20).Get<BossBehavior>()!;
        var dash = king.Get<SprintSkill>()!;
        foreach (var skill in king.Node.Components.OfType<BossSkillComponent>())
            skill.weight = skill == dash ? 1 : 0;
        king.InitData();
        king.ChangeBehavior(Enums.BossBehaviorType.Skill);
        var (strips, wasShown) = (0, false);
        arena.Live(10, () =>
        {
            // Counts changes from hidden to shown, not frames, so a strip that stays visible
            // counts once.
            if (dash.warningGo!.Node.On && !wasShown)
            {
                strips++;
                // A positive dot product means that the hero lies in the half that the king faces.
                Assert.True(Vector3.Dot(king.Node.Forward, Arena.Hero.Node.Position - king.Node.Position) > 0);
            }
            wasShown = dash.warningGo.Node.On;
            return king.m_BehaviorType != Enums.BossBehaviorType.Skill;
        });
        Assert.Equal(dash.sprintTotalNum, strips);
    }

    [Fact]
    public void A_stunned_boss_stands_and_begins_no_attack_but_ends_the_one_that_he_has_begun()
    {
        var king = Arena.Spawn("Boss_OgreKing", 0, 35).Get<BossBehavior>()!;
        foreach (var skill in king.Node.Components.OfType<BossSkillComponent>())
            skill.weight = skill is SprintSkill ? 1 : 0;
        king.m_WaitingTimeVec2 = new(0.5f, 0.5f);
        king.InitData();
        arena.Live(1);
        Assert.Equal(Enums.BossBehaviorType.Waiting, king.m_BehaviorType);
        EnemySpawnerMgr.Instance.OnDizzyAll(2);
        var place = king.Node.Position;
        // After 1.9 of the 2 s he must not have moved; with 0.1 s left, the dash has to begin
        // within 0.3 s.
        arena.Live(1.9f);
        Assert.Equal((place, Enums.BossBehaviorType.Waiting), (king.Node.Position, king.m_BehaviorType));
        Assert.InRange(arena.Live(2, () => king.m_BehaviorType == Enums.BossBehaviorType.Skill), 0, 0.3f);

        // This stun outlasts both waits below, so the dash past the hero and its end must happen
        // while he is stunned.
        EnemySpawnerMgr.Instance.OnDizzyAll(20);
        Assert.InRange(arena.Live(10, () => king.Node.Position.Z < 0), 0.5f, 5);
        Assert.InRange(arena.Live(10, () => king.m_BehaviorType == Enums.BossBehaviorType.Waiting), 0.1f, 5);
    }

    [Fact]
    public void Weapons_that_stun_all_the_time_hold_a_boss_for_a_third_of_it()
    {
        // The zombie shows that the stuns themselves work: it must be held in each frame, the boss
        // in 30 to 35 percent of them, about 450 to 525 of 1,500.
        var (king, zombie) = (Arena.Spawn("Boss_OgreKing", 0, 35), Arena.Spawn("Zombie", 0, 30));
        var (frames, held, all) = (0, 0, 0);
        arena.Live(30, () =>
        {
            king.Stagger(1);
            zombie.Stagger(1);
            (frames, held, all) = (frames + 1, held + (king.isDizzy ? 1 : 0), all + (zombie.isDizzy ? 1 : 0));
            return false;
        });
        Assert.Equal(frames, all);
        Assert.InRange((float)held / frames, 0.3f, 0.35f);
    }
}
