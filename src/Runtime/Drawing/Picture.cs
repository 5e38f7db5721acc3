using Tovik.Runtime.Content;

namespace Tovik.Runtime.Drawing;

/// <summary>A drawing on a page. Its size and borders are in canvas units.</summary>
public sealed class Picture(string name, PicturePage page, PixelRect source, Edges borders, float density) : IShared
{
    public string Name { get; } = name;

    public PicturePage Page { get; } = page;

    public PixelRect Source { get; } = source;

    /// <summary>Edges that keep their size when the picture is stretched; all 0 for one that scales as a whole.</summary>
    public Edges Borders { get; } = borders;

    /// <summary>Pixels for each canvas unit.</summary>
    public float Density { get; } = density;

    public float Width => Source.Width / Density;

    public float Height => Source.Height / Density;

    public override string ToString() => Name;
}
