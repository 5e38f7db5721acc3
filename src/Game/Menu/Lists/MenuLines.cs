namespace Tovik.Game;

/// <summary>What the lists of the menu say of its screens.</summary>
public static class MenuLines
{
    /// <summary>Every red point and feature button that a line gives its meaning, with the screen to which it leads.</summary>
    public static IEnumerable<(Enum Sign, Enum Screen)> Signs => [.. Markers.Signs, .. FeatureButton.Signs];
}
