namespace Tovik.Bake.Sounds;

/// <summary>The sine of a phase that runs from 0 to 1, from a table: a tune asks for it a billion times.</summary>
public static class Turn
{
    private const int Size = 4096;
    private static readonly float[] Table = [.. Enumerable.Range(0, Size + 1).Select(i => (float)Math.Sin(Math.Tau * i / Size))];

    /// <param name="phase">At least 0; whole turns do not count.</param>
    public static float Sine(float phase)
    {
        var place = (phase - (int)phase) * Size;
        var index = (int)place;
        var from = Table[index];
        return from + (Table[index + 1] - from) * (place - index);
    }
}
