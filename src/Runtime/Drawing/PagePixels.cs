using System.IO.MemoryMappedFiles;

namespace Tovik.Runtime.Drawing;

/// <summary>
/// The pixels of a page: premultiplied, red green blue alpha. They are seen in the file itself, which costs a fraction of
/// reading them into memory of their own; give them back once they are on the graphics card.
/// </summary>
public sealed class PagePixels : IDisposable
{
    private const int HeaderSize = 3 * sizeof(int);

    private readonly MemoryMappedFile file;
    private readonly MemoryMappedViewAccessor view;

    internal PagePixels(string path)
    {
        file = MemoryMappedFile.CreateFromFile(path, FileMode.Open, null, 0, MemoryMappedFileAccess.Read);
        view = file.CreateViewAccessor(0, 0, MemoryMappedFileAccess.Read);
        (Width, Height, Levels) = (view.ReadInt32(0), view.ReadInt32(4), view.ReadInt32(8));
    }

    public int Width { get; }

    public int Height { get; }

    /// <summary>How many sizes follow each other: the full one, then always half, down to a single pixel.</summary>
    public int Levels { get; }

    /// <summary>Where the first pixel lies in memory.</summary>
    public nint Address => view.SafeMemoryMappedViewHandle.DangerousGetHandle() + HeaderSize;

    /// <summary>A pixel of the full size, as alpha, blue, green and red from the highest byte down.</summary>
    public uint this[int x, int y] => view.ReadUInt32(HeaderSize + sizeof(uint) * ((long)y * Width + x));

    public void Dispose()
    {
        view.Dispose();
        file.Dispose();
    }
}
