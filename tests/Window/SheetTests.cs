/*
 * Tests that pages announced with Expect keep their ids in Sheets when one more page takes the
 * total over Sheets.Room.
 */
using Tovik.Window.Graphics;

namespace Tovik.Tests.Window;

public sealed class SheetTests : WindowTest
{
    [Fact]
    public void No_page_that_a_frame_needs_goes_to_make_room_for_another()
    {
        using var sheets = new Sheets();
        var (bytes, pictures) = (0L, new List<Picture>());
        foreach (var picture in Pictures.Read(Library.Baked).Where(picture => !PicturePage.Stays(picture.Page.Shelf)).DistinctBy(picture => picture.Page))
        {
            if (bytes > Sheets.Room)
                break;
            using var page = picture.Page.Open();
            // Four bytes a pixel: a page of 2048 by 2048 counts as 16 MiB.
            bytes += (long)page.Width * page.Height * sizeof(uint);
            pictures.Add(picture);
        }
        // The last picture is left out, as its page is the one that exceeds the room.
        var before = pictures[..^1].ConvertAll(picture => sheets.Of(picture).Id);
        // No page is used in these five frames, so only Expect speaks for them below.
        for (var frame = 0; frame < 5; frame++)
            sheets.Begin();

        pictures.ForEach(sheets.Expect);
        sheets.Of(pictures[^1]);
        Assert.Equal(before, pictures[..^1].ConvertAll(picture => sheets.Of(picture).Id));
    }
}
