using System.Buffers;
using System.IO.Compression;
using System.IO.MemoryMappedFiles;

namespace Tovik.Runtime.Drawing;

/// <summary>
/// The pixels of a page: premultiplied, red green blue alpha. The file holds them in blocks that are packed one by one, so that
/// all cores unpack a page together, and a single picture needs only a few.
/// </summary>
public sealed class PagePixels : IDisposable
{
    private const int HeaderSize = 3 * sizeof(int);
    private const int BlockSize = 1 << 20;

    private readonly MemoryMappedFile file;
    private readonly MemoryMappedViewAccessor view;

    /// <summary>Those that were looked into.</summary>
    private readonly byte[]?[] blocks;

    internal PagePixels(string path)
    {
        file = MemoryMappedFile.CreateFromFile(path, FileMode.Open, null, 0, MemoryMappedFileAccess.Read);
        view = file.CreateViewAccessor(0, 0, MemoryMappedFileAccess.Read);
        (Width, Height, Levels) = (view.ReadInt32(0), view.ReadInt32(4), view.ReadInt32(8));
        for (var level = 0; level < Levels; level++)
            Size += Math.Max(Width >> level, 1) * Math.Max(Height >> level, 1) * sizeof(uint);
        blocks = new byte[]?[BlocksIn(Size)];
    }

    public int Width { get; }

    public int Height { get; }

    /// <summary>How many sizes follow each other: the full one, then always half, down to a single pixel.</summary>
    public int Levels { get; }

    /// <summary>Of all levels, in bytes.</summary>
    public int Size { get; }

    /// <summary>A pixel of the full size, as alpha, blue, green and red from the highest byte down.</summary>
    public uint this[int x, int y]
    {
        get
        {
            var at = sizeof(uint) * (y * Width + x);
            return BitConverter.ToUInt32(Block(at / BlockSize), at % BlockSize);
        }
    }

    /// <summary>Writes a page as it is read here.</summary>
    public static void Write(string path, int width, int height, int levels, ReadOnlyMemory<byte> pixels)
    {
        var packed = new MemoryStream[BlocksIn(pixels.Length)];
        Parallel.For(0, packed.Length, block =>
        {
            packed[block] = new();
            using var packer = new DeflateStream(packed[block], CompressionLevel.Optimal, true);
            packer.Write(pixels.Span[(block * BlockSize)..Math.Min((block + 1) * BlockSize, pixels.Length)]);
        });
        using var file = new BinaryWriter(File.Create(path));
        foreach (var number in (ReadOnlySpan<int>)[width, height, levels])
            file.Write(number);
        foreach (var block in packed)
            file.Write((int)block.Length);
        foreach (var block in packed)
            block.WriteTo(file.BaseStream);
    }

    /// <summary>Puts the pixels of all levels into memory of the caller's, which is best used again: pages are large.</summary>
    public void Unpack(Memory<byte> to) =>
        Parallel.For(0, blocks.Length, block => Unpack(block, to.Span[(block * BlockSize)..Math.Min((block + 1) * BlockSize, Size)]));

    public void Dispose()
    {
        foreach (var block in blocks)
            if (block != null)
                ArrayPool<byte>.Shared.Return(block);
        view.Dispose();
        file.Dispose();
    }

    private static int BlocksIn(int size) => (size + BlockSize - 1) / BlockSize;

    private byte[] Block(int block)
    {
        if (blocks[block] is { } known)
            return known;
        var pixels = blocks[block] = ArrayPool<byte>.Shared.Rent(BlockSize);
        Unpack(block, pixels.AsSpan(0, Math.Min(BlockSize, Size - block * BlockSize)));
        return pixels;
    }

    private void Unpack(int block, Span<byte> to)
    {
        long start = HeaderSize + blocks.Length * sizeof(int);
        for (var earlier = 0; earlier < block; earlier++)
            start += LengthOf(earlier);
        using var packed = file.CreateViewStream(start, LengthOf(block), MemoryMappedFileAccess.Read);
        using var unpacker = new DeflateStream(packed, CompressionMode.Decompress);
        unpacker.ReadExactly(to);
    }

    private int LengthOf(int block) => view.ReadInt32(HeaderSize + block * sizeof(int));
}
