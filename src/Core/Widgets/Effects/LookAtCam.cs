/*
 * Turns the object about its X axis alone, towards the camera, at an interval drawn anew on each
 * enabling.
 */
using System.Numerics;

namespace Tovik.Core;

/// <summary>Tilts an object towards the camera, a few times a second.</summary>
public sealed class LookAtCam : Component
{
    private float cdTime;
    private float interival;

    /// <summary>
    /// Starting with the wait already full lets the first frame that has a camera turn it.
    /// </summary>
    protected override void OnEnable() => cdTime = interival = Rand.Float(0.3f, 0.5f);

    protected override void OnFrame()
    {
        if ((cdTime += GameTime.Delta) < interival || World.Current.Drawn.Camera is not { } camera)
            return;
        cdTime = 0;
        var look = Turn.Look(camera.Node.Position - Node.Position);
        Node.Rotation = Quaternion.Normalize(new(-look.X, 0, 0, look.W));
    }
}
