using Tovik.Runtime.Drawing;

namespace Tovik.Window.Graphics;

/// <summary>Where the next page is unpacked beside the frames, before the graphics card takes it.</summary>
internal sealed class Desk
{
    private PicturePage? page;
    private Task<Unpacked>? unpacking;

    /// <summary>Whether the page lies there. If not, it is unpacked as soon as no other is.</summary>
    public bool Has(PicturePage wanted)
    {
        if (unpacking is { IsCompleted: false })
            return false;
        if (page == wanted)
            return true;
        if (unpacking is { IsCompletedSuccessfully: true })
            ((IDisposable)unpacking.Result).Dispose();
        (page, unpacking) = (wanted, Task.Run(() => new Unpacked(wanted)));
        return false;
    }

    /// <summary>Waits for the page. Whoever takes it gives its memory back.</summary>
    public Unpacked Take(PicturePage wanted)
    {
        if (page != wanted)
            return new(wanted);
        var taken = unpacking!.GetAwaiter().GetResult();
        (page, unpacking) = (null, null);
        return taken;
    }
}
