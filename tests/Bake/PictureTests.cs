/*
 * Writes lists of pictures, bakes them and looks at the error, at the number of things made or at
 * the finished pages. WriteList puts a list under content/art, Bake runs the baker on the folder,
 * and Pictures.Read brings back what lies in artifacts/content. Colours are compared as numbers
 * with alpha in the highest byte and red in the lowest, so opaque red is 0xff0000ff.
 */
using System.Runtime.InteropServices;
using Tovik.Bake;
using Tovik.Bake.Pictures;

namespace Tovik.Tests.Bake;

/// <summary>Bakes small lists of pictures in a folder of their own, with an icon package of one drawing.</summary>
public sealed class PictureTests : IDisposable
{
    /// <summary>
    /// The test runner makes a new instance for each test and each row of data, so no bake finds
    /// the files of another.
    /// </summary>
    private readonly string root = Directory.CreateTempSubdirectory("tovik-bake-").FullName;

    public PictureTests()
    {
        Write("node_modules/@iconify-json/fluent-emoji/package.json", "{}");
        // The one icon, "square", is a green box over the full 32 by 32 of its drawing.
        Write("node_modules/@iconify-json/fluent-emoji/icons.json",
            "{\n\t\"icons\": {\n\t\t\"square\": {\n\t\t\t\"body\": \"<path fill=\\\"#00ff00\\\" d=\\\"M0 0h32v32H0z\\\"/>\"\n\t\t}\n\t}\n}");
    }

    public void Dispose() => Directory.Delete(root, recursive: true);

    /// <summary>
    /// Each row has one mistake and a piece of text that the message must contain. The border of 7
    /// is too much for a size of 12 because it counts on both sides, 14 in all. The last row is a
    /// tag that is never closed.
    /// </summary>
    [Theory]
    [InlineData("""<Picture name="a" icon="sqare" />""", "sqare")]
    [InlineData("""<Picture name="a"><Circle /></Picture>""", "Circle")]
    [InlineData("""<Picture name="a"><Disc raduis="4" /></Picture>""", "raduis")]
    [InlineData("""<Picture name="a"><Disc fill="#12" /></Picture>""", "#12")]
    [InlineData("""<Picture name="a"><Copy of="ui/b" /></Picture>""", "ui/b")]
    [InlineData("""<Picture name="a"><Copy of="art/a" /></Picture>""", "copies itself")]
    [InlineData("""<Picture name="a" size="12" border="7" />""", "wider")]
    [InlineData("""<Picture name="b" /><Picture name="b" />""", "art/b")]
    [InlineData("""<Template name="T" ink="#0f0"><Disc fill="{ink}" /></Template><Picture name="a"><T inc="#f00" /></Picture>""", "inc")]
    [InlineData("""<Template name="T" ink="#0f0"><Disc fill="{inc}" /></Template><Picture name="a"><T /></Picture>""", "{inc}")]
    [InlineData("""<Template name="T"><Group><T /></Group></Template><Picture name="a"><T /></Picture>""", "stands in itself")]
    [InlineData("""<Picture name="a" """, "")]
    public void A_mistake_stops_the_bake_with_file_line_and_name(string picture, string named)
    {
        WriteList("art", picture);
        var error = Assert.ThrowsAny<Exception>(() => Bake());
        // Mistakes may arrive wrapped in an AggregateException, whose own message doesn't begin
        // with the file; then the first one inside counts.
        var message = (error as AggregateException)?.InnerException?.Message ?? error.Message;
        Assert.Matches(@"^content/art/art\.xml\([23]\): ", message);
        Assert.Contains(named, message);
    }

