/*
 * Moves a node around the origin frame by frame, and stretches and leans its sprite with the same
 * sine that lifts it; the starting x shifts that sine, so creatures hop out of step.
 */
namespace Tovik.Benchmarks;

/// <summary>Circles around the middle in little hops.</summary>
internal sealed class Hopper : Component
{
    private Sprite sprite = null!;
    private float pace;

    protected override void OnStart()
    {
        sprite = Get<Sprite>()!;
        pace = Node.LocalPosition.X;
    }

    protected override void OnFrame()
    {
        var at = Node.LocalPosition;
        // An angle: at distance 40, 0.2 radians a second. The floor of 1 prevents division by
        // zero.
        var step = 8 * GameTime.Delta / MathF.Max(1, at.Length());
        var swing = (float)Math.Sin(GameTime.Now * 7 + pace);
        var hop = MathF.Abs(swing);
        Node.LocalPosition = new(at.X + at.Z * step, hop * 0.8f, at.Z - at.X * step);
        Node.Scale = new(1.06f - hop * 0.1f, 0.94f + hop * 0.1f, 1);
        sprite.lean = swing * 5;
    }
}
