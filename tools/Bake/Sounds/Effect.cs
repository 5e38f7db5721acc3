namespace Tovik.Bake.Sounds;

/// <summary>A short sound with its variations: the player hears another one each time, or the next step of a scale.</summary>
public sealed class Effect
{
    public const int Rate = 44100;
    private const float Level = -14, LoopJoin = 0.4f, Silence = 0.0008f;

    /// <summary>Below is what small speakers cannot play, above is what hurts after an hour.</summary>
    private const float Deepest = 80, Brightest = 7500;

    private readonly Patch patch;
    private readonly float[] shifts;
    private readonly Sweep room;

    public string Name { get; }
    public bool Loop { get; }
    public bool Climbs { get; }
    public float Volume { get; }
    public int Count => shifts.Length;

    public Effect(Recipe recipe, float volume, Func<string, Effect?> find)
    {
        Name = recipe.Need("name");
        Volume = recipe.Number("volume", volume);
        Loop = recipe.Flag("loop");
        Climbs = recipe.Text("climb").Length > 0;
        shifts = recipe.Read(Climbs ? "climb" : "vary", text => Array.ConvertAll(text.Split(' '), float.Parse), [0f]);
        room = recipe.Sweep("room", 0, 0.3f);
        var like = recipe.Text("like");
        recipe.Close();
        patch = new Patch(recipe);
        if (like.Length > 0)
            patch = new Patch((find(like) ?? throw recipe.Fault($"is like '{like}', which does not stand before it")).patch, patch);
    }

    public float[] Play(int variation)
    {
        // The same noise on every machine and every bake.
        var random = new Random(Name.Aggregate(variation + 17, (sum, letter) => sum * 31 + letter));
        var tail = room.At(0) > 0 ? 0.4f + room.At(1) : 0;
        var samples = patch.PlayOwn(Rate, shifts[variation], tail, random);
        Treat(samples);
        samples = Loop ? Join(samples) : Loudness.Trim([samples], Rate, Silence)[0];
        Loudness.Level([samples], Rate, Level);
        return samples;
    }

    private void Treat(float[] samples)
    {
        if (room.At(0) > 0)
        {
            var walls = new Room(Rate, room.At(1));
            for (var i = 0; i < samples.Length; i++)
                samples[i] += room.At(0) * walls.Next(samples[i]);
        }
        var (deep, bright) = (new Filter(FilterKind.High, Rate), new Filter(FilterKind.Low, Rate));
        deep.Tune(Deepest);
        bright.Tune(Brightest);
        for (var i = 0; i < samples.Length; i++)
            samples[i] = bright.Next(deep.Next(samples[i]));
    }

    /// <summary>Lays the end over the beginning, so that a loop goes round without a seam.</summary>
    private static float[] Join(float[] samples)
    {
        var join = (int)(LoopJoin * Rate);
        var loop = samples[..(samples.Length - join)];
        for (var i = 0; i < join; i++)
        {
            var (fade, old) = MathF.SinCos(MathF.PI / 2 * i / join);
            loop[i] = loop[i] * fade + samples[loop.Length + i] * old;
        }
        return loop;
    }
}
