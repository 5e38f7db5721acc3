namespace Tovik.Core;

/// <summary>A bubble or panel that goes away when the player presses anywhere else, or moves with the wheel what it points at.</summary>
public class ClosesOutside : Component
{
    protected override void OnEnable() => World.Current.Keys.Bubbles.Add(Node);

    protected override void OnDisable() => World.Current.Keys.Bubbles.Remove(Node);

    protected override void OnFrame()
    {
        var pointer = World.Current.Pointer;
        if ((pointer.Pressed || World.Current.Input.Wheel != 0) && !Keeps(pointer.Top(pointer.Point)?.Node))
            Node.On = false;
    }

    /// <summary>Whether a press on that object leaves it open.</summary>
    protected virtual bool Keeps(Node? pressed)
    {
        for (; pressed != null; pressed = pressed.Parent)
            if (pressed == Node)
                return true;
        return false;
    }
}
