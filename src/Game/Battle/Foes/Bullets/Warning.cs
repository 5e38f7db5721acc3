using System.Numerics;

namespace Tovik.Game;

/// <summary>A mark on the ground where it is going to hurt. Its inside fills up until the moment that it does.</summary>
public sealed class Warning : Component
{
    /// <summary>What fills it, and the share of its size with which that begins.</summary>
    public Node? fill;
    public Vector3 from;

    /// <summary>A circle, as wide as the harm whatever the size of who brings it.</summary>
    public void Around(float radius, float seconds) => Show(new(radius / Outer), seconds);

    /// <summary>A strip as long as the way.</summary>
    public void Ahead(float length, float seconds) => Show(Node.Scale with { Z = length / Outer }, seconds);

    public void Hide() => Node.On = false;

    private float Outer => Node.Parent?.WorldScale.X ?? 1;

    private void Show(Vector3 size, float seconds)
    {
        Node.Scale = size;
        Node.On = true;
        if (fill == null)
            return;
        fill.Stop();
        fill.Scale = from;
        fill.Motion().ScaleTo(1, seconds).Ease(Ease.Linear);
    }
}
