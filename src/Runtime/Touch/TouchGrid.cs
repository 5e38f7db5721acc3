namespace Tovik.Runtime.Touch;

/// <summary>Who touches whom.</summary>
public sealed class TouchGrid
{
    internal void Step(float seconds) => _ = seconds;
}
