namespace Tovik.Game;

/// <summary>A draw whose odds are shown.</summary>
/// <param name="probalityId">The row that holds all it can bring.</param>
/// <param name="showStrList">The rate of each quality, from the lowest up; "0" hides one.</param>
/// <param name="regularList">What it brings for sure.</param>
public sealed record ProbalityShowMes(int probalityId, List<string> showStrList, List<PropItem> regularList);
