using System.Buffers.Binary;

namespace Tovik.Runtime.Drawing;

/// <summary>Pictures that come from outside the game, such as the player's own. Each lies in a PNG file of its own.</summary>
public sealed class Photos
{
    private const int HeaderSize = 24;

    private static ReadOnlySpan<byte> Signature => [0x89, (byte)'P', (byte)'N', (byte)'G', 0x0D, 0x0A, 0x1A, 0x0A];

    /// <summary>Turns the bytes of a picture of any common kind into those of a PNG file, or gives null. Whoever draws the world can do it.</summary>
    public Func<byte[], byte[]?> ToPng { get; set; } = static _ => null;

    /// <summary>Screenshots that are asked for. Whoever draws the world takes them at the end of the frame.</summary>
    public Queue<Wish> Wanted { get; } = new();

    /// <summary>Where screenshots go; without a folder none is taken.</summary>
    public string? Folder { get; set; }

    /// <summary>A picture to draw, or null when the file holds none.</summary>
    public static Picture? Open(string file)
    {
        Span<byte> header = stackalloc byte[HeaderSize];
        using (var stream = File.OpenRead(file))
            if (stream.ReadAtLeast(header, HeaderSize, false) < HeaderSize || !header.StartsWith(Signature))
                return null;
        var (width, height) = (BinaryPrimitives.ReadInt32BigEndian(header[16..]), BinaryPrimitives.ReadInt32BigEndian(header[20..]));
        return new(Path.GetFileNameWithoutExtension(file), new(file, false), new(0, 0, width, height), default, 1);
    }

    /// <param name="Taken">Told the path of the file.</param>
    public sealed record Wish(string Name, int Width, int Height, Action<string> Taken);
}
