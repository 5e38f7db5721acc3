using System.Globalization;

namespace Tovik.Game;

/// <summary>How strong a player is when he first reaches a stage: what the waves are balanced for.</summary>
public static class Growth
{
    private static readonly Lazy<float[][]> Rows = new(static () =>
        [.. File.ReadLines(Path.Combine(Library.Folder, "growth.csv")).Skip(1)
            .Select(line => line.Split(',').Select(cell => float.Parse(cell, CultureInfo.InvariantCulture)).ToArray())]);

    public static int PowerAt(int stage) => At(stage, 1);

    public static int HpAt(int stage) => At(stage, 2);

    private static int At(int stage, int column)
    {
        var rows = Rows.Value;
        var next = Array.FindIndex(rows, row => row[0] >= stage);
        if (next <= 0)
            return (int)(next < 0 ? rows[^1] : rows[0])[column];
        var (low, high) = (rows[next - 1], rows[next]);
        return (int)MathF.Round(low[column] + (high[column] - low[column]) * (stage - low[0]) / (high[0] - low[0]));
    }
}
