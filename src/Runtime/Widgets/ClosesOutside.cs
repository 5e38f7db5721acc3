using Tovik.Runtime.Objects;

namespace Tovik.Runtime.Widgets;

/// <summary>A bubble or panel that goes away when the player presses anywhere else, turns the wheel, or leads the highlight away.</summary>
public class ClosesOutside : Component
{
    protected internal override void OnEnable() => World.Current.Keys.Bubbles.Add(this);

    protected internal override void OnDisable() => World.Current.Keys.Bubbles.Remove(this);

    protected internal override void OnFrame()
    {
        var (pointer, keys) = (World.Current.Pointer, World.Current.Keys);
        if ((pointer.Pressed || World.Current.Input.Wheel != 0) && !Keeps(pointer.Top(pointer.Point)?.Node) || keys.Moves && !Keeps(keys.Highlighted))
            Node.On = false;
    }

    /// <summary>Whether a press on that object leaves it open.</summary>
    protected internal virtual bool Keeps(Node? pressed) => Pointer.IsAround(Node, pressed);
}
