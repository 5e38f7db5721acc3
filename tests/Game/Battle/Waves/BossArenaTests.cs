/*
 * Drives whole runs with boss waves through a small test stage and checks how boss time opens,
 * holds the clock and ends. A test begins a run from a handful of waves, lets it live on in ticks
 * of a fiftieth of a second, then reads the state of the game's shared managers. Those managers
 * are reached through static members, so a field must exist before a run can begin. xUnit builds
 * the class anew for each test, which gives each its own field.
 */
using System.Numerics;
using Tovik.Samples;

namespace Tovik.Tests.Game.Battle.Waves;

public sealed class BossArenaTests : IDisposable
{
    private readonly Field field = new();

    /// <summary>
    /// The errors are read after the field is disposed, so one recorded during teardown fails the
    /// test too.
    /// </summary>
    public void Dispose()
    {
        field.Dispose();
        Assert.Empty(field.Errors);
    }

    /// <summary>
    /// Starts from a wave without enemies and adds a single boss; the season tests pass pattern 5
    /// in place of 4.
    /// </summary>
    private static WaveEnemyInfo BossWave(float start, int pattern = 4)
    {
        var wave = Field.Wave(start);
        (wave.specialEnemyIdList, wave.specialEnemyNumList, wave.behaviorId) = ([Field.Boss], [1], pattern);
        return wave;
    }

    [Fact]
    public void The_clock_stands_until_the_boss_is_beaten_and_then_the_run_goes_on()
    {
        // The wave at 60 is never reached; it keeps the boss from being the last of the run.
        Field.Begin(Enums.StageType.Normal, 0, 0, Field.Wave(0, (Field.Zombie, 5)), BossWave(2), Field.Wave(4, (Field.Zombie, 3)), Field.Wave(60));
        field.Live(2.3f);
        Assert.True(Field.Waves.isBossTime);
        Field.Waves.BossTimePositionLimit(out var left, out var right, out var up, out var down);
        Assert.Equal((100, 140), (right - left, up - down));
        // The arena is not centred on the hero: with a depth of 140 it reaches from 35 behind him
        // to 105 ahead.
        Assert.Equal(Field.Hero.Position.Z + 35, (up + down) / 2);

        field.Live(2.5f);
        // Single also shows that the five zombies of the first wave are gone once the boss stands.
        var boss = Assert.Single(Field.Waves.m_enemyList).Get<Enemy>()!;
        Assert.Equal(Enums.EnemyType.Boss, boss.m_Type);
        var clock = Field.Waves.timer;
        field.Live(10);
        Assert.Equal(clock, Field.Waves.timer);

        // Far from the hero, or its gems would open the cards.
        boss.Node.Position = new(40, 0, 60);
        boss.Die();
        // The clock stood short of 4, so three seconds carry it past the start of the third wave
        // but nowhere near the fourth.
        field.Live(3);
        Assert.False(Field.Waves.isBossTime);
        Assert.Equal(3, Field.Waves.curWave);
        Assert.Equal(1, GameInsideData.Instance.KillBossNumber);
        Field.Waves.BossTimePositionLimit(out left, out right, out _, out _);
        Assert.Equal(left, right);
    }

    [Fact]
    public void The_chest_of_an_elite_who_dies_beyond_the_rising_walls_lies_inside_and_opens()
    {
        Field.Begin(Enums.StageType.Normal, 0, 0, Field.Wave(0), BossWave(2), Field.Wave(60));
        field.Live(1.5f);
        Field.Waves.SpawnEnemyOutSide(Field.Elite, new(78, 0, 20));
        // Goes frame by frame to stop just as boss time begins. The elite at 78 is then outside an
        // arena that reaches 50 to either side.
        while (!Field.Waves.isBossTime)
            field.Live(Field.Frame);
        field.Live(1);
        Field.Waves.BossTimePositionLimit(out var left, out var right, out _, out _);
        var chest = EnemyDropSpawner.Instance.propList.Single(node => node.Get<PropTrigger>()?.Chest > 0);
        Assert.InRange(chest.Position.X, left + 5, right - 5);

        Field.Hero.Position = chest.Position;
        field.Live(0.5f);
        Assert.True(UIMgr.Instance.IsShowByDlg(UIDlgId.RunHorseLamp));
    }

