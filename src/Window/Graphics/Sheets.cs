using System.Diagnostics;
using System.Numerics;
using Raylib_cs;
using Tovik.Runtime.Drawing;

namespace Tovik.Window.Graphics;

/// <summary>
/// The pages of pictures on the graphics card. What a fight may need is there from the start. All other pages come when something
/// on them is first drawn, and those that were not seen for the longest time go when the room is needed.
/// </summary>
internal sealed unsafe class Sheets : IDisposable
{
    private const int Growing = 0x2800, Shrinking = 0x2801, Linear = 0x2601, NearestLevel = 0x2701;
    private const int WrapX = 0x2802, WrapY = 0x2803, Repeat = 0x2901, ToEdge = 0x812F;

    /// <summary>So many bytes of pages lie there besides those of the start, their smaller sizes not counted. A page is back within a frame or two.</summary>
    private const long Room = 50_000_000;

    /// <summary>A page that was drawn in the last so many frames stays in any case.</summary>
    private const int Recent = 3;

    private const float FadeSeconds = 0.15f;

    private readonly Dictionary<PicturePage, Entry> sheets = [];
    private readonly Desk desk = new();

    /// <summary>What a fight may draw at any moment. All else first shows when a screen opens, and nobody should wait for it at the start.</summary>
    private readonly Queue<PicturePage> lasting = new(Pictures.Pages.Where(page => page.Shelf is "field" or "interface"));
    private readonly Sheet nothing;
    private PicturePage? lastPage;
    private Sheet last;
    private long frame;
    private long taken;
    private bool hasLoaded;
    private bool misses;

    public Sheets()
    {
        uint clear = 0;
        nothing = new(Rlgl.LoadTexture(&clear, 1, 1, PixelFormat.UncompressedR8G8B8A8, 1), Vector2.Zero);
    }

    /// <summary>One white pixel, for what has a colour and no picture.</summary>
    public Sheet White { get; } = new(Rlgl.GetTextureIdDefault(), Vector2.Zero);

    /// <summary>Begins a picture.</summary>
    /// <param name="waits">All of it must be there at once. Else a page is read beside the frames, and fades in.</param>
    public void Begin(bool waits)
    {
        (frame, lastPage, hasLoaded, misses) = (frame + 1, null, false, false);
        Waits = waits;
        MakeRoom(0);
    }

    private bool Waits { get; set; }

    /// <summary>For what can't wait, as on the field.</summary>
    public Sheet Of(Picture? picture) => Of(picture, true);

    /// <summary>The same for what needs no more than the plain picture: the soft ones that cover most of a battle are worked out, which takes a software renderer half the time.</summary>
    public Sheet Plain(Picture? picture) => picture?.Name switch
    {
        "effects/glow" => White with { Finish = Finish.Glow },
        "places/mist" => White with { Finish = Finish.Mist },
        "effects/smoke" => White with { Finish = Finish.Smoke },
        "effects/burning" => White with { Finish = Finish.Burning },
        _ => Of(picture),
    };

    /// <summary>For the pages of the interface, on which a picture may come a moment later.</summary>
    public Sheet Of(Picture? picture, bool waits)
    {
        if (picture == null)
            return White;
        if (picture.Page == lastPage && (last.Shown > 0 || !waits))
            return last;
        (lastPage, last) = (picture.Page, Find(picture.Page, waits || Waits));
        return last;
    }

    /// <summary>Loads the next page that will stay, if it is unpacked already.</summary>
    /// <param name="waits">All of them are needed now.</param>
    public void Prepare(bool waits)
    {
        while (lasting.TryPeek(out var page))
        {
            var entry = EntryOf(page);
            if (entry.Sheet == null)
            {
                // What the player misses comes first.
                if (!waits && (misses || !desk.Has(page)))
                    return;
                Load(page, entry);
            }
            taken -= entry.Bytes;
            (entry.Bytes, entry.Shown) = (0, 1);
            lasting.Dequeue();
            if (!waits)
                return;
        }
    }

    /// <summary>Whether a page that will soon be seen is there. It is read while the player misses no other.</summary>
    public bool Reads(PicturePage page)
    {
        if (sheets.GetValueOrDefault(page) is { Sheet: not null })
            return true;
        if (misses || lasting.Count > 0 || !desk.Has(page))
            return false;
        var entry = EntryOf(page);
        entry.Shown = 1;
        Load(page, entry);
        return true;
    }

    public void Dispose()
    {
        foreach (var entry in sheets.Values)
            if (entry.Sheet is { } sheet)
                Rlgl.UnloadTexture(sheet.Id);
        Rlgl.UnloadTexture(nothing.Id);
    }

    /// <summary>Blends the pixels of a texture that has only one size.</summary>
    public static void Smooth(uint id)
    {
        Rlgl.TextureParameters(id, Growing, Linear);
        Rlgl.TextureParameters(id, Shrinking, Linear);
    }

    private Entry EntryOf(PicturePage page)
    {
        if (!sheets.TryGetValue(page, out var entry))
            sheets[page] = entry = new();
        entry.Used = frame;
        return entry;
    }

    private Sheet Find(PicturePage page, bool waits)
    {
        var entry = EntryOf(page);
        if (entry.Sheet is { } sheet)
            return entry.Shown >= 1 ? sheet : sheet with { Shown = entry.Fade() };
        if (!waits && !Photo.Is(page))
        {
            // One page a frame: none of them is to be felt.
            if (hasLoaded || !desk.Has(page))
            {
                misses = true;
                return nothing with { Shown = 0 };
            }
            (hasLoaded, entry.Began) = (true, Stopwatch.GetTimestamp());
        }
        else
            entry.Shown = 1;
        return Load(page, entry) with { Shown = entry.Shown };
    }

    /// <summary>Gives back pages until so many more bytes fit, first those that were not seen for the longest time.</summary>
    private void MakeRoom(long more)
    {
        while (taken + more > Room)
        {
            var (oldest, seen) = (default(PicturePage), frame - Recent);
            foreach (var (page, entry) in sheets)
                if (entry is { Bytes: > 0, Sheet: not null } && entry.Used < seen)
                    (oldest, seen) = (page, entry.Used);
            if (oldest == null || !sheets.Remove(oldest, out var gone))
                return;
            Rlgl.UnloadTexture(gone.Sheet!.Value.Id);
            taken -= gone.Bytes;
        }
    }

    private Sheet Load(PicturePage page, Entry entry)
    {
        var sheet = Photo.Is(page) ? Photo.Load(page) : Baked(page);
        taken += entry.Bytes = (long)(sizeof(uint) / (sheet.Pixel.X * sheet.Pixel.Y));
        entry.Sheet = sheet;
        return sheet;
    }

    private Sheet Baked(PicturePage page)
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

    private sealed class Entry
    {
        public Sheet? Sheet;

        /// <summary>0 for what stays for ever.</summary>
        public long Bytes;

        public long Used;
        public long Began;
        public float Shown;

        public float Fade() => Shown = MathF.Min(1, (float)Stopwatch.GetElapsedTime(Began).TotalSeconds / FadeSeconds);
    }
}
