namespace Tovik.Runtime.Drawing;

/// <summary>One texture that holds many pictures, or a ground that repeats.</summary>
public sealed class PicturePage(string file, bool wraps)
{
    public string File { get; } = file;

    /// <summary>The page repeats without a seam beyond its edges.</summary>
    public bool Wraps { get; } = wraps;

    public PagePixels Open() => new(File);
}
