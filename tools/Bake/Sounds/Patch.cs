/*
 * Reads a group of layers from a recipe and mixes them into one new buffer. Play sounds all layers
 * at a note given from outside, while PlayOwn lets each go through its own notes. Both size the
 * buffer first by the layer that ends last, then have each layer add itself to it. Both
 * constructors leave at least one layer, which the search for the longest relies on.
 */
namespace Tovik.Bake.Sounds;

/// <summary>Layers that sound together, as an effect or as a voice of a tune.</summary>
public sealed class Patch
{
    private readonly List<Layer> layers = [];

    /// <summary>Reads the layers within <paramref name="recipe"/>.</summary>
    public Patch(Recipe recipe)
    {
        foreach (var child in recipe.Children())
            layers.Add(ReadLayer(child));
        if (layers.Count == 0)
            throw recipe.Fault("has no layer");
    }

    /// <summary>
    /// The new patch has its own list but shares the layers, which works because playing does not
    /// change them.
    /// </summary>
    public Patch(Patch first, Patch second) => layers = [.. first.layers, .. second.layers];

    private static Layer ReadLayer(Recipe recipe)
    {
        if (!Enum.TryParse<Wave>(recipe.Kind, out var wave))
            throw recipe.Fault($"no wave '{recipe.Kind}'");
        var layer = new Layer
        {
            Wave = wave,
            Notes = recipe.Read("note", ParseNotes, []),
            Step = recipe.Number("step", 0.1f),
            Tune = recipe.Number("tune", 0),
            Start = recipe.Number("at", 0),
            Length = recipe.Number("length", 0),
            Attack = recipe.Number("attack", 0.003f),
            Decay = recipe.Number("decay", 0),
            Sustain = recipe.Number("sustain", 0),
            Release = recipe.Number("release", 0.03f),
            Volume = recipe.Sweep("volume", 1),
            Bend = recipe.Sweep("bend", 0),
            Vibrato = recipe.Sweep("vibrato", 0, 0),
            Tremolo = recipe.Sweep("tremolo", 0, 0),
            Ring = recipe.Number("ring", 0),
            Bite = recipe.Sweep("bite", 0.3f, 0),
            Wide = recipe.Number("wide", 0),
            Drive = recipe.Number("drive", 0),
            Low = recipe.Hertz("low"),
            Band = recipe.Hertz("band"),
        };
        recipe.Close();
        return layer;
    }

    /// <summary>"C5 E5+G5": one after the other, with a plus together.</summary>
    private static float[][] ParseNotes(string text) =>
        Array.ConvertAll(text.Split(' ', StringSplitOptions.RemoveEmptyEntries), group => Array.ConvertAll(group.Split('+'),
            name => Pitch.TryParse(name, out var note) ? note : throw new FormatException($"no note '{name}'")));

    /// <summary>Plays the note of a tune.</summary>
    public float[] Play(int rate, float note, float seconds, Random random)
    {
        // Length covers the release too, so the buffer is usually longer than the note's seconds.
        var samples = new float[(int)(layers.Max(layer => layer.Ends(seconds)) * rate)];
        foreach (var layer in layers)
            layer.Play(samples, rate, note, seconds, random);
        return samples;
    }

    /// <summary>Plays every layer with its own notes, all of them shifted by some semitones.</summary>
    public float[] PlayOwn(int rate, float shift, float tail, Random random)
    {
        // The last note starts one step less than there are notes: three notes with a step of 0.1,
        // a length of 0.2 and a release of 0.03 end at 0.43 s. The tail stays silent here, as
        // space for an echo that the caller adds.
        var end = layers.Max(layer => layer.Ends(0) + Math.Max(0, layer.Notes.Length - 1) * layer.Step);
        var samples = new float[(int)((end + tail) * rate)];
        foreach (var layer in layers)
        {
            // A layer without notes, such as plain noise, still has to sound once, so it gets note
            // 60, the C of octave 4.
            float[][] notes = layer.Notes.Length > 0 ? layer.Notes : [[60]];
            // Every group starts one step after the last, whether or not that one still rings;
            // overlapping notes add up.
            for (var i = 0; i < notes.Length; i++)
                foreach (var note in notes[i])
                    layer.Play(samples.AsSpan((int)(i * layer.Step * rate)), rate, note + shift, 0.1f, random);
        }
        return samples;
    }
}
