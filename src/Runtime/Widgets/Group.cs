using Tovik.Runtime.Drawing;
using Tovik.Runtime.Objects;

namespace Tovik.Runtime.Widgets;

/// <summary>Fades everything on and below its object, and can keep presses away from it.</summary>
public sealed class Group : Component, IOwnNode, IFaded
{
    public float alpha = 1;

    /// <summary>Whether presses reach what is here and below.</summary>
    public bool touch = true;

    float IFaded.Alpha { get => alpha; set => alpha = value; }

    protected internal override void OnEnable() => Area.Of(Node).Group = this;

    protected internal override void OnDisable()
    {
        if (Node.Area?.Group == this)
            Node.Area.Group = null;
    }
}
