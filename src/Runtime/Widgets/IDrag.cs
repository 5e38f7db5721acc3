namespace Tovik.Runtime.Widgets;

/// <summary>A component that can be dragged. The nearest one around the pressed widget that wants the movement gets it.</summary>
public interface IDrag
{
    /// <summary>Whether it follows a finger that begins to move like this; else the next one around is asked.</summary>
    bool Wants(System.Numerics.Vector2 move) => true;

    void OnDragBegin(Pointer pointer) { }

    void OnDrag(Pointer pointer);

    void OnDragEnd(Pointer pointer) { }
}
