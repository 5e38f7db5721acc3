using Tovik.Runtime.Objects;
using Tovik.Runtime.Widgets;

namespace Tovik.Runtime.Drawing;

/// <summary>Something that is seen on the field. The window draws whatever is enabled.</summary>
public abstract class Visual : Component, IOwnNode, ITinted
{
    private Drawn? drawn;

    public Color tint = Color.White;

    /// <summary>Adds its light to what is behind it.</summary>
    public bool glow;

    /// <summary>Higher ones are drawn above others of the same kind, whatever their depth.</summary>
    public int order;

    Color ITinted.Tint { get => tint; set => tint = value; }

    /// <summary>Counts up with each one that is enabled: of two at the same place the later one is drawn above.</summary>
    public int Turn { get; internal set; }

    public bool IsFaint { get; private set; }

    internal int Seat { get; set; }

    protected internal override void OnEnable()
    {
        drawn = Node.Parent?.Up<Showcase>()?.Drawn ?? World.Current.Drawn;
        IsFaint = Node.Up<IFaint>() != null;
        drawn.Add(this);
    }

    protected internal override void OnDisable()
    {
        drawn?.Remove(this);
        drawn = null;
    }
}
