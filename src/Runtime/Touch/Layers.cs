/*
 * Load turns the rows of a CSV file into two static tables indexed by layer number, and the other
 * methods only read them. Until it has run, Number throws for a layer's name and Starts is false
 * for every layer.
 */
using Tovik.Runtime.Content;

namespace Tovik.Runtime.Touch;

/// <summary>The numbered layers of shapes, and which of them touch each other: content/layers.csv.</summary>
public static class Layers
{
    private static readonly string[] Names = new string[32];
    /// <summary>
    /// One-sided: a bit is set for the layer whose row names the other, not the other way round.
    /// </summary>
    private static readonly uint[] Started = new uint[32];

    /// <summary>The bits of the named layers, for queries.</summary>
    public static uint Mask(params ReadOnlySpan<string> names)
    {
        var mask = 0u;
        foreach (var name in names)
            mask |= 1u << Number(name);
        return mask;
    }

    public static int Number(string name) => Array.IndexOf(Names, name) is >= 0 and var number ? number : throw new KeyNotFoundException($"No layer \"{name}\"");

    /// <summary>Whether this layer's shapes look for those of others; the others wait to be found.</summary>
    internal static bool Starts(int layer) => Started[layer] != 0;

    internal static uint StartedBy(int layer) => Started[layer];

    internal static bool TryFind(string name, Action<int> found)
    {
        var number = Array.IndexOf(Names, name);
        if (number >= 0)
            found(number);
        return number >= 0;
    }

    internal static void Load(string file)
    {
        // The heading is skipped after numbering, so errors give the line as counted in the file.
        var rows = File.ReadLines(file).Select((text, index) => (Cells: text.Split(','), Line: index + 1)).Skip(1).ToArray();
        foreach (var (cells, line) in rows)
            Names[cells.Length == 3 && uint.TryParse(cells[0], out var number) && number < Names.Length
                ? number
                : throw new ContentError(file, line, $"\"{string.Join(',', cells)}\" is no layer from 0 to {Names.Length - 1}")] = cells[1];
        // A second pass, since a row may name a layer that is listed further down.
        foreach (var (cells, line) in rows)
            foreach (var other in cells[2].Split('/', StringSplitOptions.RemoveEmptyEntries))
            {
                if (Array.IndexOf(Names, other) is not (>= 0 and var touched))
                    throw new ContentError(file, line, $"no layer \"{other}\"");
                // With wall as 5 and crate as 6, the row "3,shot,wall/crate" makes Started[3] 32 +
                // 64 = 96.
                Started[Number(cells[1])] |= 1u << touched;
            }
    }
}
