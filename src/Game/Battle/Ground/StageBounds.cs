using System.Numerics;

namespace Tovik.Game;

/// <summary>
/// How far a stage reaches: an axis is open, or closed at half its extent to either side. It knows the places around the
/// hero at which something may appear.
/// </summary>
public sealed class StageBounds(int x, int z)
{
    private const int Margin = 5;
    private const int Spacing = 2;
    private const int Tries = 3;

    private readonly List<Vector3> allCreatePosList = Grid(x, z);
    private readonly List<Vector3> boundsSpawnPosList = [];

    public int X { get; } = x;
    public int Z { get; } = z;
    public bool IsOpen => X <= 0 && Z <= 0;
    public bool IsClosed => X > 0 && Z > 0;

    /// <summary>The hero runs along x, between two borders.</summary>
    public bool IsAlongX => X <= 0 && Z > 0;
    public bool IsAlongZ => X > 0 && Z <= 0;

    /// <summary>In a closed arena: which places are farther from the hero than a distance. The middle counts when none is.</summary>
    public void KeepAway(Vector3 hero, float distance, int margin = 0)
    {
        if (!IsClosed)
            return;
        if (distance > X - margin && distance > Z - margin)
            Debugger.LogError("内环比封闭地图大");
        boundsSpawnPosList.Clear();
        foreach (var place in allCreatePosList)
            if (Vector3.DistanceSquared(place, hero) > distance * distance)
                boundsSpawnPosList.Add(place);
        if (boundsSpawnPosList.Count == 0)
            boundsSpawnPosList.Add(Vector3.Zero);
    }

    /// <summary>The nearest place that the hero can walk to.</summary>
    public Vector3 Keep(Vector3 place) => place with { X = Keep(place.X, X), Z = Keep(place.Z, Z) };

    /// <summary>
    /// A place around the hero within the range, at least a margin away from the borders of a corridor. Of several it is the
    /// one that lies most in the way he runs.
    /// </summary>
    public Vector3 Around(Vector3 hero, Vector2 range, int margin, Vector3 heading = default)
    {
        var place = Anywhere(hero, range, margin);
        for (var i = 1; i < Tries && heading != Vector3.Zero; i++)
            if (Anywhere(hero, range, margin) is var other && Vector3.Dot(Vector3.Normalize(other - hero) - Vector3.Normalize(place - hero), heading) > 0)
                place = other;
        return place;
    }

    private Vector3 Anywhere(Vector3 hero, Vector2 range, int margin)
    {
        if (IsClosed)
            return Rand.Pick(boundsSpawnPosList);
        var away = Rand.Float(range.X, range.Y);
        if (IsOpen)
            return hero + Direction(Rand.Int(-180, 180)) * away;
        if (Rand.Int(0, 100) >= 50)
            away = -away;
        return IsAlongX
            ? new(hero.X + away, hero.Y, Across(Z, margin))
            : new(Across(X, margin), hero.Y, hero.Z + away);
    }

    public static Vector3 Direction(float degrees)
    {
        var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
        return new(sin, 0, cos);
    }

    private static float Keep(float at, int extent) => extent > 0 ? Math.Clamp(at, Margin - extent / 2f, extent / 2f - Margin) : at;

    private static float Across(int extent, int margin) => Rand.Float(-extent / 2f + margin, extent / 2f - margin);

    private static List<Vector3> Grid(int x, int z)
    {
        List<Vector3> places = [];
        for (var i = -x / 2 + Margin; i <= x / 2 - Margin; i += Spacing)
            for (var j = -z / 2 + Margin; j <= z / 2 - Margin; j += Spacing)
                places.Add(new(i, 0, j));
        return places;
    }
}
