/*
 * Checks when, where and how many enemies a stage's waves bring. Tests describe waves with
 * Field.Wave, whose first argument is the second at which the wave starts, begin a stage with them
 * and then let time run to just before or after the moment in question. A last wave far in the
 * future keeps the one under test current. New enemies are appended to m_enemyList, and several
 * tests find them by index for that reason.
 */
using System.Numerics;

namespace Tovik.Tests.Game.Battle.Waves;

public sealed class WaveTests : IDisposable
{
    private readonly Field field = new();

    public void Dispose()
    {
        field.Dispose();
        // The errors are checked after the field is disposed, so a failing check does not leave it
        // standing.
        Assert.Empty(field.Errors);
    }

    [Fact]
    public void A_wave_arrives_fills_its_gaps_and_gives_way_to_the_next()
    {
        var first = Field.Wave(0, (Field.Zombie, 6));
        first.interval = 1;
        Field.Begin(Enums.StageType.Normal, 0, 0, first, Field.Wave(5, (Field.Zombie, 2), (Field.Pumpkin, 3)), Field.Wave(60, (Field.Zombie, 1)));

        // The clock is read at 0.8 and 1.2 seconds, on both sides of the interval of 1.
        field.Live(0.8f);
        Assert.Equal(0, Field.Alive);
        field.Live(0.4f);
        Assert.Equal(6, Field.Alive);
        Assert.All(Field.Waves.m_enemyList, e => Assert.InRange(Vector3.Distance(e.Position, Field.Hero.Position), 45, 60.1f));

        Field.Waves.m_enemyList[0].Get<Enemy>()!.Die();
        field.Live(0.3f);
        Assert.Equal(6, Field.Alive);
        field.Live(1);
        Assert.Equal(6, Field.Alive);
        Assert.Equal(1, GameInsideData.Instance.KillEnemyNumber);

        // This brings the clock to 5.5, past the start of the second wave at 5.
        field.Live(3);
        Assert.Equal(2, Field.Waves.curWave);
        // The first ones of a wave come whoever is there already.
        Assert.Equal(6 + 2, Field.Waves.m_enemyList.Count(e => e.Get<Enemy>()!.m_EnemyId == Field.Zombie));
    }

    [Theory]
    [InlineData(10, 12)]
    [InlineData(5, 6)]
    [InlineData(2, 2)]
    [InlineData(15, 18)]
    [InlineData(25, 30)]
    public void The_hardest_challenge_keeps_a_fifth_more(int count, int kept)
    {
        Field.Begin(Enums.StageType.Challenge_Three, 0, 0, Field.Wave(0, (Field.Zombie, count)), Field.Wave(60));
        field.Live(1.2f);
        Assert.Equal(kept, Field.Alive);
    }

    [Fact]
    public void Whoever_falls_behind_comes_back_ahead_of_the_hero()
    {
        Field.Begin(Enums.StageType.Normal, 0, 0, Field.Wave(0, (Field.Zombie, 3)), Field.Wave(60));
        field.Live(0.2f);
        // The hero stands near the origin, so coming back at a positive X means coming back on the
        // other side.
        Field.Waves.m_enemyList[1].Position = new(-300, 0, 0);
        field.Live(0.7f);
        Assert.InRange(Field.Place(1).X, 40, 65);
    }

    [Theory]
    [InlineData(100, 0)]
    [InlineData(0, 100)]
    [InlineData(160, 200)]
    public void Nobody_arrives_outside_the_borders(int width, int depth)
    {
        var wave = Field.Wave(0, (Field.Zombie, 60));
        // Enemies arrive 40 to 58 away, while a side of 100 leaves 50 to the border, so part of
        // that ring lies outside and must be avoided.
        wave.spawnerVector2 = new(40, 58);
        (wave.specialEnemyIdList, wave.specialEnemyNumList, wave.behaviorId) = ([Field.Pumpkin], [16], 3);
        Field.Begin(Enums.StageType.Normal, width, depth, wave, Field.Wave(60));
        field.Live(0.2f);
        // 60 ordinary ones and 16 special ones.
        Assert.Equal(76, Field.Alive);
        Assert.All(Field.Waves.m_enemyList, enemy =>
        {
            // A size of 0 means no border along that axis.
            Assert.True(width == 0 || MathF.Abs(enemy.Position.X) <= width / 2f);
            Assert.True(depth == 0 || MathF.Abs(enemy.Position.Z) <= depth / 2f);
            Assert.True(Vector3.Distance(enemy.Position, Field.Hero.Position) > 37);
        });
    }

