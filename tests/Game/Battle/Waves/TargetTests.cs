/*
 * Checks the wave manager's searches for enemies near a point: against a plain scan of the list,
 * on ties and exclusions, and for allocated memory. A stage is begun through the static side of
 * Field, and its instance then moves time on before anything is asked. The order of m_enemyList
 * matters throughout, since it settles both the order of results and who wins a tie.
 */
using System.Numerics;

namespace Tovik.Tests.Game.Battle.Waves;

public sealed class TargetTests : IDisposable
{
    private readonly Field field = new();

    public void Dispose() => field.Dispose();

    [Fact]
    public void Questions_are_answered_like_a_plain_walk_through_the_list()
    {
        Field.Begin(Enums.StageType.Normal, 0, 0, Field.Wave(0, (Field.Zombie, 150), (Field.Pumpkin, 87)), Field.Wave(60));
        field.Live(0.1f);
        var waves = Field.Waves;
        for (var round = 0; round < 60; round++)
        {
            // One enemy dies in rounds 0, 10 and so on up to 50, so the answers must also leave
            // out the dying.
            if (round % 10 == 0)
                waves.m_enemyList[Rand.Int(0, Field.Alive)].Get<Enemy>()!.Die();
            field.Live(Field.Frame);
            var centre = new Vector3(Rand.Float(-60, 60), 0, Rand.Float(-60, 60));
            var radius = Rand.Float(0, 70);
            List<Node> near = [.. waves.m_enemyList.Where(e => e.Get<Enemy>()!.m_State != Enemy.EnemyState.Die && Vector3.DistanceSquared(e.Position, centre) <= radius * radius)];
            // Lists are compared element by element, so the search must keep the order of
            // m_enemyList.
            Assert.Equal(near, waves.GetRadiusEnemyList(centre, radius));
            // MinBy takes the first of equals and gives null for an empty list, and the search
            // must do both.
            Assert.Equal(near.MinBy(e => Vector3.DistanceSquared(e.Position, centre)), waves.GetRadiusRecentlyEnemy(centre, radius));
        }
    }

    [Fact]
    public void Of_equally_near_ones_the_first_is_taken_and_lightning_prefers_who_has_no_shock()
    {
        Field.Begin(Enums.StageType.Normal, 0, 0, Field.Wave(0, (Field.Zombie, 4)), Field.Wave(60));
        field.Live(0.1f);
        var waves = Field.Waves;
        var list = waves.m_enemyList;
        (list[0].Position, list[1].Position, list[2].Position, list[3].Position) = (new(0, 0, 9), new(5, 0, 0), new(-5, 0, 0), new(2000, 0, 0));
        // The distances are 9, 5, 5 and 2000. The tie at 5 lasts only if nobody walks during the
        // next frame, hence the pause first.
        GameManager.Instance.PauseGame();
        field.Live(Field.Frame);
        Assert.Same(list[1], waves.GetRadiusRecentlyEnemy(Vector3.Zero, 3000));
        // The nearest enemy is 3995 away, well inside the radius, yet nobody may be found.
        Assert.Null(waves.GetRadiusRecentlyEnemy(new(-4000, 0, 0), 100000));
        list[1].Get<Enemy>()!.EnterLightningChain(0);
        Assert.Same(list[2], waves.GetLightningRecentlyEnemy(Vector3.Zero, 20, []));
        // With the other two excluded and the fourth out of reach, the shocked one is still taken:
        // shock lowers preference but does not rule out.
        Assert.Same(list[1], waves.GetLightningRecentlyEnemy(Vector3.Zero, 20, [list[0], list[2]]));
        Assert.Null(waves.GetLightningRecentlyEnemy(Vector3.Zero, 20, [list[0], list[1], list[2]]));
    }

    [Fact]
    public void Asking_makes_no_garbage()
    {
        Field.Begin(Enums.StageType.Normal, 0, 0, Field.Wave(0, (Field.Zombie, 200)), Field.Wave(60));
        field.Live(0.1f);
        Assert.Equal(0, Garbage.Of(Ask));

        // Being static, the function captures nothing, so no closure of the test's own is
        // measured.
        static void Ask()
        {
            for (var i = 0; i < 500; i++)
            {
                Field.Waves.GetRadiusEnemyList(new(i * 0.1f, 0, 0), 50);
                Field.Waves.GetRadiusRecentlyEnemy(new(i * 0.1f, 0, 0), 50);
            }
        }
    }
}
