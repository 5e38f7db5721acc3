using System.Numerics;

namespace Tovik.Game;

/// <summary>Makes one move of each drag on the board, as soon as the finger has gone far enough.</summary>
public sealed class Touch2048 : Component, IPress, IDrag
{
    /// <summary>Units from where the finger came down.</summary>
    public float sensitivity = 40;

    private Vector2 from;
    private bool isDecided;

    private MiniGames2048Dlg Board => Node.Up<MiniGames2048Dlg>()!;

    public void OnPointerDown(Pointer pointer) => (from, isDecided) = (pointer.Point, false);

    public void OnDrag(Pointer pointer)
    {
        var way = pointer.Point - from;
        if (isDecided || way.Length() < sensitivity)
            return;
        isDecided = true;
        Board.CubeSlide(Toward(way));
    }

    /// <summary>The longer way counts.</summary>
    public static TouchDirection Toward(Vector2 way) => Math.Abs(way.X) > Math.Abs(way.Y)
        ? way.X < 0 ? TouchDirection.Left : TouchDirection.Right
        : way.Y < 0 ? TouchDirection.Down : TouchDirection.Up;

    public static Vector2 WayOf(TouchDirection direction) => direction switch
    {
        TouchDirection.Left => -Vector2.UnitX,
        TouchDirection.Right => Vector2.UnitX,
        TouchDirection.Up => Vector2.UnitY,
        TouchDirection.Down => -Vector2.UnitY,
        _ => Vector2.Zero,
    };
}
