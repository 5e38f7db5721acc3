/*
 * Brings the battle to a stage's last bosses by moving the clock of the waves, then checks what
 * follows when they fall, lose sight of the hero or stand in each other's way. AtTheLastBoss
 * prepares most tests; those that need the moment before his arrival set the clock themselves.
 * Bosses looks afresh at the living ones on each use. Waiting loops keep renewing the hero's
 * protection, as his death would end the run too early.
 */
namespace Tovik.Tests.Game.Battle;

/// <summary>The end of the last boss, on the stages that are shipped.</summary>
public sealed class VictoryTests
{
    /// <summary>
    /// Evaluated anew at each use, so a boss who has died drops out. Single throws unless exactly
    /// one is alive; a test that needs the same bosses later has to keep them in a variable.
    /// </summary>
    private static IEnumerable<Enemy> Bosses => BattleWorld.Waves.m_enemyList.Select(node => node.Get<Enemy>()!).Where(enemy => enemy.IsLivingBoss);

    [Theory]
    [InlineData(1, -0.4f)]
    [InlineData(1, 0.1f)]
    [InlineData(3, -0.1f)]
    [InlineData(10, -0.4f)]
    [InlineData(10, 0.4f)]
    public void The_stage_is_won_though_the_hero_falls_with_him(int stage, float heroFallsAfter)
    {
        using var battle = AtTheLastBoss(stage);
        Action[] blows = [() => Bosses.Single().CutHp(1e6f), () => BattleWorld.Hero.CutHp(100000, null, false)];
        // Entry 0 strikes the boss and entry 1 the hero. At -0.4 the hero falls first and the boss
        // 0.4 seconds later; at 0.1 the boss falls first.
        blows[heroFallsAfter < 0 ? 1 : 0]();
        battle.Play(MathF.Abs(heroFallsAfter));
        blows[heroFallsAfter < 0 ? 0 : 1]();

        battle.Until(() => UIMgr.Instance.IsShowByDlg(UIDlgId.Result));
        battle.Play(1);
        Assert.True(battle.World.Scene.Find("title_Success")!.Active);
        Assert.Equal(stage + 1, PlayerDataMgr.Instance.curChapterId);
    }

    /// <summary>"Home" on that pause would give up a run that is won.</summary>
    [Fact]
    public void Who_looks_elsewhere_as_the_last_boss_falls_finds_his_result_and_no_pause()
    {
        using var battle = AtTheLastBoss(10);
        Bosses.Single().Die();
        battle.Play(0.3f);
        battle.World.Focus(false);
        // Waits for any window at all, so that a pause coming up before the result would be
        // caught.
        battle.Until(() => UIMgr.Instance.IsHaveDlgOrTip(), 5);
        Assert.True(UIMgr.Instance.IsShowByDlg(UIDlgId.Result));
    }

    [Fact]
    public void Nobody_chooses_or_pays_for_a_run_that_is_won()
    {
        using var battle = AtTheLastBoss(10);
        Bosses.Single().Die();
        // Undoes the -1 from AtTheLastBoss, which lets him gain no experience. Without this no
        // level would be due and the test would prove nothing.
        BattleWorld.Hero.m_Struct.exp_skin = 0;
        BattleWorld.Hero.AddExperienceValue(BattleWorld.Hero.nextLevelUpExperienceValue);
        battle.Until(() => UIMgr.Instance.IsHaveDlgOrTip(), 5);
        Assert.True(UIMgr.Instance.IsShowByDlg(UIDlgId.Result));
    }

    [Fact]
    public void Time_slows_for_the_last_piece_of_the_slime_king_only()
    {
        using var battle = AtTheLastBoss(2);
        // Fifteen have to fall in all, counting the pieces that appear as others die. After
        // fourteen of them time must run at full speed.
        for (var left = 15; left > 0; left--)
        {
            BattleWorld.Hero.StartInvincible(1);
            Bosses.First().Die();
            battle.Play(0.1f);
            Assert.Equal(left == 1, GameTime.Scale < 1);
        }
    }

