using System.Numerics;

namespace Tovik.Core;

/// <summary>Keeps an object's angles in the world, whatever its parents do.</summary>
public sealed class LockedEulerAngle : Component
{
    /// <summary>Degrees about each axis.</summary>
    public Vector3 targetAngle;

    protected override void OnFrame() => Node.Rotation = Turn.Degrees(targetAngle);
}
