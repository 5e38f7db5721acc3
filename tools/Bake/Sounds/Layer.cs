/*
 * Adds one note of a single sound source to a buffer that other notes may share. Play fills a
 * scratch array with the raw wave, sends it through the band and low filters, lets Shape apply
 * drive and loudness, and adds the result to what the buffer holds. The layer keeps nothing from
 * one note to the next. Chance comes from the Random passed in, so the order of draws is part of
 * the sound.
 */
namespace Tovik.Bake.Sounds;

public enum Wave { Sine, Triangle, Saw, Noise, Crackle, Pluck }

/// <summary>One source within a sound: a wave with its pitch, envelope and filters.</summary>
public sealed class Layer
{
    /// <summary>
    /// Sweeps are read again only every 16 samples, about 0.36 ms at a rate of 44100, which spares
    /// most of the costly pitch and filter sums.
    /// </summary>
    private const int Stride = 16;
    /// <summary>
    /// An envelope falls by exp(-6.9), to about a thousandth or -60 dB, within its stated time.
    /// </summary>
    private const float Fall = 6.9f, Narrow = 1.4f;

    public required Wave Wave { get; init; }

    /// <summary>The layer's own notes, one after the other; none when it follows the note of a tune.</summary>
    public required float[][] Notes { get; init; }

    /// <summary>Seconds from one of its notes to the next; for a crackle, from one crack to the next on average.</summary>
    public required float Step { get; init; }

    public required float Tune { get; init; }
    public required float Start { get; init; }

    /// <summary>How long it rings whatever the note asks; 0 follows the note.</summary>
    public required float Length { get; init; }
    public required float Attack { get; init; }
    public required float Decay { get; init; }
    public required float Sustain { get; init; }
    public required float Release { get; init; }
    public required Sweep Volume { get; init; }
    public required Sweep Bend { get; init; }
    /// <summary>
    /// Its two ends are separate settings, not a course over time: the start is the speed in hertz,
    /// the end the depth in semitones. Tremolo is read the same way, its end being the share of
    /// volume taken away.
    /// </summary>
    public required Sweep Vibrato { get; init; }
    public required Sweep Tremolo { get; init; }

    /// <summary>The frequency of a second wave that shakes the first, as a multiple of it, and how much it does.</summary>
    public required float Ring { get; init; }
    public required Sweep Bite { get; init; }

    /// <summary>Semitones between the outer two of three voices that sound together; 0 is one voice.</summary>
    public required float Wide { get; init; }
    public required float Drive { get; init; }
    public Sweep? Low { get; init; }
    public Sweep? Band { get; init; }

    /// <summary>
    /// Patch sizes its buffers by this, so it has to agree with the length that Play works out.
    /// </summary>
    public float Ends(float seconds) => Start + (Length > 0 ? Length : seconds) + Release;

    /// <summary>Adds one note to <paramref name="into"/>.</summary>
    public void Play(Span<float> into, int rate, float note, float seconds, Random random)
    {
        if (Length > 0)
            seconds = Length;
        var from = (int)(Start * rate);
        // What would run past the buffer is cut off, and a layer that starts behind its end adds
        // nothing.
        var count = Math.Min((int)((seconds + Release) * rate), into.Length - from);
        if (count <= 0)
            return;
        var samples = new float[count];
        Fill(samples, rate, note + Tune, seconds, random);
        if (Band != null)
            Pass(samples, new Filter(FilterKind.Band, rate, Narrow), Band, seconds * rate);
        if (Low != null)
            Pass(samples, new Filter(FilterKind.Low, rate), Low, seconds * rate);
        Shape(samples, rate, seconds);
        for (var i = 0; i < count; i++)
            into[from + i] += samples[i];
    }

    private void Fill(float[] samples, int rate, float note, float seconds, Random random)
    {
        if (Wave == Wave.Noise)
        {
            for (var i = 0; i < samples.Length; i++)
                samples[i] = random.NextSingle() * 2 - 1;
            return;
        }
        if (Wave == Wave.Crackle)
        {
            // Each sample cracks with a chance of 1 / (Step * rate): a step of 0.1 s at 44100
            // gives one in 4410, so ten a second on average.
            for (var i = 0; i < samples.Length; i++)
                if (random.NextSingle() * Step * rate < 1)
                    samples[i] = random.NextSingle() * 16 - 8;
            return;
        }
        if (Wave == Wave.Pluck)
        {
            // The string gets its pitch as cycles per sample. Bend, vibrato, ring and wide act
            // only on the waves below.
            PluckedString.Play(samples, Pitch.Hertz(note) / rate, seconds * rate, random);
            return;
        }
        if (Wide == 0)
        {
            Oscillate(samples, rate, note, seconds, 0, 1);
            return;
        }
        // A width of 0.2 puts the voices at -0.1, 0 and +0.1 semitones. Random phases keep them
        // from starting in step, and the lower volume makes room for three.
        for (var voice = -1; voice <= 1; voice++)
            Oscillate(samples, rate, note + voice * Wide / 2, seconds, random.NextSingle(), 0.55f);
    }

