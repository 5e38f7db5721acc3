using System.Numerics;

namespace Tovik.Core;

/// <summary>A card of the ring, on its way from one slot to the next.</summary>
public sealed class LoopScrollViewItem : Component
{
    private const float Seconds = 0.25f;

    /// <summary>The slot that it is in.</summary>
    public int index;

    private Group? canvasGroup;
    private Tween move;

    private Group Shade => canvasGroup ??= Get<Group>() ?? Node.Add<Group>();

    public void Put(int slot, Vector2 at, float scale, float alpha)
    {
        move.Stop();
        index = slot;
        Node.Area!.Offset = at;
        Node.Scale = new(scale);
        Shade.alpha = alpha;
    }

    /// <summary>Glides there; the last one, which comes back at the other end, jumps.</summary>
    public void MoveNew(int slot, Vector2 at, float scale, float alpha, bool last)
    {
        if (last)
        {
            Put(slot, at, scale, alpha);
            return;
        }
        move.Stop();
        index = slot;
        move = Node.Motion().OffsetTo(at, Seconds).Ease(Ease.Linear).With().ScaleTo(scale, Seconds).Ease(Ease.Linear).With().FadeTo(alpha, Seconds).Ease(Ease.Linear);
    }
}
