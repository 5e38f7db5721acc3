/*
 * Moves its node along X each step and counts touches.
 */
namespace Tovik.Benchmarks;

/// <summary>Flies back and forth and counts whom it hits.</summary>
internal sealed class Shot : Component
{
    private float way = 60;

    public int Hits { get; private set; }

    protected override void OnStep()
    {
        var at = Node.LocalPosition;
        // The side sets the sign, so a shot still past 45 next step keeps heading inward.
        if (MathF.Abs(at.X) > 45)
            way = at.X > 0 ? -60 : 60;
        Node.LocalPosition = at with { X = at.X + way * Clock.Step };
    }

    protected override void OnTouch(Shape own, Shape other) => Hits++;
}
