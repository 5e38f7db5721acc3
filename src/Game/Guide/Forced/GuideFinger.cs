using System.Numerics;

namespace Tovik.Game;

/// <summary>The finger of a forced step and the shine around its control. Both stay with the control, wherever it moves.</summary>
public sealed class GuideFinger : Component
{
    /// <summary>With less room below the control the hand comes from above.</summary>
    private const float Room = 330;
    private const float Slant = 24;
    private const float OffMiddle = 0.2f;

    public Node frame = null!;
    public Node hand = null!;

    public void Follow(Node? control)
    {
        frame.On = hand.On = control != null;
        if (control?.Area is not { } area)
            return;
        var (middle, size) = (area.Middle, Vector2.Abs(area.Extent * new Vector2(control.WorldScale.X, control.WorldScale.Y)));
        frame.Area!.Size = size;
        frame.Area.Place = middle;
        // It comes from the side with more room, and leaves the control's words readable.
        var from = new Vector2(middle.X > Room ? -1 : 1, middle.Y - Room < -World.Current.Display.Canvas.Y / 2 ? 1 : -1);
        hand.Area!.Place = middle + from * size * OffMiddle;
        hand.Rotation = Turn.Roll(from.Y < 0 ? from.X * Slant : 180 - from.X * Slant);
    }
}
