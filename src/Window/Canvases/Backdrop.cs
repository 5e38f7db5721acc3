using System.Numerics;
using Tovik.Runtime.Drawing;
using Tovik.Runtime.Widgets;
using Tovik.Window.Graphics;
using Rlgl = Raylib_cs.Rlgl;

namespace Tovik.Window.Canvases;

/// <summary>
/// Fills what a wide window shows beside the game: a scene that reaches from edge to edge goes on there in its own light. Only
/// its light, so what the scene has at its edges is painted on a strip of a few pixels first: else every line would run on.
/// </summary>
internal sealed class Backdrop(Batch batch, Sheets sheets) : IDisposable
{
    /// <summary>Pixels of the strip, from the bottom to the top; it has one column for either side.</summary>
    private const int Steps = 12;

    /// <summary>So far in from its edge a picture is looked at, as a share of its width. Its neighbours on the sheet shine into the outermost pixels.</summary>
    private const float Inset = 0.08f;

    private static readonly (float At, Color Color)[] Sky =
    [
        (0, new(0.07f, 0.08f, 0.23f)), (0.45f, new(0.15f, 0.12f, 0.36f)), (1, new(0.09f, 0.22f, 0.16f)),
    ];

    private static readonly Paint Dark = new(Color.Black.Fade(0.45f));
    private static readonly Paint Clear = new(Color.Black.Fade(0));

    private readonly List<Band> bands = [];
    private OffScreen? strip;

    /// <summary>Forgets the last picture.</summary>
    public void Begin() => bands.Clear();

    /// <summary>Takes an image down if it spans a canvas of this half size. What has borders does so only as a veil over everything.</summary>
    public void Note(Image image, in Seen seen, Vector2 half)
    {
        if (seen.Place.M12 != 0 || image.fill < 1 || image.tiled || image.whole)
            return;
        var (low, high) = (Vector2.Transform(seen.Low, seen.Place), Vector2.Transform(seen.High, seen.Place));
        if (low.X > -half.X || high.X < half.X || seen.Clip.X > -half.X || seen.Clip.Z < half.X || seen.Clip.Y > -half.Y || seen.Clip.W < half.Y)
            return;
        var hasBorders = image.Shown is { } picture && picture.Borders != default;
        if (hasBorders && (low.Y > -half.Y || high.Y < half.Y))
            return;
        var page = sheets.Of(image.Shown);
        var frame = Frame.Of(image.Shown, page);
        var left = hasBorders ? 0.5f : (-half.X - low.X) / (high.X - low.X) + Inset;
        var right = hasBorders ? 0.5f : (half.X - low.X) / (high.X - low.X) - Inset;
        bands.Add(new(page.Id, low.Y, high.Y, frame.Part(left, 0, left, 1), frame.Part(right, 0, right, 1), new(seen.Color, image.glow, image.grey ? 1 : 0)));
    }

    /// <summary>Paints the strip. Upwards, coordinates are pixels from the middle of the window; a canvas unit has so many of them.</summary>
    public void Gather(float scale)
    {
        if (strip == null)
        {
            strip = new(2, Steps);
            Sheets.Smooth(strip.Texture);
        }
        strip.Hold();
        Rlgl.Viewport(0, 0, 2, Steps);
        Rlgl.ClearColor(0, 0, 0, 0);
        Rlgl.ClearScreenBuffers();
        foreach (var band in bands)
        {
            Put(band, -1, 0, scale, band.Left);
            Put(band, 0, 1, scale, band.Right);
        }
        batch.Draw();
        strip.LetGo();
    }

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
        if (bands.Count > 0)
        {
            Shine(0.25f, -edge, from, half);
            Shine(0.75f, to, edge, half);
            Put(-edge, from, half, -half, Dark, Clear, Dark, Clear);
            Put(to, edge, half, -half, Clear, Dark, Clear, Dark);
        }
        // The game stands a little in front of it.
        var shade = MathF.Min(left, height * 0.03f);
        Put(from - shade, from, half, -half, Clear, Dark, Clear, Dark);
        Put(to, to + shade, half, -half, Dark, Clear, Dark, Clear);
    }

    public void Dispose() => strip?.Dispose();

    /// <summary>Stretches a column of the strip over a side.</summary>
    private void Shine(float column, float left, float right, float half)
    {
        const float Last = 0.5f / Steps;
        var corners = batch.Add(strip!.Texture);
        var paint = new Paint(Color.White);
        corners[0] = new(new(left, -half, 0), new(column, Last), paint);
        corners[1] = new(new(right, -half, 0), new(column, Last), paint);
        corners[2] = new(new(right, half, 0), new(column, 1 - Last), paint);
        corners[3] = new(new(left, half, 0), new(column, 1 - Last), paint);
    }

    private void Put(in Band band, float left, float right, float scale, Frame frame)
    {
        var corners = batch.Add(band.Sheet, band.Paint.Finish);
        var (bottom, top) = (band.Bottom * scale, band.Top * scale);
        corners[0] = new(new(left, bottom, 0), new(frame.Left, frame.Bottom), band.Paint);
        corners[1] = new(new(right, bottom, 0), new(frame.Right, frame.Bottom), band.Paint);
        corners[2] = new(new(right, top, 0), new(frame.Right, frame.Top), band.Paint);
        corners[3] = new(new(left, top, 0), new(frame.Left, frame.Top), band.Paint);
    }

    private void Put(float left, float right, float top, float bottom, in Paint upperLeft, in Paint upperRight, in Paint lowerLeft, in Paint lowerRight)
    {
        var corners = batch.Add(sheets.White.Id);
        corners[0] = new(new(left, bottom, 0), Vector2.Zero, lowerLeft);
        corners[1] = new(new(right, bottom, 0), Vector2.Zero, lowerRight);
        corners[2] = new(new(right, top, 0), Vector2.Zero, upperRight);
        corners[3] = new(new(left, top, 0), Vector2.Zero, upperLeft);
    }

    /// <summary>A spanning image: how far it reaches up and down, and the columns of its sheet at the edges of the canvas.</summary>
    private readonly record struct Band(uint Sheet, float Bottom, float Top, Frame Left, Frame Right, Paint Paint);
}
