using Tovik.Runtime.Objects;

namespace Tovik.Runtime.Motion;

/// <summary>Where every motion begins: at the thing that moves.</summary>
public static class Moving
{
    /// <summary>Begins a motion, beside any that run already. It ends with its object, and goes on while that is inactive.</summary>
    public static Tween Motion(this Node node) => World.Current.Motions.Begin(node);

    public static Tween Motion(this Component component) => component.Node.Motion();

    /// <summary>Ends all motions of this object where they are.</summary>
    public static void Stop(this Node node) => World.Current.Motions.Stop(node);
}