    [Fact]
    public void In_a_long_fight_a_boss_loses_more_by_each_blow()
    {
        Field.Begin(Enums.StageType.Normal, 0, 0, Field.Wave(0), BossWave(1));
        field.Live(4);
        var boss = Assert.Single(Field.Waves.m_enemyList).Get<Enemy>()!;
        var fresh = Loses();
        for (var second = 0; second < 60; second++)
        {
            // Put back each second, so that the hero stays 30 from the boss wherever it has moved.
            Field.Hero.Position = boss.Node.Position + new Vector3(0, 0, 30);
            field.Live(1);
        }
        // If the first blow took 200, the same blow a minute later must take between 400 and 4000.
        Assert.InRange(Loses(), 2 * fresh, 20 * fresh);

        int Loses()
        {
            boss.GetHp(out var before, out _);
            // The blow is a fiftieth of the total health, not of what is left, so it is equally
            // strong both times.
            boss.CutHp(0, 0, false, 0, boss.totalHp / 50, null);
            boss.GetHp(out var after, out _);
            return before - after;
        }
    }

    [Fact]
    public void The_last_boss_wins_the_run()
    {
        Field.Begin(Enums.StageType.Normal, 0, 0, Field.Wave(0), BossWave(1));
        field.Live(4);
        Field.Waves.m_enemyList[0].Get<Enemy>()!.Die();
        // The end comes in steps after the death: slow motion at 0.3 seconds, normal speed with
        // play over at 1.5, and the result dialog only by 2.5.
        field.Live(0.3f);
        Assert.InRange(GameTime.Scale, 0.1f, 0.5f);
        field.Live(1.2f);
        Assert.Equal(1, GameTime.Scale);
        Assert.False(GameManager.Instance.IsPlaying);
        Assert.False(UIMgr.Instance.IsShowByDlg(UIDlgId.Result));
        field.Live(1);
        Assert.True(UIMgr.Instance.IsShowByDlg(UIDlgId.Result));
    }

    [Fact]
    public void A_group_of_bosses_leaves_one_chest_that_flies_to_its_place()
    {
        Field.Begin(Enums.StageType.BoxStage, 0, 0, BossWave(0), BossWave(1), Field.Wave(60));
        GameInsideData.Instance.AddBoxList(501);
        // The query is lazy, so the two fights take place while Assert.Equal walks it. The first
        // death shows a chest a second later; after the second that one has gone and no other has
        // come.
        Assert.Equal([1, 0], from _ in (int[])[1, 2] select ChestsAfterBoss());
        field.Live(5);
        Assert.Empty(Chests());
        Assert.Single(GameInsideData.Instance.GetResultPropList(), p => p is { itemId: 501, number: 1 });

        int ChestsAfterBoss()
        {
            field.Live(4);
            // Single throws unless exactly one boss is alive, so the two waves must not overlap.
            var boss = Field.Waves.m_enemyList.Single(e => e.Get<Enemy>()!.m_Type == Enums.EnemyType.Boss);
            boss.Position = Field.Hero.Position + new Vector3(0, 0, 30);
            boss.Get<Enemy>()!.Die();
            field.Live(1);
            return Chests().Count();
        }

        // Counts only chests on show: an inactive node, or one at a height of -1000 or below, is
        // left out.
        IEnumerable<Node> Chests() => field.World.Scene.Roots.Where(n => n.Active && n.Position.Y > -1000 && n.Get<StageBoxFly>() != null);
    }

