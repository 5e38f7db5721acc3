/*
 * Reads a tune from its recipe and renders it to two channels of samples. The constructor checks
 * that the voices and parts named in it exist. Play has each voice lay its beats on a bus of the
 * tune's full length, mixes the buses for each side with the echo of a room, cuts the silence
 * unless the tune loops, and sets the level.
 */
namespace Tovik.Bake.Sounds;

/// <summary>Music: voices, the parts they play and the order of the parts. A tune that loops rings on into its own beginning.</summary>
public sealed class Tune
{
    private const float Level = -15, Warm = 3;

    /// <summary>Below this a fanfare is over, and the music may come back.</summary>
    private const float Silence = 0.01f;

    private readonly List<Voice> voices = [];
    private readonly List<Part> parts = [];
    private readonly Part[] order;
    private readonly double barSeconds;
    private readonly float size, tail;

    public string Name { get; }
    public bool Loop { get; }
    public float Volume { get; }

    public Tune(Recipe recipe, float volume)
    {
        Name = recipe.Need("name");
        Loop = recipe.Flag("loop");
        Volume = recipe.Number("volume", volume);
        // A bar is four beats: tempo 100 gives 2.4 seconds.
        barSeconds = 4 * 60 / recipe.Number("tempo", 100);
        size = recipe.Number("size", 0.6f);
        // A loop does not ask for "tail", so Close objects to a loop that has one.
        tail = Loop ? 0 : recipe.Number("tail", 2);
        var order = recipe.Need("order").Split(' ', StringSplitOptions.RemoveEmptyEntries);
        recipe.Close();
        foreach (var child in recipe.Children())
        {
            if (child.Kind == "Voice")
                voices.Add(new Voice(child));
            else if (child.Kind == "Part")
                parts.Add(new Part(child, Find));
            else
                throw child.Fault($"no '{child.Kind}' in a tune");
        }
        // Checked after all children are read, so a part may stand above the voices it uses.
        foreach (var voice in parts.SelectMany(part => part.Voices))
            if (!voices.Exists(known => known.Name == voice))
                throw recipe.Fault($"no voice '{voice}'");
        this.order = Array.ConvertAll(order, name => Find(name) ?? throw recipe.Fault($"no part '{name}'"));
    }

    /// <summary>Music is heard quietly and softly: it can do without the highest octave.</summary>
    public int Rate => Loop ? 32000 : 44100;

    /// <summary>With the silence that is cut off.</summary>
    public double Seconds => order.Sum(part => part.Bars) * barSeconds + tail;

    private Part? Find(string name) => parts.Find(part => part.Name == name);

    public float[][] Play()
    {
        var length = (int)(Seconds * Rate);
        // The order must hold: Mix pairs each bus with the voice at the same index to find its
        // share of the room.
        var buses = voices.AsParallel().AsOrdered().Select(voice => voice.Play(Rate, length, barSeconds, Beats(voice.Name))).ToArray();
        var channels = new[] { 0, 1 }.AsParallel().AsOrdered().Select(side => Mix(buses, side, length)).ToArray();
        if (!Loop)
            channels = Loudness.Trim(channels, Rate, Silence);
        Loudness.Level(channels, Rate, Level);
        return channels;
    }

    /// <summary>
    /// Starts are counted in bars. With A of 4 bars and B of 2, the order "A B A" moves the beats
    /// of the second A by 6. A part's bars are added even if the voice rests in it.
    /// </summary>
    private IEnumerable<Beat> Beats(string voice)
    {
        var bar = 0;
        foreach (var part in order)
        {
            foreach (var beat in part.Play(voice))
                yield return beat with { Start = beat.Start + bar };
            bar += part.Bars;
        }
    }

    private float[] Mix(float[][][] buses, int side, int length)
    {
        var (mix, wet) = (new float[length], new float[length]);
        for (var voice = 0; voice < buses.Length; voice++)
            for (var i = 0; i < length; i++)
            {
                mix[i] += buses[voice][side][i];
                wet[i] += buses[voice][side][i] * voices[voice].Room;
            }
        var room = new Room(Rate, size, side * 23);
        // A loop starts in a room that already rings from its end.
        for (var i = Loop ? -(int)Math.Min(Warm * Rate, length) : 0; i < length; i++)
        {
            // Negative steps run through the end of the loop only to fill the room's delay lines;
            // their output is dropped. With 600000 samples at 32000 a second, i = -96000 reads
            // sample 504000.
            var at = i < 0 ? i + length : i;
            var sample = mix[at] + room.Next(wet[at]);
            if (i >= 0)
                mix[i] = sample;
        }
        return mix;
    }
}
