using Tovik.Runtime.Drawing;

namespace Tovik.Window.Graphics;

/// <summary>Where pages are unpacked, one after the other, before the graphics card takes them. All share the memory of the largest.</summary>
internal sealed class Desk
{
    private PicturePage? page;
    private Task<Size> unpacking = Task.FromResult(default(Size));

    /// <summary>What lies there, and behind it what is left of larger pages.</summary>
    public byte[] Pixels { get; private set; } = [];

    /// <summary>Whether the page lies there. If not, it is unpacked beside the frames, as soon as no other is.</summary>
    public bool Has(PicturePage wanted)
    {
        if (!unpacking.IsCompleted)
            return false;
        if (page == wanted)
            return true;
        page = wanted;
        unpacking = Task.Run(() => Unpack(wanted));
        return false;
    }

    /// <summary>Waits for the page, and leaves the desk to the next.</summary>
    public Size Take(PicturePage wanted)
    {
        Task.WaitAny(unpacking);
        var size = page == wanted ? unpacking.GetAwaiter().GetResult() : Unpack(wanted);
        page = null;
        return size;
    }

    private Size Unpack(PicturePage page)
    {
        using var packed = page.Open();
        if (Pixels.Length < packed.Size)
            Pixels = GC.AllocateUninitializedArray<byte>(packed.Size);
        packed.Unpack(Pixels);
        return new(packed.Width, packed.Height, packed.Levels);
    }

    public readonly record struct Size(int Width, int Height, int Levels);
}
