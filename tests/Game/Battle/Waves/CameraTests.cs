/*
 * Checks what the player sees and steers by: where the camera stands over the stage, how it grows,
 * shakes and returns from a story, and how the on-screen stick answers a finger. The tests move
 * the hero or feed the world's input, let some ticks pass and compare positions, since the camera
 * and the stick change only as the world lives on. The second wave at 600 keeps a run from ending
 * meanwhile.
 */
using System.Numerics;

namespace Tovik.Tests.Game.Battle.Waves;

public sealed class CameraTests : IDisposable
{
    private readonly Field field = new();

    public void Dispose()
    {
        field.Dispose();
        Assert.Empty(field.Errors);
    }

    /// <summary>
    /// The view stops 15 short of a border: a width of 100 gives 50 - 15 = 35, a depth of 140 gives
    /// 70 - 15 = 55. A width of 20 leaves no room, so the view stays at 0. An extent of 0 means no
    /// border, and the hero is followed to (33, 44).
    /// </summary>
    [Theory]
    [InlineData(100, 0, 200, 0, 35, 0)]
    [InlineData(100, 0, -200, 0, -35, 0)]
    [InlineData(20, 0, 9, 0, 0, 0)]
    [InlineData(0, 140, 0, 200, 0, 55)]
    [InlineData(0, 0, 33, 44, 33, 44)]
    public void The_picture_stays_inside_the_stage(int width, int depth, float x, float z, float seenX, float seenZ)
    {
        Field.Begin(Enums.StageType.Normal, width, depth, Field.Wave(0), Field.Wave(600));
        var camera = CameraFollow.Instance;
        // Nobody walks out of a stage; the camera would still not follow.
        Player.Instance.Enabled = false;
        Field.Hero.Get<Body>()!.Enabled = false;
        Field.Hero.Position = new(x, 0, z);
        field.Live(2);
        Assert.Equal(seenX, camera.Node.Position.X, 0.1f);
        // The camera stands back from the point it looks at by its distance along Z.
        Assert.Equal(seenZ - camera.distance, camera.Node.Position.Z, 0.1f);
    }

    [Fact]
    public void Its_size_eases_from_wave_to_wave_and_nobody_is_seen_arriving()
    {
        Field.Begin(Enums.StageType.Normal, 0, 0, Field.Wave(0), Field.Wave(600));
        field.Live(1);
        var camera = CameraFollow.Instance;
        Assert.Equal(1, camera.SetCameraSize(0));
        // The new size is returned at once, but the height only starts to climb: at most 5 in the
        // first 0.2 seconds, the full 1.25 times after twelve more.
        Assert.Equal(1.25f, camera.SetCameraSize(3));
        var before = camera.Node.Position.Y;
        field.Live(0.2f);
        Assert.InRange(camera.Node.Position.Y, before, before + 5);
        field.Live(12);
        Assert.Equal(camera.height * 1.25f, camera.Node.Position.Y, 0.3f);
        Assert.Equal(camera.fogDistance[2].X, World.Current.Drawn.FogStart, 0.3f);
        // The corners are the farthest ground in the picture, so checking them covers all of it.
        // The 50 matches the first value of spawnerVector2 in Field.Wave; grown by 1.25, with 1 to
        // spare, the limit is 63.5.
        foreach (var corner in new Vector2[] { new(0, 0), new(0, 1), new(1, 1), new(1, 0) })
            Assert.True(Vector3.Distance(World.Current.Drawn.Camera!.ToGround(corner), Field.Hero.Position) < 50 * 1.25f + 1);
    }

    [Fact]
    public void It_comes_to_rest_over_the_hero_after_a_story()
    {
        Field.Begin(Enums.StageType.Normal, 0, 0, Field.Wave(0), Field.Wave(600));
        field.Live(1);
        var camera = CameraFollow.Instance;
        camera.MoveToBossAround(default, new(0, 0, 20), 0.2f);
        field.Live(0.5f);
        // The hero moves while the camera is away, so it must return to where he is now, not to
        // where it left him.
        Field.Hero.Position += new Vector3(30, 0, 0);
        camera.MoveToPlayerUp(0.2f);
        field.Live(0.3f);
        var place = camera.Node.Position;
        Assert.Equal(Field.Hero.Position.X, place.X, 0.1f);
        for (var i = 0; i < 10; i++)
        {
            field.Live(Field.Frame);
            // Catches a jump in the frames after the move ends, when the camera follows the hero
            // again.
            Assert.Equal(0, Vector3.Distance(place, camera.Node.Position), 0.1f);
        }
    }

