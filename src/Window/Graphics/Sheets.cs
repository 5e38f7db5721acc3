using System.Numerics;
using Raylib_cs;
using Tovik.Runtime.Drawing;

namespace Tovik.Window.Graphics;

/// <summary>The pages of pictures on the graphics card; each is loaded when something on it is first drawn.</summary>
internal sealed unsafe class Sheets : IDisposable
{
    private const int Growing = 0x2800, Shrinking = 0x2801, Linear = 0x2601, NearestLevel = 0x2701, WrapX = 0x2802, WrapY = 0x2803, Repeat = 0x2901, ToEdge = 0x812F;

    private readonly Dictionary<PicturePage, Sheet> sheets = [];
    private PicturePage? lastPage;
    private Sheet last;

    /// <summary>One white pixel, for what has a colour and no picture.</summary>
    public Sheet White { get; } = new(Rlgl.GetTextureIdDefault(), Vector2.Zero);

    public Sheet Of(Picture? picture)
    {
        if (picture == null)
            return White;
        if (picture.Page == lastPage)
            return last;
        if (!sheets.TryGetValue(picture.Page, out last))
            sheets[picture.Page] = last = Load(picture.Page);
        lastPage = picture.Page;
        return last;
    }

    /// <summary>Loads what a fight may draw at any moment. All else first shows when a screen opens, and nobody should wait for it at the start.</summary>
    public void Prepare()
    {
        foreach (var page in Pictures.Pages)
            if (page.Shelf is "field" or "interface" && !sheets.ContainsKey(page))
                sheets[page] = Load(page);
    }

    public void Dispose()
    {
        foreach (var sheet in sheets.Values)
            Rlgl.UnloadTexture(sheet.Id);
    }

    /// <summary>Blends the pixels of a texture that has only one size.</summary>
    public static void Smooth(uint id)
    {
        Rlgl.TextureParameters(id, Growing, Linear);
        Rlgl.TextureParameters(id, Shrinking, Linear);
    }

    private static Sheet Load(PicturePage page)
    {
        if (Photo.Is(page))
            return Photo.Load(page);
        using var pixels = page.Open();
        var id = Rlgl.LoadTexture((void*)pixels.Address, pixels.Width, pixels.Height, PixelFormat.UncompressedR8G8B8A8, pixels.Levels);
        // Blending two levels as well costs a software renderer twice the time and nobody sees it.
        Rlgl.TextureParameters(id, Shrinking, NearestLevel);
        Rlgl.TextureParameters(id, WrapX, page.Wraps ? Repeat : ToEdge);
        Rlgl.TextureParameters(id, WrapY, page.Wraps ? Repeat : ToEdge);
        return new(id, new(1f / pixels.Width, 1f / pixels.Height));
    }
}
