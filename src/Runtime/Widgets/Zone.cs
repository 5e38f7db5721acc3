namespace Tovik.Runtime.Widgets;

/// <summary>Takes presses without being seen.</summary>
public sealed class Zone : Widget
{
    public Zone() => touch = true;

    /// <summary>It only covers a change of pictures: who presses it means what comes after.</summary>
    public bool sheer;
}
