namespace Tovik.Game;

/// <summary>
/// A line of one of the menu's lists. It may name a screen that is still to come, and counts for nothing until then. Once the
/// screen is there the line must be whole, or the build fails.
/// </summary>
public interface IMenuLine
{
    Destination LeadsTo { get; }

    /// <summary>What is still to be written in that line; null when it is whole.</summary>
    string? Lacks { get; }
}
