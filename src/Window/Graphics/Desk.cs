using Tovik.Runtime.Drawing;

namespace Tovik.Window.Graphics;

/// <summary>Where pages are unpacked beside the frames and beside each other, before the graphics card takes them.</summary>
internal sealed class Desk
{
    private readonly Dictionary<PicturePage, Unpacked> pages = [];

    /// <summary>Whether the page lies there. If not, it is unpacked from now on.</summary>
    public bool Has(PicturePage wanted)
    {
        if (!pages.TryGetValue(wanted, out var page))
            pages[wanted] = page = new(wanted);
        return page.IsReady;
    }

    /// <summary>Waits for the page. Whoever takes it gives its memory back.</summary>
    public Unpacked Take(PicturePage wanted) => (pages.Remove(wanted, out var page) ? page : new(wanted)).Wait();
}
