using System.Numerics;

namespace Tovik.Game;

/// <summary>The rectangle in which a boss is fought.</summary>
public readonly record struct BossArena(Vector3 Centre, Vector2 Size)
{
    /// <summary>The nearest place inside that keeps off the edges. Where there is no room for that, the middle.</summary>
    public Vector3 Keep(Vector3 place, float margin) =>
        place with { X = Keep(place.X, Centre.X, Size.X / 2 - margin), Z = Keep(place.Z, Centre.Z, Size.Y / 2 - margin) };

    /// <summary>Any place inside that keeps off the edges.</summary>
    public Vector3 Any(float margin) => Centre + new Vector3(Within(Size.X / 2 - margin), 0, Within(Size.Y / 2 - margin));

    private static float Keep(float at, float middle, float reach) => reach <= 0 ? middle : Math.Clamp(at, middle - reach, middle + reach);

    private static float Within(float reach) => reach <= 0 ? 0 : Rand.Float(-reach, reach);
}
