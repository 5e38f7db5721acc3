using System.Numerics;
using Tovik.Runtime.Drawing;
using Tovik.Window.Graphics;

namespace Tovik.Window.Canvases;

/// <summary>Fills what a wide window shows beside the game.</summary>
internal sealed class Backdrop(Batch batch, Sheets sheets)
{
    private static readonly (float At, Color Color)[] Sky =
    [
        (0, new(0.07f, 0.08f, 0.23f)), (0.45f, new(0.15f, 0.12f, 0.36f)), (1, new(0.09f, 0.22f, 0.16f)),
    ];

    private static readonly Paint Dark = new(Color.Black.Fade(0.45f));
    private static readonly Paint Clear = new(Color.Black.Fade(0));

    /// <summary>Coordinates are pixels from the middle of the window.</summary>
    public void Draw(float left, float wide, float width, float height)
    {
        var (edge, half) = (width / 2, height / 2);
        var (from, to) = (left - edge, left + wide - edge);
        for (var i = 1; i < Sky.Length; i++)
        {
            var (top, bottom) = (half - Sky[i - 1].At * height, half - Sky[i].At * height);
            var (upper, lower) = (new Paint(Sky[i - 1].Color), new Paint(Sky[i].Color));
            Put(-edge, from, top, bottom, upper, upper, lower, lower);
            Put(to, edge, top, bottom, upper, upper, lower, lower);
        }
        // The game stands a little in front of it.
        var shade = MathF.Min(left, height * 0.03f);
        Put(from - shade, from, half, -half, Clear, Dark, Clear, Dark);
        Put(to, to + shade, half, -half, Dark, Clear, Dark, Clear);
    }

    private void Put(float left, float right, float top, float bottom, in Paint upperLeft, in Paint upperRight, in Paint lowerLeft, in Paint lowerRight)
    {
        var corners = batch.Add(sheets.White.Id);
        corners[0] = new(new(left, bottom, 0), Vector2.Zero, lowerLeft);
        corners[1] = new(new(right, bottom, 0), Vector2.Zero, lowerRight);
        corners[2] = new(new(right, top, 0), Vector2.Zero, upperRight);
        corners[3] = new(new(left, top, 0), Vector2.Zero, upperLeft);
    }
}
