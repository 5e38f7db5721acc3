namespace Tovik.Runtime.Widgets;

/// <summary>A component that is told when the finger came down and went up on its object without dragging anything else.</summary>
public interface IClick
{
    void OnPointerClick(Pointer pointer);
}
