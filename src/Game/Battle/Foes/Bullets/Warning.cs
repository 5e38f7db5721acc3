using System.Numerics;

namespace Tovik.Game.Battle;

/// <summary>A mark on the ground where it is going to hurt. Its inside fills up until the moment that it does.</summary>
public sealed class Warning : Component
{
    /// <summary>What fills it, and the share of its size with which that begins.</summary>
    public Node? fill;
    public Vector3 from;

    public void Show(float seconds)
    {
        Node.On = true;
        if (fill == null)
            return;
        fill.Stop();
        fill.Scale = from;
        fill.Motion().ScaleTo(1, seconds).Ease(Ease.Linear);
    }

    public void Hide() => Node.On = false;
}
