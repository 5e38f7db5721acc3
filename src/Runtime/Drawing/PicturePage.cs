using System.Runtime.InteropServices;

namespace Tovik.Runtime.Drawing;

/// <summary>One texture that holds many pictures, or a ground that repeats.</summary>
public sealed class PicturePage(string file, bool wraps)
{
    public string File { get; } = file;

    /// <summary>The page repeats without a seam beyond its edges.</summary>
    public bool Wraps { get; } = wraps;

    public PagePixels Read()
    {
        using var stream = new FileStream(File, FileMode.Open, FileAccess.Read, FileShare.Read, bufferSize: 0);
        Span<int> header = stackalloc int[3];
        stream.ReadExactly(MemoryMarshal.AsBytes(header));
        // Pinned, so that a renderer can hand the pixels on as they are; not cleared, for they are read in full.
        var bytes = GC.AllocateUninitializedArray<byte>((int)(stream.Length - stream.Position), pinned: true);
        stream.ReadExactly(bytes);
        return new PagePixels(header[0], header[1], header[2], bytes);
    }
}