    [Fact]
    public void It_knows_what_lies_beyond_the_edges_of_its_picture()
    {
        Field.Begin(Enums.StageType.Normal, 0, 0, Field.Wave(0), Field.Wave(600));
        field.Live(1);
        var camera = World.Current.Drawn.Camera!;
        foreach (var way in new Vector2[] { new(-1, 0.9f), new(1, -0.9f), new(0, 1), new(0, -1) })
        {
            // Picture coordinates run from 0 to 1 with the middle at 0.5. For (-1, 0.9) the factor
            // 0.52 gives x = -0.02, just outside, and 0.49 gives 0.01, just inside. A point just
            // outside is seen only when a margin of 4 is allowed.
            var beyond = camera.ToGround(new Vector2(0.5f) + way * 0.52f);
            Assert.True(camera.Sees(camera.ToGround(new Vector2(0.5f) + way * 0.49f), 0));
            Assert.Equal((false, true), (camera.Sees(beyond, 0), camera.Sees(beyond, 4)));
        }
    }

    [Fact]
    public void A_shock_shakes_the_picture_and_leaves_it_where_it_was()
    {
        Field.Begin(Enums.StageType.Normal, 0, 0, Field.Wave(0), Field.Wave(600));
        field.Live(1);
        var camera = CameraFollow.Instance;
        var still = camera.Node.Position;
        camera.Shake(2, 0.5f);
        var farthest = 0f;
        for (var i = 0; i < 10; i++)
        {
            field.Live(0.05f);
            // A single look could catch the camera near its resting place, so the widest swing of
            // ten is kept.
            farthest = Math.Max(farthest, Vector3.Distance(still, camera.Node.Position));
        }
        Assert.InRange(farthest, 0.5f, 3);
        field.Live(0.5f);
        Assert.Equal(0, Vector3.Distance(still, camera.Node.Position), 0.01f);
    }

    [Fact]
    public void The_stick_trails_the_finger_and_lets_go_when_the_run_stops()
    {
        Field.Begin(Enums.StageType.Normal, 0, 0, Field.Wave(0), Field.Wave(600));
        field.Live(0.5f);
        var stick = Joystick.Instance!;
        var walks = new List<bool>();
        Player.Instance.OnPlayerMoveState += walks.Add;
        field.World.Input.Press(new(0, -400));
        field.Live(Field.Frame);
        Assert.True(stick.center.On);
        Assert.Equal(Vector2.Zero, stick.direction);
        field.World.Input.Move(new(300, -400));
        field.Live(Field.Frame);
        Assert.Equal(Vector2.UnitX, stick.direction);
        Assert.Equal(new(300, -400), stick.knob.Area!.Place);
        // The knob stays under the finger and drags the centre behind it, at a distance of the
        // centre's width times the range.
        Assert.Equal(300 - stick.center.Area!.Size.X * stick.range, stick.center.Area.Place.X, 0.01f);

        GameManager.Instance.PauseGame();
        field.Live(0.1f);
        Assert.False(stick.center.On);
        Assert.Equal(Vector2.Zero, stick.direction);
        // The finger is still down, so the stick comes back without a new press.
        GameManager.Instance.ContinueGame();
        field.Live(0.1f);
        Assert.True(stick.center.On);
        field.World.Input.Release();
        field.Live(0.1f);
        // In order: the drag, the pause, the run going on, the release.
        Assert.Equal([true, false, true, false], walks);
    }

    [Fact]
    public void Who_steers_with_keys_can_click_meanwhile()
    {
        Field.Begin(Enums.StageType.Normal, 0, 0, Field.Wave(0), Field.Wave(600));
        field.World.Input.Stick = Vector2.UnitX;
        field.Live(0.5f);
        field.World.Input.Press(new(-300, 800));
        field.Live(0.1f);
        // While keys steer, a press neither brings up the on-screen stick nor changes the
        // direction.
        Assert.Equal((Vector2.UnitX, false), (Joystick.Instance!.direction, Joystick.Instance.center.On));
    }
}
