using System.Buffers.Binary;
using Raylib_cs;

namespace Tovik.Bake.Sounds;

/// <summary>Writes music as .qoa: a fifth of the size of a plain sound file, and nearly as quick to read while it plays.</summary>
public static unsafe class MusicFile
{
    public const string Kind = ".qoa";

    private static readonly Lock Turn = new();

    static MusicFile() => Raylib.SetTraceLogLevel(TraceLogLevel.Warning);

    public static double Seconds(string path)
    {
        Span<byte> head = stackalloc byte[12];
        using var file = File.OpenRead(path);
        file.ReadExactly(head);
        return BinaryPrimitives.ReadUInt32BigEndian(head[4..]) / (double)(BinaryPrimitives.ReadUInt32BigEndian(head[8..]) & 0xFFFFFF);
    }

    public static void Write(string path, float[][] sides, int rate)
    {
        var samples = new short[sides[0].Length * sides.Length];
        for (var side = 0; side < sides.Length; side++)
            for (var i = 0; i < sides[side].Length; i++)
                samples[i * sides.Length + side] = (short)MathF.Round(sides[side][i] * short.MaxValue);
        // The format is told by the name's ending.
        var draft = path + Kind;
        fixed (short* data = samples)
        {
            var wave = new Raylib_cs.Wave
            {
                SampleCount = (uint)sides[0].Length,
                SampleRate = (uint)rate,
                SampleSize = 16,
                Channels = (uint)sides.Length,
                Data = data,
            };
            // It compares the ending in a buffer that all threads share, and would write another format under this name.
            lock (Turn)
                if (!Raylib.ExportWave(wave, draft))
                    throw new IOException($"Cannot write {draft}");
        }
        File.Move(draft, path, overwrite: true);
    }
}
