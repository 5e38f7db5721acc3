using System.Buffers;
using System.Runtime.InteropServices;
using Tovik.Runtime.Drawing;

namespace Tovik.Window.Graphics;

/// <summary>The pixels of a page, in memory that the system has back as soon as the graphics card has taken them.</summary>
internal sealed unsafe class Unpacked : MemoryManager<byte>
{
    private readonly int size;

    public Unpacked(PicturePage page)
    {
        using var packed = page.Open();
        (Width, Height, Levels, size) = (packed.Width, packed.Height, packed.Levels, packed.Size);
        Pixels = (byte*)NativeMemory.Alloc((nuint)size);
        packed.Unpack(Memory);
    }

    public byte* Pixels { get; private set; }

    public int Width { get; }

    public int Height { get; }

    public int Levels { get; }

    public override Span<byte> GetSpan() => new(Pixels, size);

    public override MemoryHandle Pin(int elementIndex = 0) => new(Pixels + elementIndex);

    public override void Unpin()
    {
    }

    protected override void Dispose(bool disposing)
    {
        NativeMemory.Free(Pixels);
        Pixels = null;
    }
}
