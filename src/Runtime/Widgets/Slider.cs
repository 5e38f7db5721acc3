using System.Numerics;
using Tovik.Runtime.Objects;

namespace Tovik.Runtime.Widgets;

/// <summary>A bar with a value that the finger or code sets. Whoever listens is told in both cases.</summary>
public sealed class Slider : Component, IPress, IDrag
{
    /// <summary>Its value at first. Code sets <see cref="Value"/>.</summary>
    public float start;

    public float low;
    public float high = 1;

    /// <summary>Only whole numbers.</summary>
    public bool steps;

    public bool usable = true;

    /// <summary>Filled up to the value.</summary>
    public Image? bar;

    /// <summary>Stands at the value.</summary>
    public Node? handle;

    public event Action<float>? Changed;

    public float Value
    {
        get => start;
        set
        {
            var next = Math.Clamp(steps ? MathF.Round(value) : value, low, Math.Max(low, high));
            var changed = next != start;
            start = next;
            Show();
            if (changed)
                Changed.Raise(next);
        }
    }

    private float Share => high > low ? (start - low) / (high - low) : 0;

    protected internal override void OnEnable() => Show();

    public bool Wants(Vector2 move) => MathF.Abs(move.X) >= MathF.Abs(move.Y);

    public void OnPointerDown(Pointer pointer) => Follow(pointer);

    public void OnDrag(Pointer pointer) => Follow(pointer);

    /// <summary>One step for a key.</summary>
    internal void Nudge(float way)
    {
        if (usable)
            Value += way * (steps ? 1 : (high - low) / 10);
    }

    private void Follow(Pointer pointer)
    {
        if (!usable)
            return;
        var area = Area.Of(Node);
        Value = low + (high - low) * (area.ToLocal(pointer.Point).X - area.Low.X) / Math.Max(1, area.Extent.X);
    }

    private void Show()
    {
        bar?.fill = Share;
        if (handle?.Area is { } place)
            place.Anchor = new Vector4(Share, place.Anchor.Y, Share, place.Anchor.W);
    }
}
