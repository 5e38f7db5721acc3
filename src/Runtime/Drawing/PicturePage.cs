namespace Tovik.Runtime.Drawing;

/// <summary>One texture that holds many pictures, or a ground that repeats.</summary>
public sealed class PicturePage(string file, bool wraps)
{
    public string File { get; } = file;

    /// <summary>The page repeats without a seam beyond its edges.</summary>
    public bool Wraps { get; } = wraps;

    /// <summary>The shelf of the art lists that it belongs to: "field" for the file field-2.page.</summary>
    public string Shelf => Path.GetFileNameWithoutExtension(File).Split('-')[0];

    /// <summary>Whether the window keeps the pages of a shelf from its start to its end, since a fight may need them at any moment.</summary>
    public static bool Stays(string shelf) => shelf is "field" or "interface";

    public PagePixels Open() => new(File);
}
