using Tovik.Runtime.Objects;

namespace Tovik.Runtime.Widgets;

/// <summary>A switch with two states; a click changes it.</summary>
public sealed class Toggle : Component, IClick
{
    /// <summary>Its state at first. Code sets <see cref="Value"/>.</summary>
    public bool chosen;

    public bool usable = true;

    /// <summary>Shown in the one state, and in the other.</summary>
    public Node? onMark;

    public Node? offMark;

    public event Action<bool>? Changed;

    public bool Value
    {
        get => chosen;
        set
        {
            var changed = chosen != value;
            chosen = value;
            Show();
            if (changed)
                Changed.Raise(value);
        }
    }

    protected internal override void OnEnable() => Show();

    public void OnPointerClick(Pointer pointer)
    {
        if (usable)
            Value = !Value;
    }

    private void Show()
    {
        onMark?.On = chosen;
        offMark?.On = !chosen;
    }
}
