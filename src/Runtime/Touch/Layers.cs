using Tovik.Runtime.Content;

namespace Tovik.Runtime.Touch;

/// <summary>The numbered layers of shapes, and which of them touch each other: content/layers.csv.</summary>
public static class Layers
{
    private static readonly string[] Names = new string[32];
    private static readonly uint[] Pairs = new uint[32];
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

    /// <summary>Whether shapes of the two layers touch each other.</summary>
    public static bool Pair(int a, int b) => (Pairs[a] >> b & 1) != 0;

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
        var rows = File.ReadLines(file).Skip(1).Select(line => line.Split(',')).ToArray();
        foreach (var row in rows)
            Names[int.Parse(row[0])] = row[1];
        foreach (var row in rows)
            foreach (var other in row[2].Split('/', StringSplitOptions.RemoveEmptyEntries))
            {
                if (Array.IndexOf(Names, other) is not (>= 0 and var number))
                    throw new ContentError(file, 0, $"no layer \"{other}\"");
                Started[int.Parse(row[0])] |= 1u << number;
                Pairs[int.Parse(row[0])] |= 1u << number;
                Pairs[number] |= 1u << int.Parse(row[0]);
            }
    }
}
