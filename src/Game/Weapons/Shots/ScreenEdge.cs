using System.Numerics;

namespace Tovik.Game;

/// <summary>The edges of what is seen, off which some shots bounce.</summary>
internal static class ScreenEdge
{
    /// <summary>True when something stands at an edge and would leave; its way then leads back in.</summary>
    public static bool TurnsBack(Vector3 at, ref Vector3 way)
    {
        if (World.Current.Drawn.Camera is not { } camera)
            return false;
        var seen = camera.ToViewport(at);
        var back = new Vector3(Inward(seen.X, way.X), way.Y, Inward(seen.Y, way.Z));
        if (back == way)
            return false;
        way = back;
        return true;
    }

    private static float Inward(float seen, float way) => seen <= 0 ? MathF.Abs(way) : seen >= 1 ? -MathF.Abs(way) : way;
}
