/*
 * Moves its node along X at constant speed and turns it once it has passed an edge.
 */
namespace Tovik.Benchmarks;

/// <summary>Goes back and forth between two edges.</summary>
internal class Shuttle(float speed, float edge) : Component
{
    private float way = speed;

    /// <summary>
    /// Points back to the middle instead of flipping: at 61 with edge 60, both 5 and -5 give -5.
    /// </summary>
    public static float Turned(float way, float at, float edge) => MathF.Abs(at) > edge ? MathF.CopySign(way, -at) : way;

    protected override void OnStep()
    {
        var at = Node.LocalPosition;
        way = Turned(way, at.X, edge);
        Node.LocalPosition = at with { X = at.X + way * Clock.Step };
    }
}