    [Fact]
    public void Only_the_page_of_a_changed_recipe_is_redone()
    {
        WriteList("one", """<Picture name="a"><Disc fill="#ff0000" /></Picture><Picture name="b"><Copy of="two/c" /></Picture>""");
        WriteList("two", """<Picture name="c"><Disc fill="#0000ff" /></Picture>""");
        WriteList("three", """<Picture name="d" icon="square" />""");
        Assert.Equal(4, Bake());
        // Every bake has a new workshop, so it can know only from the files in the folder that
        // nothing has changed.
        Assert.Equal(0, Bake());

        WriteList("three", """<Picture name="d" icon="square" grey="true" />""");
        Assert.Equal(1, Bake());
        // A copy on another page changes with its original.
        WriteList("two", """<Picture name="c"><Disc fill="#00ffff" /></Picture>""");
        // Two are list two itself and list one, whose picture b copies two/c.
        Assert.Equal(2, Bake());

        File.Delete(Path.Combine(root, "content/art/three.xml"));
        // Nothing is left to draw, yet the removal counts as one thing made, and the old page must
        // go.
        Assert.Equal(1, Bake());
        Assert.False(File.Exists(Path.Combine(root, "artifacts/content/three-1.page")));
    }

    [Fact]
    public void What_a_bake_has_made_until_it_was_broken_off_is_made_anew_once_the_edit_is_undone()
    {
        // The index is read while "blue" is being made and put back afterwards, as if the program
        // had died in between. The output then holds "blue" although the recipe is "red" again. If
        // the index still listed "red" at that moment, the last call would make nothing and leave
        // the wrong content.
        var (index, left) = (Path.Combine(root, "artifacts/content/baked.tsv"), "");
        Assert.Equal(1, Make("red"));
        Make("blue", () => left = File.ReadAllText(index));
        // Its end never came.
        File.WriteAllText(index, left);
        Assert.Equal(1, Make("red"));

        // Bakes one output whose content is its recipe, and returns how many were made. The
        // callback runs when the draft is written but the workshop has not yet finished with it.
        int Make(string recipe, Action? meanwhile = null)
        {
            using var workshop = new Workshop(root);
            workshop.Make("Pictures", [new("ball", recipe, draft =>
            {
                File.WriteAllText(draft, recipe);
                meanwhile?.Invoke();
            })]);
            return workshop.Made;
        }
    }

    [Fact]
    public void What_a_recipe_says_of_size_and_borders_arrives_in_the_game()
    {
        WriteList("skins", """<Picture name="panel" width="60" height="80" border="10 12 14 16" density="2" /><Picture name="floor" size="64" tile="true" />""");
        Bake();
        var pictures = Pictures.Read(Path.Combine(root, "artifacts/content")).ToDictionary(picture => picture.Name);

        var panel = pictures["skins/panel"];
        // The list gives pixels and the game gets them divided by the density: 60 by 80 at density
        // 2 is 30 by 40, and the borders 10 12 14 16 become 5 6 7 8.
        Assert.Equal((30, 40), (panel.Width, panel.Height));
        Assert.Equal(new Edges(5, 6, 7, 8), panel.Borders);
        Assert.False(panel.Page.Wraps);
        Assert.True(pictures["skins/floor"].Page.Wraps);
        // Wrapping belongs to the whole page, so a tiled picture can't share one with a picture
        // that must not wrap.
        Assert.NotSame(panel.Page, pictures["skins/floor"].Page);
    }

    [Fact]
    public void A_template_is_drawn_with_what_its_use_says_and_what_stands_in_it_on_top()
    {
        // Half fills the left half with its ink. Both draws it once in the colour passed on as
        // "left" and once flipped, in the default blue. The white shape inside the use must cover
        // the upper half of the two.
        WriteList("art", """
            <Template name="Half" ink="#0000ff"><Shape d="M0 0 H50 V100 H0 Z" fill="{ink}" /></Template>
            <Template name="Both" left=""><Half ink="{left}" /><Half flip="true" /></Template>
            <Picture name="a"><Both left="#ff0000"><Shape d="M0 0 H100 V50 H0 Z" fill="#ffffff" /></Both></Picture>
            """);
        Bake();
        var picture = Pictures.Read(Path.Combine(root, "artifacts/content")).Single();
        using var page = picture.Page.Open();

        // Shapes are drawn on a scale of 100, so 50 is pixel 16 of 32. The four points lie in the
        // middle of the quarters: white, white, red below left, blue below right.
        Assert.Equal([0xffffffffu, 0xffffffffu, 0xff0000ffu, 0xffff0000u], new[] { (X: 8, Y: 8), (X: 24, Y: 8), (X: 8, Y: 24), (X: 24, Y: 24) }
            .Select(at => page[picture.Source.X + at.X, picture.Source.Y + at.Y]));
    }

