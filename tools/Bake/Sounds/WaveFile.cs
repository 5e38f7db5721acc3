/*
 * Writes channels as an uncompressed WAV file with a header of fixed size, and reads the duration
 * back from the same header.
 */
using System.Buffers.Binary;

namespace Tovik.Bake.Sounds;

/// <summary>Writes 16-bit sound files.</summary>
public static class WaveFile
{
    private const int Header = 44;

    public static double Seconds(string path)
    {
        Span<byte> head = stackalloc byte[Header];
        using var file = File.OpenRead(path);
        file.ReadExactly(head);
        // Bytes of sound by bytes a second: 176400 by 88200, one channel at 44100, is 2 seconds.
        return BinaryPrimitives.ReadInt32LittleEndian(head[40..]) / (double)BinaryPrimitives.ReadInt32LittleEndian(head[28..]);
    }

    public static void Write(string path, float[][] channels, int rate)
    {
        // The width is the bytes of one moment over all channels. The first channel sets the
        // count, so the others must be at least as long.
        var (count, width) = (channels[0].Length, channels.Length * 2);
        var bytes = new byte[Header + count * width];
        var head = bytes.AsSpan();
        "RIFF"u8.CopyTo(head);
        // The size leaves out the first 8 bytes, the tag and the size itself.
        BinaryPrimitives.WriteInt32LittleEndian(head[4..], bytes.Length - 8);
        "WAVEfmt "u8.CopyTo(head[8..]);
        BinaryPrimitives.WriteInt32LittleEndian(head[16..], 16);
        BinaryPrimitives.WriteInt16LittleEndian(head[20..], 1);
        BinaryPrimitives.WriteInt16LittleEndian(head[22..], (short)channels.Length);
        BinaryPrimitives.WriteInt32LittleEndian(head[24..], rate);
        BinaryPrimitives.WriteInt32LittleEndian(head[28..], rate * width);
        BinaryPrimitives.WriteInt16LittleEndian(head[32..], (short)width);
        BinaryPrimitives.WriteInt16LittleEndian(head[34..], 16);
        "data"u8.CopyTo(head[36..]);
        BinaryPrimitives.WriteInt32LittleEndian(head[40..], count * width);
        // Channels alternate within each moment: with two, the second channel of sample 10 lies at
        // 44 + 40 + 2 = 86.
        for (var i = 0; i < count; i++)
            for (var channel = 0; channel < channels.Length; channel++)
                BinaryPrimitives.WriteInt16LittleEndian(head[(Header + i * width + channel * 2)..],
                    (short)MathF.Round(channels[channel][i] * short.MaxValue));
        File.WriteAllBytes(path, bytes);
    }
}
