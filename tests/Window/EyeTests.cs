/*
 * Checks that Eye keeps things whose middle is outside the picture while a part of them may still
 * reach into it.
 */
using System.Numerics;
using Tovik.Window.Field;

namespace Tovik.Tests.Window;

/// <summary>What the renderer leaves out, without a window.</summary>
public sealed class EyeTests
{
    [Theory]
    [InlineData(1, 0)]
    [InlineData(-1, 0)]
    [InlineData(0, 1)]
    [InlineData(0, -1)]
    public void A_big_thing_is_drawn_as_long_as_a_part_of_it_is_in_the_picture(int x, int z)
    {
        const int Size = 10;
        using var game = GameWorld.Empty();
        var camera = new Camera();
        // The pitch of 0.927 is the angle whose tangent is 100 / 75, so the camera looks at the
        // origin.
        game.World.Scene.Add(new Node("Camera") { LocalPosition = new(0, 100, -75), LocalRotation = Quaternion.CreateFromYawPitchRoll(0, 0.927f, 0) }).Add(camera);
        var eye = new Eye(camera, game.World.Display.Canvas, game.World.Drawn);
        var (edge, away) = (eye.Target, new Vector3(x, 0, z));
        // Walks from the target in steps of 0.1 to the first point outside the picture.
        while (camera.Sees(edge, 0))
            edge += away * 0.1f;

        // At 0.9 of its size beyond the edge the thing still reaches in; at eight sizes it cannot.
        Assert.True(eye.Sees(edge + away * Size * 0.9f, Size));
        Assert.False(eye.Sees(edge + away * Size * 8, Size));
    }
}
