namespace Tovik.Runtime.Widgets;

/// <summary>
/// A component that follows the finger from the moment it comes down on its object. The nearest one around the widget
/// under the finger is told.
/// </summary>
public interface IPress
{
    void OnPointerDown(Pointer pointer);

    /// <summary>The finger went up, wherever it is by now.</summary>
    void OnPointerUp(Pointer pointer) { }

    /// <summary>The finger left the object while it was down.</summary>
    void OnPointerExit(Pointer pointer) { }
}
