namespace Tovik.Bake.Sounds;

/// <summary>An instrument of a tune and its place in the room.</summary>
public sealed class Voice
{
    private const int Takes = 2;

    private readonly Patch patch;
    private readonly float volume, pan, loose;
    private readonly Sweep echo, chorus;

    public string Name { get; }

    /// <summary>How much of it goes into the tune's room.</summary>
    public float Room { get; }

    public Voice(Recipe recipe)
    {
        Name = recipe.Need("name");
        volume = recipe.Number("volume", 1);
        pan = recipe.Number("pan", 0);
        loose = recipe.Number("loose", 0.006f);
        Room = recipe.Number("room", 0.2f);
        echo = recipe.Sweep("echo", 0.3f, 0);
        chorus = recipe.Sweep("chorus", 0.5f, 0);
        recipe.Close();
        patch = new Patch(recipe);
    }

    /// <summary>Plays the beats onto a loop: what rings beyond its end is heard at its beginning.</summary>
    public float[][] Play(int rate, int length, double barSeconds, IEnumerable<Beat> beats)
    {
        var random = new Random(Name.Aggregate(7, (sum, letter) => sum * 31 + letter));
        var bus = new float[length];
        var played = new Dictionary<(float, int, int), float[]>();
        foreach (var beat in beats)
        {
            var seconds = beat.Length * barSeconds;
            var key = (beat.Note, (int)(seconds * 200), random.Next(Takes));
            if (!played.TryGetValue(key, out var samples))
                played[key] = samples = patch.Play(rate, beat.Note, (float)seconds, random);
            // Nobody plays like a clock.
            var start = (int)((beat.Start * barSeconds + loose * random.NextDouble()) * rate) % length;
            var force = volume * beat.Force * (0.9f + 0.2f * random.NextSingle());
            for (int i = 0, at = start; i < samples.Length; i++)
            {
                bus[at] += samples[i] * force;
                if (++at == length)
                    at = 0;
            }
        }
        if (echo.At(1) > 0)
            Echo(bus, (int)(echo.At(0) * barSeconds * rate), echo.At(1));
        return Place(bus, rate);
    }

    private static void Echo(float[] bus, int delay, float amount)
    {
        var dry = (float[])bus.Clone();
        var at = 0;
        for (var force = amount; force > 0.01f; force *= amount)
        {
            at = (at + delay) % bus.Length;
            for (int i = 0, to = at; i < bus.Length; i++)
            {
                bus[to] += force * dry[i];
                if (++to == bus.Length)
                    to = 0;
            }
        }
    }

    /// <summary>Sets the voice left or right; a chorus widens it with two copies that drift in time.</summary>
    private float[][] Place(float[] bus, int rate)
    {
        var sides = new[] { new float[bus.Length], new float[bus.Length] };
        var wide = chorus.At(1);
        // Whole turns of the drift fit the loop, or its ends would not meet.
        var turns = Math.Max(1, MathF.Round(chorus.At(0) * bus.Length / rate));
        for (var side = 0; side < 2; side++)
        {
            var loud = MathF.Sqrt((side == 0 ? 1 - pan : 1 + pan) / 2);
            var (dry, wet) = (loud * (1 - wide / 2), loud * wide);
            for (var i = 0; i < bus.Length; i++)
            {
                sides[side][i] = dry * bus[i];
                if (wide == 0)
                    continue;
                var drift = Turn.Sine((float)((double)i / bus.Length * turns % 1));
                sides[side][i] += wet * Late(bus, i, rate * (side == 0 ? 0.012f + 0.004f * drift : 0.015f - 0.004f * drift));
            }
        }
        return sides;
    }

    private static float Late(float[] bus, int at, float delay)
    {
        var whole = (int)delay;
        var rest = delay - whole;
        var near = at - whole;
        if (near < 0)
            near += bus.Length;
        return bus[near] * (1 - rest) + bus[near == 0 ? bus.Length - 1 : near - 1] * rest;
    }
}
