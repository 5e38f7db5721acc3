/*
 * Checks the ground under a run: tiles that follow the hero, borders that stop him and the arena
 * wall that burns him. The hero is set down or pushed by hand, and the world must live on for at
 * least a tick before the ground answers. Field.Begin makes him invincible, so the burning test
 * has to set the run up again before it can measure harm.
 */
using System.Numerics;

namespace Tovik.Tests.Game.Battle.Waves;

public sealed class GroundTests : IDisposable
{
    private readonly Field field = new();

    public void Dispose()
    {
        field.Dispose();
        Assert.Empty(field.Errors);
    }

    [Fact]
    public void The_ground_goes_on_wherever_the_hero_walks()
    {
        Field.Begin(Enums.StageType.Normal, 0, 0, Field.Wave(0), Field.Wave(600));
        foreach (var (x, z) in new[] { (101, 0), (301, 0), (301, -150), (150, -150), (90, -90), (-95, 60) })
        {
            Field.Hero.Position = new(x, 0, z);
            field.Live(0.1f);
            // Nine tiles of 200 surround the multiple of 200 nearest the hero: (301, -150) gives
            // (400, -200). Both sides are sorted, as it does not matter which tile lies where.
            var (column, row) = (MathF.Round(x / 200f) * 200, MathF.Round(z / 200f) * 200);
            Assert.Equal(
                from i in (float[])[-200, 0, 200] from j in (float[])[-200, 0, 200] orderby i, j select (column + i, row + j),
                from tile in SceneMapControl.Instance.mapList let at = tile.Node.Position orderby at.X, at.Z select (at.X, at.Z));
        }
    }

    [Theory]
    [InlineData(90, 0)]
    [InlineData(0, 100)]
    [InlineData(120, 160)]
    public void Borders_hold_the_hero_however_far_he_walks(int width, int depth)
    {
        Field.Begin(Enums.StageType.Normal, width, depth, Field.Wave(0), Field.Wave(600));
        for (var i = 0; i < 6; i++)
        {
            // On a stage open along one axis the hero first goes 540 that way, so the borders must
            // still hold him far from the start.
            Field.Hero.Position += new Vector3(width > 0 ? 0 : 90, 0, depth > 0 ? 0 : 90);
            field.Live(0.1f);
        }
        var start = Field.Hero.Position;
        foreach (var way in new[] { Vector3.UnitX, -Vector3.UnitX, Vector3.UnitZ, -Vector3.UnitZ })
        {
            var (extent, along) = way.X != 0 ? (width, start.X) : (depth, start.Z);
            if (extent == 0)
                continue;
            Field.Hero.Position = start;
            field.World.Input.Stick = new(way.X, way.Z);
            for (var i = 0; i < 60; i++)
            {
                // Sixty steps of 2 make 120, more than the widest half extent of 80, so he is sure
                // to reach the border.
                Field.Hero.Position += way * 2;
                field.World.Tick(Field.Frame);
            }
            // The dot product measures how far he got in the direction pushed, so one range serves
            // both signs. A width of 90 allows 40 to 46.
            Assert.InRange(Vector3.Dot(Field.Hero.Position, way), extent / 2f - 5, extent / 2f + 1);
        }
    }

    [Theory]
    [InlineData(1.5f, 4)]
    [InlineData(2.5f, 8)]
    public void The_wall_of_an_arena_burns_three_times_a_second(float power, int damage)
    {
        Field.Begin(Enums.StageType.Normal, 0, 0, Field.Wave(0), Field.Wave(600));
        field.Live(0.1f);
        var wall = Library.Template("ArenaWall").Make();
        // Kept 100 away until the hero's health has been read.
        wall.Position = new(0, 0, 100);
        wall.Get<WallCollider>()!.InitData(power, new(20, 20, 20));
        // Once more, with a hero who can be hurt.
        GameInsideData.Instance.InitData(1, Enums.StageType.Normal);
        field.Live(0.1f);
        var health = Player.Instance.m_Struct.curHp;
        wall.Position = Field.Hero.Position;
        field.Live(2.1f);
        // Seven burns in 2.1 seconds: one on contact and six more at a third of a second each. At
        // power 1.5 that makes 28.
        Assert.Equal(7 * damage, health - Player.Instance.m_Struct.curHp);
        wall.Destroy();
    }
}
