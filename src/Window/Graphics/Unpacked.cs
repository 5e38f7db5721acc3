using System.Buffers;
using System.Runtime.InteropServices;
using Tovik.Runtime.Drawing;

namespace Tovik.Window.Graphics;

/// <summary>The pixels of a page, in memory that is free again as soon as the graphics card has taken them.</summary>
internal sealed unsafe class Unpacked : MemoryManager<byte>
{
    private readonly int size;
    private readonly Task unpacking;

    /// <summary>Begins to unpack a page beside the caller. All memory is the caller's, which has used it before: the system takes longer to give new memory than the page to unpack.</summary>
    public Unpacked(PicturePage page)
    {
        var packed = page.Open();
        (Width, Height, Levels, size) = (packed.Width, packed.Height, packed.Levels, packed.Size);
        Pixels = (byte*)NativeMemory.Alloc((nuint)size);
        unpacking = Task.Run(() =>
        {
            using (packed)
                packed.Unpack(Memory);
        });
    }

    public bool IsReady => unpacking.IsCompleted;

    /// <summary>Null once it is disposed.</summary>
    public byte* Pixels { get; private set; }

    public int Width { get; }

    public int Height { get; }

    public int Levels { get; }

    public Unpacked Wait()
    {
        unpacking.GetAwaiter().GetResult();
        return this;
    }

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
