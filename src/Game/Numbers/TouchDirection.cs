/*
 * Ways of a move; None, the default, has a zero vector in Touch2048.WayOf.
 */
namespace Tovik.Game;

public enum TouchDirection
{
    None,
    Up,
    Down,
    Left,
    Right,
}
