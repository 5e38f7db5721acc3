using System.Numerics;

namespace Tovik.Core;

// Where things are on the overlay: units from its middle, y up.
public sealed partial class UIDynamicEffectMgr
{
    private Vector2 Size => Node.Area!.Extent;

    public Vector2 GetCanvasSizeDelta() => Size;

    /// <summary>Where a point of the field is seen, by the main camera unless another one is given.</summary>
    public Vector2 WorldToScreen(Vector3 pos, Camera? targetCamera = null) =>
        (targetCamera ?? World.Current.Drawn.Camera)?.ToCanvas(pos) ?? Vector2.Zero;

    public Vector2 WorldToScreen(Node trans, Camera? targetCamera = null) => WorldToScreen(trans.Position, targetCamera);

    /// <summary>Where a widget of any screen is.</summary>
    public Vector2 UIAnchoredPositionChange(Node trans) => UIAnchoredPositionChange(trans.Position);

    public Vector2 UIAnchoredPositionChange(Vector3 pos) => Node.Area!.ToLocal(new(pos.X, pos.Y));

    /// <summary>Where a pixel of the window is.</summary>
    public Vector2 ScreenPointToAnchoredPosition(Vector2 screenPoint) => Node.Area!.ToLocal(World.Current.Display.ToCanvas(screenPoint));

    /// <summary>Where one widget is, seen from another.</summary>
    public Vector2 CalPositionAt(Node from, Node at) => at.Area!.ToLocal(from.Area!.Place);

    public Vector2 UIAnchoredPositionChange_2(Node trans, Node? targetRect = null) => CalPositionAt(trans, targetRect ?? Node);

    /// <summary>Whether any of a widget of that size can be seen.</summary>
    public bool CheckInsideScreen(Node trans, Vector2 sizeDlta)
    {
        var (at, edge) = (Vector2.Abs(UIAnchoredPositionChange(trans)), (sizeDlta + Size) / 2);
        return at.X < edge.X && at.Y < edge.Y;
    }
}
