namespace Tovik.Bake.Sounds;

/// <summary>One note as a voice has to play it; times are in bars.</summary>
public readonly record struct Beat(double Start, double Length, float Note, float Force);

/// <summary>
/// What one voice plays in a part, written bar by bar: "b . f . | C4 - E4!". Every bar is divided evenly among its steps, and a line that
/// is shorter than its part starts again.
/// </summary>
public sealed class Line
{
    private const float Loud = 1.35f, Soft = 0.6f;

    private readonly string[][] bars;
    private readonly int octave;
    private readonly float floor, volume, strum;

    public string Voice { get; }

    public Line(Recipe recipe)
    {
        Voice = recipe.Need("voice");
        octave = (int)recipe.Number("octave", 4);
        floor = recipe.Read("floor", text => Pitch.TryParse(text, out var note) ? note : throw new FormatException("not a note"), 12 * (octave + 1f));
        volume = recipe.Number("volume", 1);
        strum = recipe.Number("strum", 0);
        recipe.Close();
        bars = Bars(recipe.Content);
        var chord = new Chord("C");
        foreach (var step in bars.SelectMany(bar => bar))
            if (step is not ("-" or ".") && Notes(step, chord).Count == 0)
                throw recipe.Fault($"no step '{step}'");
    }

    public static string[][] Bars(string text) =>
        [.. text.Split('|', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries)
            .Select(bar => bar.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries))];

    /// <summary>The beats of a whole part, whose chords are given bar by bar.</summary>
    public IEnumerable<Beat> Play(Chord[][] chords)
    {
        for (var bar = 0; bar < chords.Length; bar++)
        {
            var steps = bars[bar % bars.Length];
            for (var i = 0; i < steps.Length; i++)
            {
                if (steps[i] is "-" or ".")
                    continue;
                var chord = chords[bar][i * chords[bar].Length / steps.Length];
                var force = volume * (steps[i].EndsWith('!') ? Loud : steps[i].EndsWith(',') ? Soft : 1);
                var (start, delay) = (bar + (double)i / steps.Length, 0f);
                var length = Held(bar, i, chords.Length);
                foreach (var note in Notes(steps[i], chord))
                {
                    yield return new Beat(start + delay, Math.Max(0.01, length - delay), note, force);
                    delay += strum;
                }
            }
        }
    }

    /// <summary>How long a step sounds: through all the dashes behind it, also those of the next bars.</summary>
    private double Held(int bar, int step, int end)
    {
        var length = 0.0;
        do
        {
            var steps = bars[bar % bars.Length];
            do
                length += 1.0 / steps.Length;
            while (++step < steps.Length && steps[step] == "-");
            if (step < steps.Length)
                return length;
            step = 0;
        }
        while (++bar < end && bars[bar % bars.Length][0] == "-");
        return length;
    }

    private List<float> Notes(string step, Chord chord)
    {
        var name = step.TrimEnd('!', ',');
        return name switch
        {
            "x" => [60],
            "b" => [chord.Bass(octave)],
            "B" => [chord.Bass(octave + 1)],
            "f" => [chord.Fifth(octave)],
            "*" => [.. chord.Voiced(floor)],
            _ when int.TryParse(name, out var number) && number > 0 => [chord.Tone(floor, number)],
            _ when Pitch.TryParse(name, out var note) => [note],
            _ => [],
        };
    }
}