    [Fact]
    public void His_end_is_seen_however_far_away_he_falls()
    {
        using var battle = AtTheLastBoss(1);
        var boss = Bosses.Single();
        // 50 units from the hero along the ground. The place is kept because the distance is
        // measured after the boss's death.
        var place = boss.Node.Position = BattleWorld.Hero.Node.Position + new System.Numerics.Vector3(40, 0, 30);
        // From the ground at the middle of the picture to where he fell.
        float Away() => System.Numerics.Vector3.Distance(battle.World.Drawn.Camera!.ToGround(new(0.5f, 0.5f)), place);
        // Makes sure that the camera is not there already.
        Assert.True(Away() > 30);
        boss.Die();
        battle.Play(0.6f);
        Assert.True(boss.Node.Active && Away() < 12, $"{Away()}");
    }

    [Theory]
    [InlineData(0)]
    [InlineData(2)]
    public void Whoever_was_left_behind_breaks_off_and_comes_back_into_the_picture(float later)
    {
        using var battle = AtTheLastBoss(10);
        var boss = Bosses.Single().Node;
        bool IsSeen() => battle.World.Drawn.Camera!.Sees(boss.Position, 0);
        // First he has to have come into view; only then is he left behind, at once or after two
        // seconds of fighting.
        battle.Until(IsSeen, 5, () => BattleWorld.Hero.StartInvincible(1));
        battle.Live(later, () => BattleWorld.Hero.StartInvincible(1));
        // About 60 units away, which must be out of the picture for the test to mean anything.
        boss.Position = BattleWorld.Hero.Node.Position - new System.Numerics.Vector3(45, 0, 40);
        Assert.False(IsSeen());
        battle.Until(IsSeen, 2.5f, () => BattleWorld.Hero.StartInvincible(1));
    }

    [Fact]
    public void Ice_is_no_use_against_a_boss_alone_and_costs_no_video()
    {
        using var battle = AtTheLastBoss(10);
        battle.Tap("ice");
        battle.Play(0.1f);
        Assert.False(SDKControl.Instance.isPlayAd);
        // A single ordinary enemy is enough to make the ice worth its video.
        BattleWorld.Waves.SpawnEnemyOutSide(1, BattleWorld.Hero.Node.Position + new System.Numerics.Vector3(20, 0, 0));
        battle.Tap("ice");
        Assert.True(SDKControl.Instance.isPlayAd);
    }

    [Fact]
    public void A_bomb_and_ice_wait_until_there_is_somebody_to_hit()
    {
        using var battle = new BattleWorld(10);
        battle.Play(1);
        BattleWorld.Hero.m_Struct.exp_skin = -1;
        // The stored seconds lie 5 past the target time because a resumed run starts 5 seconds
        // before its record.
        BattleWorld.Waves.ParseInsideData(new() { chapterId = 10, seconds = (int)BattleWorld.Waves.GetPlayTargetTime() + 5 });
        // Leaves nobody on the field, so neither button has anyone to hit.
        BattleWorld.Waves.OnBossClear();
        battle.Tap("bomb");
        battle.Tap("ice");
        Assert.False(SDKControl.Instance.isPlayAd);
        battle.Until(() => BattleWorld.Waves.isBossTime, 15, () => BattleWorld.Hero.StartInvincible(0.1f));
        // The time of the boss has begun but he is not there yet, and the bomb must still wait.
        battle.Play(1);
        battle.Tap("bomb");
        Assert.False(SDKControl.Instance.isPlayAd);
        battle.Until(() => Bosses.Any(), 5, () => BattleWorld.Hero.StartInvincible(0.1f));
        battle.Tap("bomb");
        Assert.True(SDKControl.Instance.isPlayAd);
    }

    [Fact]
    public void Two_bosses_appear_apart_and_keep_room()
    {
        using var battle = AtTheLastBoss(18);
        var both = Bosses.ToArray();
        // The distance measured against both girths together: with girths of 2 and 3, a distance
        // of 5 gives 1.
        float Gap() => System.Numerics.Vector3.Distance(both[0].Node.Position, both[1].Node.Position) / (both[0].Girth + both[1].Girth);
        Assert.True(Gap() > 1.5f);
        var inOneAnother = 0;
        for (var look = 0; look < 300; look++)
        {
            BattleWorld.Hero.StartInvincible(1);
            battle.Play(0.1f);
            // Looks 300 times in 30 seconds. Passing through each other now and then is allowed,
            // in up to 6 looks.
            inOneAnother += Gap() < 0.5f ? 1 : 0;
        }
        Assert.InRange(inOneAnother, 0, 6);
    }

