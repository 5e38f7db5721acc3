using System.Numerics;

namespace Tovik.Core;

/// <summary>An arrow at the edge of the canvas that points to a treasure box.</summary>
public sealed class UIBoxHint : Component
{
    public Node directionTrans = null!;

    /// <param name="eulerAngleVec">How the way from the hero to the box is turned on the ground, in degrees.</param>
    public void SetDirection(Vector2 pos, Vector3 eulerAngleVec)
    {
        Node.Area!.Offset = pos;
        directionTrans.LocalRotation = Turn.Roll(-eulerAngleVec.Y);
    }
}
