/*
 * Builds the file of one page: its full pixels, then ever smaller copies of them. Write has the
 * pictures painted in parallel and placed by Put in one shared array, then appends each level to a
 * buffer before Halve makes the next, with Mean blending four pixels into one. PagePixels.Write
 * gets the finished buffer. A pixel is handled as one uint throughout, so the order of its
 * channels does not matter here.
 */
using System.Runtime.InteropServices;
using SkiaSharp;
using Tovik.Runtime.Drawing;

namespace Tovik.Bake.Pictures;

/// <summary>
/// Writes a page as the graphics card takes it: the pixels (premultiplied, four bytes each) of every level, each half the size
/// of the one before.
/// </summary>
internal static class PageWriter
{
    public static void Write(Page page, string path, Func<Recipe, SKBitmap> paint)
    {
        var pixels = new uint[page.Width * page.Height];
        // The pictures are written to the same array at once and without a lock, so their places,
        // gutters included, must not overlap.
        Parallel.ForEach(page.Places, place =>
        {
            using var picture = paint(place.Recipe);
            Put(pixels, page, picture, place.X, place.Y);
        });

        var all = new MemoryStream();
        var (width, height) = (page.Width, page.Height);
        // Enough levels for the longer side to reach 1: 2048 x 512 gives 1 + 11 = 12.
        var levels = 1 + (int)Math.Log2(Math.Max(width, height));
        for (var level = 0; level < levels; level++)
        {
            all.Write(MemoryMarshal.AsBytes(pixels.AsSpan(0, width * height)));
            (pixels, width, height) = Halve(pixels, width, height);
        }
        PagePixels.Write(path, page.Width, page.Height, levels, all.GetBuffer().AsMemory(0, (int)all.Length));
    }

    /// <summary>Copies a picture to its place and its edge pixels into the gutter around it.</summary>
    private static void Put(uint[] page, Page size, SKBitmap picture, int left, int top)
    {
        var source = MemoryMarshal.Cast<byte, uint>(picture.GetPixelSpan());
        var gutter = size.Wraps ? 0 : Page.Gutter;
        for (var y = -gutter; y < picture.Height + gutter; y++)
        {
            // Rows above and below the picture repeat its first or last row, so the gutter's
            // corners take the corner pixels.
            var line = source.Slice(Math.Clamp(y, 0, picture.Height - 1) * picture.Width, picture.Width);
            var target = page.AsSpan((top + y) * size.Width + left - gutter, picture.Width + 2 * gutter);
            line.CopyTo(target[gutter..]);
            target[..gutter].Fill(line[0]);
            target[^gutter..].Fill(line[^1]);
        }
    }

    private static (uint[] Pixels, int Width, int Height) Halve(uint[] pixels, int width, int height)
    {
        var (halfWidth, halfHeight) = (Math.Max(width / 2, 1), Math.Max(height / 2, 1));
        var half = new uint[halfWidth * halfHeight];
        Parallel.For(0, halfHeight, y =>
        {
            // An odd side rounds down and its last row or column is left out; the limits only
            // matter once a side is 1, where the same pixel is read twice.
            var upper = pixels.AsSpan(Math.Min(2 * y, height - 1) * width, width);
            var lower = pixels.AsSpan(Math.Min(2 * y + 1, height - 1) * width, width);
            for (var x = 0; x < halfWidth; x++)
            {
                var (a, b) = (Math.Min(2 * x, width - 1), Math.Min(2 * x + 1, width - 1));
                half[y * halfWidth + x] = Mean(upper[a], upper[b], lower[a], lower[b]);
            }
        });
        return (half, halfWidth, halfHeight);
    }

    private static uint Mean(uint a, uint b, uint c, uint d)
    {
        const uint even = 0x00ff00ff;
        // Two channels are summed in each uint, 16 bits apart. A sum is at most 4 * 255 + 2 =
        // 1022, so it cannot spill into its neighbour; the 2 rounds to nearest: 255, 255, 0, 0
        // gives 512 / 4 = 128.
        var low = (a & even) + (b & even) + (c & even) + (d & even) + 0x00020002;
        var high = (a >> 8 & even) + (b >> 8 & even) + (c >> 8 & even) + (d >> 8 & even) + 0x00020002;
        return low >> 2 & even | (high >> 2 & even) << 8;
    }
}
