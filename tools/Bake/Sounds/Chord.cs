namespace Tovik.Bake.Sounds;

/// <summary>A chord by its usual name: Dm7, Gsus4, Cmaj9, F/A.</summary>
public sealed class Chord
{
    private static readonly Dictionary<string, int[]> Kinds = new()
    {
        [""] = [0, 4, 7],
        ["m"] = [0, 3, 7],
        ["5"] = [0, 7],
        ["dim"] = [0, 3, 6],
        ["sus2"] = [0, 2, 7],
        ["sus4"] = [0, 5, 7],
        ["6"] = [0, 4, 7, 9],
        ["m6"] = [0, 3, 7, 9],
        ["7"] = [0, 4, 7, 10],
        ["m7"] = [0, 3, 7, 10],
        ["7sus4"] = [0, 5, 7, 10],
        ["m7b5"] = [0, 3, 6, 10],
        ["add9"] = [0, 2, 4, 7],
        // The bass has the root already; beside the seventh it would only grate.
        ["maj7"] = [4, 7, 11],
        ["maj9"] = [2, 4, 7, 11],
        ["9"] = [2, 4, 7, 10],
    };

    private readonly int root, bass;
    private readonly int[] tones;

    public Chord(string name)
    {
        var slash = name.IndexOf('/', StringComparison.Ordinal);
        var upper = slash < 0 ? name : name[..slash];
        if (!Pitch.TryParseClass(upper, out root, out var kind) || !Kinds.TryGetValue(kind, out tones!))
            throw new FormatException($"no chord '{name}'");
        bass = root;
        if (slash >= 0 && (!Pitch.TryParseClass(name[(slash + 1)..], out bass, out var rest) || rest.Length > 0))
            throw new FormatException($"no bass in '{name}'");
    }

    public float Bass(int octave) => 12 * (octave + 1) + (bass + 12) % 12;

    public float Fifth(int octave) => 12 * (octave + 1) + (root + 12) % 12 + (tones.Contains(6) ? 6 : 7);

    /// <summary>
    /// The tones that lie within the octave above <paramref name="floor"/>, lowest first: neighbouring chords then share tones and move by
    /// small steps, as a pianist's hand does.
    /// </summary>
    public float[] Voiced(float floor)
    {
        var notes = Array.ConvertAll(tones, tone => floor + ((root + tone - floor) % 12 + 12) % 12);
        Array.Sort(notes);
        return notes;
    }

    /// <summary>The n-th tone from below, counted on through the octaves.</summary>
    public float Tone(float floor, int number) => Voiced(floor)[(number - 1) % tones.Length] + 12 * ((number - 1) / tones.Length);
}