    private void Oscillate(float[] samples, int rate, float note, float seconds, float phase, float volume)
    {
        // A pitch that neither bends nor shakes is worked out once, at the first sample.
        var (second, step, bite, moves) = (0f, 0f, 0f, !Bend.Still || Vibrato.At(1) > 0);
        for (var i = 0; i < samples.Length; i++)
        {
            if (i % Stride == 0 && (moves || i == 0))
            {
                var time = (float)i / rate;
                // The vibrato grows to its full depth over the first third of a second.
                var shake = Vibrato.At(1) * MathF.Sin(MathF.Tau * Vibrato.At(0) * time) * Math.Min(1, time * 3);
                step = Pitch.Hertz(note + Bend.At(time / seconds) + shake) / rate;
            }
            var turn = phase;
            if (Ring > 0)
            {
                if (i % Stride == 0)
                    bite = Bite.At((float)i / rate / seconds);
                // The bite is in radians and becomes turns here. This sum can be negative, so it
                // needs Floor; the phases only grow, and cutting off their whole part is enough.
                turn += bite / MathF.Tau * Turn.Sine(second);
                turn -= MathF.Floor(turn);
                second += step * Ring;
                second -= (int)second;
            }
            samples[i] += volume * Value(turn, step);
            phase += step;
            phase -= (int)phase;
        }
    }

    /// <summary>
    /// The triangle starts at 0 like the sine, reaches 1 at a quarter turn and -1 at three
    /// quarters. Only the saw gets to the last case, as Fill handles the other waves itself.
    /// </summary>
    private float Value(float phase, float step) => Wave switch
    {
        Wave.Sine => Turn.Sine(phase),
        Wave.Triangle => 1 - 4 * MathF.Abs((phase + 0.25f) % 1 - 0.5f),
        _ => 2 * phase - 1 - Corner(phase, step),
    };

    /// <summary>Rounds the jump of a saw, which would ring with false tones otherwise.</summary>
    private static float Corner(float phase, float step)
    {
        // Within one step of the jump a curve is taken off the ramp. At phase 0 it is -1 and lifts
        // the ramp from -1 to 0; just before 1 it nears 1 and lowers the ramp to 0, so both sides
        // meet.
        if (phase < step)
        {
            var near = phase / step;
            return near + near - near * near - 1;
        }
        if (phase > 1 - step)
        {
            var near = (phase - 1) / step;
            return near * near + near + near + 1;
        }
        return 0;
    }

    private static void Pass(float[] samples, Filter filter, Sweep hertz, float length)
    {
        for (var i = 0; i < samples.Length; i++)
        {
            // The sweep runs over the held time, so its position passes 1 during the release.
            if (i == 0 || i % Stride == 0 && !hertz.Still)
                filter.Tune(hertz.At(i / length));
            samples[i] = filter.Next(samples[i]);
        }
    }

    private void Shape(float[] samples, int rate, float seconds)
    {
        // At least one sample, since the attack is a divisor below.
        var attack = Math.Max(1, Attack * rate);
        // Without a decay of its own the body falls over the whole held time.
        var fall = MathF.Exp(-Fall / ((Decay > 0 ? Decay : seconds) * rate));
        var release = Release > 0 ? MathF.Exp(-Fall / (Release * rate)) : 0;
        var (held, body, end, volume) = ((int)(seconds * rate), 1f, 1f, 0f);
        var shaken = Tremolo.At(1);
        for (var i = 0; i < samples.Length; i++)
        {
            if (i >= attack)
                body *= fall;
            if (i >= held)
                end *= release;
            if (i % Stride == 0)
            {
                volume = Volume.At(i / (seconds * rate));
                // A depth of 0.4 moves the volume between 1 and 0.6 of itself.
                if (shaken > 0)
                    volume *= 1 - shaken * (0.5f + 0.5f * MathF.Sin(MathF.Tau * Tremolo.At(0) * i / rate));
            }
            var sample = samples[i];
            // Dividing by the curve's value at 1 keeps a full sample at 1 while quieter ones rise:
            // with a drive of 1, 0.5 becomes about 0.79. It comes before the envelope, so a fading
            // note keeps its colour.
            if (Drive > 0)
                sample = MathF.Tanh(sample * (1 + Drive)) / MathF.Tanh(1 + Drive);
            samples[i] = sample * volume * end * Math.Min(1, i / attack) * (Sustain + (1 - Sustain) * body);
        }
    }
}
