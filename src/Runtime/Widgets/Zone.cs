namespace Tovik.Runtime.Widgets;

/// <summary>Takes presses without being seen.</summary>
public sealed class Zone : Widget
{
    public Zone() => touch = true;
}