    [Fact]
    public void A_boss_slams_also_when_another_one_stands_in_his_way()
    {
        using var battle = AtTheLastBoss(18);
        var (hero, ogre, other) = (BattleWorld.Hero, Bosses.First().Get<BossBehavior>()!, Bosses.Last().Get<BossBehavior>()!);
        // The other boss stays dazed, so he takes no steps of his own and can be used as an
        // obstacle.
        other.ToDizzness(100);
        // A call may pick another skill, so it is repeated until the short attack comes up.
        while (ogre.m_SkillType != Enums.BossSkillType.ShortAttack)
            ogre.ChangeBehavior(Enums.BossBehaviorType.Skill);
        battle.Until(() => ogre.m_BehaviorType == Enums.BossBehaviorType.Waiting, 8, () =>
        {
            hero.StartInvincible(1);
            // Put back in each frame onto the line between hero and ogre, 7 units in front of the
            // hero. The ogre has to finish his attack all the same and return to waiting within 8
            // seconds.
            other.Node.Position = hero.Node.Position + System.Numerics.Vector3.Normalize(ogre.Node.Position - hero.Node.Position) * 7;
        });
    }

    [Fact]
    public void A_chest_that_lies_beyond_the_walls_comes_inside()
    {
        using var battle = new BattleWorld(10);
        battle.Play(1);
        BattleWorld.Hero.m_Struct.exp_skin = -1;
        // Dropped before the walls of the boss fight exist, and far outside of them.
        EnemyDropSpawner.Instance.SpawnerDrop_Item(209, BattleWorld.Hero.Node.Position + new System.Numerics.Vector3(200, 0, 20));
        battle.Play(1);
        BattleWorld.Waves.ParseInsideData(new() { chapterId = 10, seconds = (int)BattleWorld.Waves.GetPlayTargetTime() + 5 });
        battle.Until(() => Bosses.Any(), 15, () => BattleWorld.Hero.StartInvincible(0.1f));
        // Asked only once the boss is there, as the limits belong to his fight.
        BattleWorld.Waves.BossTimePositionLimit(out var left, out var right, out _, out _);
        Assert.InRange(EnemyDropSpawner.Instance.propList.Single(node => node.Get<PropTrigger>()?.Chest > 0).Position.X, left + 5, right - 5);
    }

    [Fact]
    public void The_first_of_two_bosses_throws_his_chest_over_no_wall()
    {
        using var battle = AtTheLastBoss(18);
        BattleWorld.Waves.BossTimePositionLimit(out _, out var right, out _, out _);
        var first = Bosses.First();
        // He dies right at the wall, where a chest thrown outwards would land beyond it.
        first.Node.Position = first.Node.Position with { X = right };
        first.Die();
        Assert.InRange(EnemyDropSpawner.Instance.propList.Single(node => node.Get<PropTrigger>()?.Chest > 0).Position.X, 0, right - 5);
    }

    /// <summary>The picture stops there before he does, and a dash can lead out of it.</summary>
    [Fact]
    public void Whoever_stands_at_the_stages_border_is_attacked_there_too()
    {
        using var battle = AtTheLastBoss(23);
        var (boss, hero) = (Bosses.Single().Get<BossBehavior>()!, BattleWorld.Hero);
        hero.StartInvincible(100);
        battle.World.Input.Stick = new(1, 0);
        // Long enough to reach the border, and the stick stays pressed against it.
        battle.Play(8);
        // Ends a skill that may be running, so that the wait below is met by a new one.
        boss.EndSkill();
        // 4 units further out than the hero can go.
        boss.Node.Position = hero.Node.Position + new System.Numerics.Vector3(4, 0, 0);
        battle.Until(() => boss.m_BehaviorType == Enums.BossBehaviorType.Skill, 6);
    }

    /// <summary>A hero without weapons, who gains no level, in front of the stage's last bosses.</summary>
    private static BattleWorld AtTheLastBoss(int stage)
    {
        var battle = new BattleWorld(stage);
        battle.Play(1);
        // Takes the weapons away, so that the bosses lose health only through what a test does.
        WeaponSys.Instance.InitData();
        BattleWorld.Hero.m_Struct.exp_skin = -1;
        // Moves the clock to the last boss. The 5 seconds make up for those that a resumed run
        // steps back.
        BattleWorld.Waves.ParseInsideData(new() { chapterId = stage, seconds = (int)BattleWorld.Waves.GetPlayTargetTime() + 5 });
        battle.Until(() => Bosses.Any(), 15, () => BattleWorld.Hero.StartInvincible(0.1f));
        battle.Play(0.3f);
        return battle;
    }
}
