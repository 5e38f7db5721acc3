using System.Numerics;
using Raylib_cs;
using Tovik.Runtime.Drawing;

namespace Tovik.Window.Graphics;

/// <summary>
/// The pages of pictures on the graphics card. What a fight may need is there from the start. All other pages come when something
/// on them is first drawn, which waits for them, and those that were not seen for the longest time go when the room is needed.
/// </summary>
internal sealed unsafe class Sheets : IDisposable
{
    private const int Growing = 0x2800, Shrinking = 0x2801, Linear = 0x2601, NearestLevel = 0x2701;
    private const int WrapX = 0x2802, WrapY = 0x2803, Repeat = 0x2901, ToEdge = 0x812F;

    /// <summary>So many bytes of pages lie there besides those of the start, their smaller sizes not counted. A page is back within a frame or two.</summary>
    internal const long Room = 50_000_000;

    /// <summary>A page that was drawn in the last so many frames stays in any case.</summary>
    private const int Recent = 3;

    private readonly Dictionary<PicturePage, Entry> sheets = [];
    private readonly Desk desk = new();

    /// <summary>What a fight may draw at any moment. All else first shows when a screen opens, and nobody should wait for it at the start.</summary>
    private readonly Queue<PicturePage> lasting = new(Pictures.Pages.Where(page => PicturePage.Stays(page.Shelf)));
    private PicturePage? lastPage;
    private Sheet last;
    private long frame;
    private long taken;

    /// <summary>One white pixel, for what has a colour and no picture.</summary>
    public Sheet White { get; } = new(Rlgl.GetTextureIdDefault(), Vector2.Zero);

    /// <summary>Whether this picture had to wait until a page was read.</summary>
    public bool HasWaited { get; private set; }

    /// <summary>Begins a picture.</summary>
    public void Begin()
    {
        (frame, lastPage, HasWaited) = (frame + 1, null, false);
        MakeRoom(0);
    }

    /// <summary>This picture is about to be drawn. All pages that one misses are unpacked at the same time, and none makes room for another.</summary>
    public void Expect(Picture picture)
    {
        if (sheets.TryGetValue(picture.Page, out var entry))
            entry.Used = frame;
        else if (!Photo.Is(picture.Page))
            desk.Has(picture.Page);
    }

    public Sheet Of(Picture? picture)
    {
        if (picture == null)
            return White;
        if (picture.Page != lastPage)
            (lastPage, last) = (picture.Page, Find(picture.Page).Sheet);
        return last;
    }

    /// <summary>The same for what needs no more than the plain picture: the soft ones that cover most of a battle are worked out, which takes a software renderer half the time.</summary>
    public Sheet Plain(Picture? picture) => picture?.Name switch
    {
        "effects/glow" => White with { Finish = Finish.Glow },
        "places/mist" => White with { Finish = Finish.Mist },
        "effects/smoke" => White with { Finish = Finish.Smoke },
        "effects/burning" => White with { Finish = Finish.Burning },
        _ => Of(picture),
    };

    /// <summary>Loads the next page that will stay, if it is unpacked already.</summary>
    /// <param name="waits">All of them are needed now.</param>
    public void Prepare(bool waits)
    {
        while (lasting.TryPeek(out var page) && (waits || sheets.ContainsKey(page) || desk.Has(page)))
        {
            var entry = Find(page);
            taken -= entry.Bytes;
            entry.Bytes = 0;
            lasting.Dequeue();
            if (!waits)
                return;
        }
    }

    public void Dispose()
    {
        foreach (var entry in sheets.Values)
            Rlgl.UnloadTexture(entry.Sheet.Id);
    }

    /// <summary>Blends the pixels of a texture that has only one size.</summary>
    public static void Smooth(uint id)
    {
        Rlgl.TextureParameters(id, Growing, Linear);
        Rlgl.TextureParameters(id, Shrinking, Linear);
    }

    private Entry Find(PicturePage page)
    {
        if (!sheets.TryGetValue(page, out var entry))
        {
            var sheet = Photo.Is(page) ? Photo.Load(page) : Load(page);
            sheets[page] = entry = new(sheet) { Bytes = (long)(sizeof(uint) / (sheet.Pixel.X * sheet.Pixel.Y)) };
            taken += entry.Bytes;
            HasWaited = true;
        }
        entry.Used = frame;
        return entry;
    }

    /// <summary>Gives back pages until so many more bytes fit, first those that were not seen for the longest time.</summary>
    private void MakeRoom(long more)
    {
        while (taken + more > Room)
        {
            var (oldest, seen) = (default(PicturePage), frame - Recent);
            foreach (var (page, entry) in sheets)
                if (entry.Bytes > 0 && entry.Used < seen)
                    (oldest, seen) = (page, entry.Used);
            if (oldest == null || !sheets.Remove(oldest, out var gone))
                return;
            Rlgl.UnloadTexture(gone.Sheet.Id);
            taken -= gone.Bytes;
        }
    }

    private Sheet Load(PicturePage page)
    {
        using var unpacked = desk.Take(page);
        MakeRoom((long)unpacked.Width * unpacked.Height * sizeof(uint));
        var id = Levels.Load(unpacked.Pixels, unpacked.Width, unpacked.Height, unpacked.Levels);
        // Blending two levels as well costs a software renderer twice the time and nobody sees it.
        Rlgl.TextureParameters(id, Shrinking, NearestLevel);
        Rlgl.TextureParameters(id, WrapX, page.Wraps ? Repeat : ToEdge);
        Rlgl.TextureParameters(id, WrapY, page.Wraps ? Repeat : ToEdge);
        return new(id, new(1f / unpacked.Width, 1f / unpacked.Height));
    }

    private sealed class Entry(Sheet sheet)
    {
        public readonly Sheet Sheet = sheet;

        /// <summary>0 for what stays for ever.</summary>
        public long Bytes;

        public long Used;
    }
}