    [Fact]
    public void The_hardest_challenge_doubles_the_boss()
    {
        Field.Begin(Enums.StageType.Challenge_Three, 0, 0, BossWave(0), Field.Wave(60));
        field.Live(0.2f);
        // The tip has to go before the two seconds for the boss to arrive are counted.
        while (UIMgr.Instance.IsShowByTip(UITipId.ChallengeDebuff))
            field.Live(0.1f);
        field.Live(2);
        Assert.Equal(2, Field.Alive);
        Assert.InRange(Vector3.Distance(Field.Place(0), Field.Place(1)), 30, 45);
    }

    [Fact]
    public void A_season_ends_as_passed_with_its_boss_alive()
    {
        SampleAccount.Change(turn => turn.Of<Tovik.Server.Runs>().Open(turn, RunInfo.Season));
        Field.Begin(Enums.StageType.SeasonRank, 0, 0, BossWave(0, 5), Field.Wave(6));
        field.Live(4);
        var boss = Assert.Single(Field.Waves.m_enemyList).Get<Enemy>()!;
        Assert.False(Field.Waves.isBossTime);
        boss.GetHp(out var before, out _);
        // In a season the blow leaves the boss's health as it was but still counts as damage
        // dealt.
        boss.CutHp(100);
        boss.GetHp(out var after, out _);
        Assert.Equal(before, after);
        Assert.True(GameInsideData.Instance.GetDamageStatisticsNum > 0);
        // Eight seconds in all pass the start of the last wave at 6, which ends the season though
        // the boss lives.
        field.Live(4);
        Assert.Equal(1, Field.Alive);
        Assert.True(UIMgr.Instance.IsShowByTip(UITipId.SeasonResult));
    }

    [Fact]
    public void The_first_boss_of_a_season_follows_the_hero_into_the_arena_of_the_next()
    {
        Field.Begin(Enums.StageType.SeasonRank, 0, 0, BossWave(0, 5), BossWave(5, 5), Field.Wave(60));
        field.Live(4);
        Field.Hero.Position += new Vector3(0, 0, 300);
        field.Live(5);
        Assert.Equal(2, Field.Alive);
        // Keep must give back the hero's own position for both bosses, which an arena left 300
        // behind could not do.
        Assert.All(Field.Waves.m_enemyList, boss => Assert.Equal(Field.Hero.Position, boss.Get<BossBehavior>()!.Arena.Keep(Field.Hero.Position, 0)));
    }

    [Fact]
    public void A_hero_who_falls_while_the_last_enemy_dies_has_won()
    {
        Field.Begin(Enums.StageType.Normal, 0, 0, Field.Wave(0, (Field.Zombie, 1)), Field.Wave(1));
        // Begin leaves the hero invincible, and the blow below has to kill him.
        Player.Instance.InitData();
        field.Live(1.5f);
        var shown = new List<bool>();
        UIMgr.Instance.uiDlgs.Single(d => d.dlg == UIDlgId.Result).onParamChange += p => shown.Add(p!.GetBool());
        Field.Waves.m_enemyList[0].Get<Enemy>()!.Die();
        field.Live(0.3f);
        Player.Instance.CutHp(1000000, null, false);
        Assert.True(Player.Instance.IsDie);
        field.Live(3);
        // The list holds each value the dialog was given, so this rules out a defeat shown before
        // or after the victory.
        Assert.Equal([true], shown);
    }

    [Fact]
    public void Of_two_ends_within_a_second_the_later_one_counts_and_no_further_one()
    {
        Field.Begin(Enums.StageType.Normal, 0, 0, Field.Wave(0), Field.Wave(60));
        field.Live(0.5f);
        var shown = new List<bool>();
        var result = UIMgr.Instance.uiDlgs.Single(d => d.dlg == UIDlgId.Result);
        result.onParamChange += p => shown.Add(p!.GetBool());
        // The defeat is replaced half a second later, before its dialog opens. The last call comes
        // after the victory has been shown and changes nothing.
        Field.Waves.ResultClick(false);
        field.Live(0.5f);
        Field.Waves.ResultClick(true);
        field.Live(1.5f);
        Field.Waves.ResultClick(false);
        field.Live(1.5f);
        Assert.Equal([true], shown);
    }
}
