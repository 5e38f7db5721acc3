/*
 * Tests the way of an outside picture: JPEG bytes pass through ToPng into a file, which
 * Photos.Open reads for an Image on a canvas. Bytes that can't be used must give null.
 */
using SkiaSharp;

namespace Tovik.Tests.Window;

public sealed class PhotoTests : WindowTest
{
    private static byte[] Jpeg(int size)
    {
        using var picture = new SKBitmap(size, size);
        picture.Erase(SKColors.Red);
        return picture.Encode(SKEncodedImageFormat.Jpeg, 90).ToArray();
    }

    [Fact]
    public void A_picture_from_outside_can_be_shown()
    {
        // Draw writes to PictureFile itself, so the photo needs a name of its own beside it.
        var file = Path.ChangeExtension(PictureFile, ".photo.png");
        File.WriteAllBytes(file, World.Photos.ToPng(Jpeg(64))!);
        try
        {
            World.Scene.Add(new Node("Canvas")).Add<Canvas>();
            var node = World.Scene.Find("Canvas")!.Add(new Node("Photo"));
            Area.Of(node).Size = new(400);
            node.Add(new Image { picture = Photos.Open(file) });
            using var seen = Draw();
            // This is the middle of the 540 by 960 picture. Near leaves room for JPEG's small
            // colour errors.
            Near(SKColors.Red, seen.GetPixel(270, 480));
        }
        finally
        {
            File.Delete(file);
        }
    }

    [Fact]
    public void What_is_no_picture_or_too_large_is_refused()
    {
        Assert.Null(World.Photos.ToPng([1, 2, 3]));
        Assert.Null(World.Photos.ToPng(Jpeg(3000)));
    }
}
