using System.Numerics;

namespace Tovik.Runtime.Device;

/// <summary>
/// The picture that the player sees: always 1080 canvas units wide and at least 1920 high. A taller window shows more
/// above and below, a wider one shows a backdrop beside it.
/// </summary>
public sealed class Display
{
    public const float Width = 1080;
    public const float LeastHeight = 1920;

    /// <summary>Size in canvas units.</summary>
    public Vector2 Canvas { get; private set; } = new(Width, LeastHeight);

    /// <summary>Place and size of the picture inside the window, in pixels from its top left corner.</summary>
    public Vector4 Pixels { get; private set; } = new(0, 0, Width, LeastHeight);

    /// <summary>Pixels for one canvas unit.</summary>
    public float Scale => Pixels.Z / Width;

    public event Action? Changed;

    public void Fit(int width, int height)
    {
        var scale = Math.Min(width / Width, height / LeastHeight);
        var size = new Vector2(Width * scale, height);
        var pixels = new Vector4((width - size.X) / 2, 0, size.X, size.Y);
        if (pixels == Pixels || scale <= 0)
            return;
        Pixels = pixels;
        Canvas = new(Width, height / scale);
        Changed.Raise();
    }

    /// <summary>A point of the window in pixels, as a point of the canvas.</summary>
    public Vector2 ToCanvas(Vector2 pixel) =>
        new((pixel.X - Pixels.X) / Scale - Canvas.X / 2, Canvas.Y / 2 - (pixel.Y - Pixels.Y) / Scale);
}
