using System.Numerics;

namespace Tovik.Game;

/// <summary>Grows out of the ground when it appears, and can sink back into it.</summary>
public sealed class Sprouting : Component
{
    private const float Time = 0.7f;

    /// <summary>Ends an object at once; only what has sprouted in it is still seen sinking.</summary>
    public static void Sink(Node? holder)
    {
        if (!holder.Exists())
            return;
        foreach (var part in holder.FindAll<Sprouting>())
        {
            var node = part.Node;
            node.MoveTo(null);
            node.Stop();
            node.Motion().Real().ScaleTo(0, Time).Ease(Ease.InQuad).Then(node.Destroy);
        }
        holder.Destroy();
    }

    protected override void OnWake()
    {
        Node.Scale = Vector3.Zero;
        Node.Motion().ScaleTo(1, Time).Ease(Ease.OutBack);
    }
}
