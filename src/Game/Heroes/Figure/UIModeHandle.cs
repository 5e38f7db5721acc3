using System.Numerics;

namespace Tovik.Game;

/// <summary>Turns a figure that is dragged. Being flat, it turns like a card.</summary>
public sealed class UIModeHandle : Component, IDrag
{
    private const float Narrowest = 1 / 3f;

    public Node mode = null!;
    public float starAngle_y;

    /// <summary>Degrees for each unit of the canvas.</summary>
    public float rotateSpeed = 0.3f;

    private float angle;

    public bool Wants(Vector2 move) => MathF.Abs(move.X) > MathF.Abs(move.Y);

    public void OnDrag(Pointer pointer) => TurnTo(angle - rotateSpeed * pointer.Move.X);

    public void TurnBack() => TurnTo(starAngle_y);

    protected override void OnEnable() => TurnBack();

    private void TurnTo(float degrees)
    {
        angle = degrees;
        var width = MathF.Cos(float.DegreesToRadians(angle));
        mode.Scale = mode.Scale with { X = mode.Scale.Y * MathF.CopySign(MathF.Max(MathF.Abs(width), Narrowest), width) };
    }
}
