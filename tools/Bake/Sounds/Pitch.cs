using System.Globalization;

namespace Tovik.Bake.Sounds;

/// <summary>Notes by number (60 is middle C, a step is a semitone) and by name (C4, F#3, Bb5).</summary>
public static class Pitch
{
    private const string Steps = "C D EF G A B";

    public static float Hertz(float note) => 440 * MathF.Pow(2, (note - 69) / 12);

    public static bool TryParse(string name, out float note)
    {
        note = 0;
        if (!TryParseClass(name, out var step, out var rest))
            return false;
        if (!int.TryParse(rest, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var octave))
            return false;
        note = step + 12 * (octave + 1);
        return true;
    }

    /// <summary>Reads the letter with its sharp or flat and gives back what follows it.</summary>
    public static bool TryParseClass(string name, out int step, out string rest)
    {
        step = name.Length == 0 || name[0] == ' ' ? -1 : Steps.IndexOf(name[0], StringComparison.Ordinal);
        rest = "";
        if (step < 0)
            return false;
        var end = 1;
        if (end < name.Length && (name[end] is '#' or 'b'))
            step += name[end++] == '#' ? 1 : -1;
        rest = name[end..];
        return true;
    }
}
