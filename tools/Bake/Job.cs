namespace Tovik.Bake;

/// <summary>One file to be baked.</summary>
/// <param name="File">Where it goes, below the output folder.</param>
/// <param name="Recipe">Everything the result depends on, as text; the file is redone when this changes.</param>
/// <param name="Make">Writes the file to the path it is given.</param>
public sealed record Job(string File, string Recipe, Action<string> Make);