    [Fact]
    public void Pictures_lie_where_the_list_says_and_their_edges_run_on_into_the_gutter()
    {
        WriteList("art", """<Picture name="red"><Box fill="#ff0000" /></Picture><Picture name="icon" icon="square" /><Picture name="half"><Box fill="#ffffff80" /></Picture>""");
        Bake();
        var pictures = Pictures.Read(Path.Combine(root, "artifacts/content")).ToDictionary(picture => picture.Name);
        using var page = pictures["art/red"].Page.Open();

        Assert.Equal(0xff0000ffu, At("art/red", 16, 16));
        // The picture covers 0 to 31 both ways, so this point lies two pixels outside at the left
        // and at the bottom, where the red must go on.
        Assert.Equal(0xff0000ffu, At("art/red", -2, 33));
        Assert.Equal(0xff00ff00u, At("art/icon", 16, 16));
        // An icon keeps clear of the corner, even when its drawing fills the whole square.
        Assert.Equal(0u, At("art/icon", 0, 0));
        // Colours are stored multiplied by their alpha: white at alpha 0x80 has 0x80 in each
        // channel too.
        Assert.Equal(0x80808080u, At("art/half", 5, 5));
        // Behind the full size follow all smaller ones, down to a single pixel.
        var pixels = 0;
        // A side never falls below one pixel: 8 by 4 is followed by 4 by 2, 2 by 1 and 1 by 1,
        // which makes 43 pixels or 172 bytes.
        for (var level = 0; level < page.Levels; level++)
            pixels += Math.Max(page.Width >> level, 1) * Math.Max(page.Height >> level, 1);
        Assert.Equal(1, Math.Max(page.Width, page.Height) >> (page.Levels - 1));
        Assert.Equal(pixels * sizeof(uint), page.Size);

        // Counts from the picture's corner on the page, so negative numbers reach into the gutter.
        uint At(string name, int x, int y) => page[pictures[name].Source.X + x, pictures[name].Source.Y + y];
    }

    [Fact]
    public void A_picture_shrunk_to_an_eighth_shows_nothing_of_its_neighbours()
    {
        WriteList("art", """<Picture name="a"><Box fill="#ff0000" /></Picture><Picture name="b"><Box fill="#ffffff" /></Picture><Picture name="c"><Box fill="#0000ff" /></Picture>""");
        Bake();
        var picture = Pictures.Read(Path.Combine(root, "artifacts/content")).Single(picture => picture.Name == "art/b");
        using var page = picture.Page.Open();
        var pixels = new byte[page.Size];
        page.Unpack(pixels);
        var smaller = MemoryMarshal.Cast<byte, uint>(pixels);
        // The levels follow one another from the largest on; skipping three leaves the one at an
        // eighth of the size.
        for (var level = 0; level < 3; level++)
            smaller = smaller[((page.Width >> level) * (page.Height >> level))..];

        // Goes along the middle row through each small pixel that b touches, also those it covers
        // only in part. With b at 44 these are 5 to 9, and the outer two mix in what lies beside
        // b. They stay white only if the gutter is filled with b's own edge.
        for (var x = (int)picture.Source.X / 8; x <= ((int)picture.Source.X + 31) / 8; x++)
            Assert.Equal(0xffffffffu, smaller[((int)picture.Source.Y + 16) / 8 * (page.Width / 8) + x]);
    }

    private int Bake()
    {
        using var workshop = new Workshop(root);
        PictureBaker.Run(workshop);
        return workshop.Made;
    }

    /// <summary>
    /// The size on the first line holds for pictures that give none of their own, which is why the
    /// tests count on 32 by 32.
    /// </summary>
    private void WriteList(string name, string pictures) => Write($"content/art/{name}.xml", $"<Pictures size=\"32\">\n{pictures}\n</Pictures>");

    private void Write(string file, string text)
    {
        var path = Path.Combine(root, file);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllText(path, text);
    }
}
