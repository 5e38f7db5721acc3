using System.Numerics;

namespace Tovik.Runtime.Touch;

/// <summary>Where a ray met a shape.</summary>
public readonly record struct Hit(Shape Shape, Vector3 Point, float Distance);
