namespace Tovik.Game;

/// <summary>All lines in which the menu speaks of its screens.</summary>
public static class MenuLines
{
    private static IEnumerable<IMenuLine> All =>
    [
        .. Markers.Lines, .. FeatureButton.Lines, .. WindowNodeControl.Lines, .. Loads.All,
    ];

    /// <summary>Every red point and feature button that a line gives its meaning, with the screen to which it leads.</summary>
    public static IEnumerable<(Enum Sign, Enum Screen)> Signs => [.. Markers.Signs, .. FeatureButton.Signs];

    /// <summary>What the lines of these screens lack.</summary>
    public static IEnumerable<(Enum Screen, string Lacks)> Unfinished(IReadOnlySet<Enum> screens) =>
        All.Where(line => line.Lacks != null && screens.Contains(line.LeadsTo.Id)).Select(line => (line.LeadsTo.Id, line.Lacks!));
}
