namespace Tovik.Bake.Sounds;

/// <summary>A string: a short burst of noise that runs round a delay line and loses its brightness on the way.</summary>
public static class PluckedString
{
    public static void Play(Span<float> samples, float step, float ringing, Random random)
    {
        var length = 1 / step - 0.5f;
        var line = new float[(int)length + 2];
        var (soft, mean) = (0f, 0f);
        for (var i = 0; i < line.Length; i++)
        {
            soft += 0.35f * (random.NextSingle() * 2 - 1 - soft);
            line[i] = soft;
            mean += soft / line.Length;
        }
        for (var i = 0; i < line.Length; i++)
            line[i] -= mean;
        // Each round trip loses as much as makes the string fall by 60 dB over its ringing time.
        var loss = MathF.Exp(-6.9f * length / ringing);
        var (write, last) = (0, 0f);
        for (var i = 0; i < samples.Length; i++)
        {
            var read = write - length;
            if (read < 0)
                read += line.Length;
            var index = (int)read;
            var rest = read - index;
            var value = line[index % line.Length] * (1 - rest) + line[(index + 1) % line.Length] * rest;
            line[write] = loss * 0.5f * (value + last);
            last = value;
            write = (write + 1) % line.Length;
            samples[i] += value * 2;
        }
    }
}