    [Fact]
    public void Special_ones_burst_from_four_sides()
    {
        // Without ordinary enemies in the wave, Alive counts nothing but the bursts.
        var wave = Field.Wave(0);
        (wave.specialEnemyIdList, wave.specialEnemyNumList, wave.behaviorId, wave.specialInterval) = ([Field.Zombie], [5], 1, 1);
        Field.Begin(Enums.StageType.Normal, 0, 0, wave, Field.Wave(60));
        // Bursts are looked for at 1.1, 6.1, 11.1 and 16.1 seconds, each a quarter turn on from
        // the last.
        foreach (var (seconds, angle) in new[] { (1.1f, -45), (5, 45), (5, 135), (5, 225) })
        {
            var before = Field.Alive;
            field.Live(seconds);
            Assert.Equal(before + 5, Field.Alive);
            // The count before the burst is the index of its first enemy. A dot product above 0.95
            // allows about 18 degrees off the expected direction.
            var way = Vector3.Normalize(Field.Place(before) - Field.Hero.Position);
            Assert.True(Vector3.Dot(way, StageBounds.Direction(angle)) > 0.95f);
        }
        // Time enough for a fifth burst, which must not come: four times 5 stays 20.
        field.Live(6);
        Assert.Equal(20, Field.Alive);
    }

    [Fact]
    public void A_resumed_run_goes_on_in_its_wave_a_little_earlier()
    {
        Field.Begin(Enums.StageType.Normal, 0, 0, Field.Wave(0, (Field.Zombie, 1)), Field.Wave(60, (Field.Zombie, 2)), Field.Wave(120, (Field.Zombie, 3)));
        field.Live(10.2f);
        Assert.Contains("\"seconds\":", AppData.Instance.gameInsideData);
        // The old enemies go first, so that the count below shows the resumed wave alone.
        Field.Waves.ClearEnemy();
        // Saved at 70, the run goes on from 65, still inside the wave from 60 to 120, and 0.2
        // seconds of play make it about 65.2.
        Field.Waves.ParseInsideData(new() { chapterId = 1, seconds = 70, cameraParamId = 2 });
        field.Live(0.2f);
        Assert.Equal(2, Field.Waves.curWave);
        Assert.Equal(2, Field.Alive);
        Assert.InRange(Field.Waves.timer, 65, 65.3f);
    }

    [Fact]
    public void Bursts_that_reach_into_the_next_wave_stay_those_of_their_own()
    {
        var bursts = Field.Wave(0) with { behaviorId = 1, specialEnemyIdList = [Field.Pumpkin], specialEnemyNumList = [2] };
        Field.Begin(Enums.StageType.Normal, 0, 0, bursts, Field.Wave(3) with { hpIncreased = 5000 }, Field.Wave(600));
        // Four bursts of 2 come in this time, most of them after the next wave has begun at 3. A
        // single distinct totalHp shows that its hpIncreased does not reach them.
        field.Live(16);
        Assert.Equal(8, Field.Alive);
        Assert.Single(Field.Waves.m_enemyList.Select(node => node.Get<Enemy>()!.totalHp).Distinct());
    }

    [Fact]
    public void Newcomers_appear_where_the_hero_runs_to()
    {
        var bounds = new StageBounds(0, 0);
        // Without a preferred direction about 100 of 200 would have a positive X. The range asks
        // for a clear bias towards the run, but not for all of them.
        Assert.InRange(Enumerable.Range(0, 200).Count(_ => bounds.Around(Vector3.Zero, new(50, 60), 0, Vector3.UnitX).X > 0), 160, 195);
    }
}
