/*
 * Plays the slime king in a whole BattleWorld to check what depends on the run around him:
 * counting kills, season damage, story pauses and execution. Each test builds its own world, sets
 * the run up where it needs another stage, and only then spawns the boss by his number through
 * Waves. Living then finds his bodies, and game.Play lets time pass.
 */
namespace Tovik.Tests.Game.Battle.Foes;

/// <summary>Bosses in a run, with everything around them.</summary>
public sealed class BossTests
{
    private const int SlimeKing = 204;

    [Fact]
    public void A_boss_who_falls_apart_is_beaten_with_his_last_piece()
    {
        using var game = new BattleWorld();
        BattleWorld.Waves.SpawnBoss(SlimeKing, new(20, 0, 20), 0);
        // Four rounds with 1, 2, 4 and 8 bodies. Before each round 0, 1, 3 and 7 have been killed,
        // always one less than are now alive, and each body has the scale 1 divided by their
        // count.
        for (var generation = 0; generation < 4; generation++)
        {
            var bodies = Living();
            Assert.Equal(1 << generation, bodies.Count);
            Assert.Equal(bodies.Count - 1, BattleWorld.Run.KillBossNumber);
            foreach (var body in bodies)
            {
                Assert.Equal(1f / bodies.Count, body.Node.Scale.X);
                // Far more than a piece has, so one cut kills it.
                body.CutHp(1e6f);
            }
            // Only with the last of him a boss has died.
            Assert.Equal(generation == 3, game.World.Mixer.Channels.Any(channel => channel is { Playing: true, clip.Name: "BossDie" }));
            // Gives the next pieces time to appear before they are counted.
            game.Play(0.7f);
        }
        // 1 + 2 + 4 + 8 = 15 bodies, each counted as a kill.
        Assert.Equal((15, 0), (BattleWorld.Run.KillBossNumber, Living().Count));
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void The_boss_of_a_season_keeps_his_HP_while_the_damage_is_counted()
    {
        using var game = new BattleWorld();
        // The stage type is set before the boss is spawned; in this one his HP stay whole while
        // the 300 go to the statistics.
        BattleWorld.Run.InitData(1, Enums.StageType.SeasonRank);
        BattleWorld.Waves.SpawnBoss(SlimeKing, new(20, 0, 20), 0);
        var boss = Living()[0];
        boss.CutHp(0, 0, false, 0, 300, null);
        Assert.Equal(boss.totalHp, boss.realHp);
        Assert.Equal(300, BattleWorld.Run.GetDamageStatisticsNum);
    }

    [Fact]
    public void A_boss_stands_while_his_story_is_told()
    {
        using var game = new BattleWorld();
        BattleWorld.Waves.SpawnBoss(SlimeKing, new(20, 0, 20), 0);
        var boss = Living()[0].Get<BossBehavior>()!;
        game.Play(1);
        Assert.Equal(Enums.BossBehaviorType.Waiting, boss.m_BehaviorType);
        PlayerDataMgr.Instance.OnStoryStartOrEndAction?.Invoke(Enums.StoryType.LastBoss_Enter, true);
        // Taken once the story has begun, so one second of it must not move him by anything; after
        // it ends he has to have moved.
        var place = boss.Node.Position;
        game.Play(1);
        Assert.Equal(place, boss.Node.Position);
        PlayerDataMgr.Instance.OnStoryStartOrEndAction?.Invoke(Enums.StoryType.LastBoss_Enter, false);
        game.Play(1);
        Assert.NotEqual(place, boss.Node.Position);
    }

    [Fact]
    public void The_weak_are_executed_but_no_boss()
    {
        using var game = new BattleWorld();
        // The entries must be in the list before InitData starts the run with them.
        PlayerDataMgr.Instance.buffEntryList = [6056, 6069];
        BattleWorld.Run.InitData(1, Enums.StageType.DailyChallenge);
        BattleWorld.Waves.SpawnBoss(SlimeKing, new(20, 0, 20), 0);
        var boss = Living()[0];
        var guard = BattleWorld.Waves.SpawnEnemy(Library.Template("StoneHead"), 1, 1, 1, 24, new(-20, 0, 20), EnemySpawnerMgr.SpawnerType.Normal).Get<Enemy>()!;
        // The guard keeps about 21% of his HP and the boss about 5%, and both still run.
        foreach (var (enemy, share) in ((Enemy, float)[])[(guard, 0.79f), (boss, 0.95f)])
            enemy.CutHp(0, 0, false, 0, (int)(enemy.totalHp * share), null);
        Assert.Equal((Enemy.EnemyState.Run, Enemy.EnemyState.Run), (guard.m_State, boss.m_State));
        // Two hundredths more leave the guard about 19%, and he dies with HP to spare. So his
        // limit lies between 19% and 21%, while the boss lived on far below it.
        guard.CutHp(guard.totalHp * 0.02f);
        Assert.Equal(Enemy.EnemyState.Die, guard.m_State);
    }

    /// <summary>
    /// The dead can stay in the enemy list for a while, so their state is checked too. The result
    /// is a new list, which lets a caller kill bodies while going through it.
    /// </summary>
    private static List<Enemy> Living() => [.. BattleWorld.Waves.m_enemyList
        .Select(node => node.Get<Enemy>()!).Where(e => e.m_Type == Enums.EnemyType.Boss && e.m_State != Enemy.EnemyState.Die)];
}
