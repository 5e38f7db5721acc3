/*
 * Builds pieces of the theme library on a test canvas and checks that they draw something, wear
 * the right skin and have letters for each of five languages. The world is created for each test,
 * and its log makes a test fail on any line, so a piece that complains while it is made or ticked
 * is caught too. Pieces are made from templates, put under the canvas and then inspected through
 * their nodes and components.
 */
namespace Tovik.Tests.Runtime.Widgets;

public sealed class ThemeTests : IDisposable
{
    private readonly WidgetWorld world = new();

    public ThemeTests() => Library.Open();

    public void Dispose() => world.Dispose();

    [Fact]
    public void Every_piece_of_the_theme_can_be_made_and_is_seen()
    {
        // These live only inside their screen.
        var pieces = Library.Group("theme").Where(p => p.Name is not ("MenuTab" or "TopCounter" or "Marker" or "FeatureButton" or "ButtonGroup" or "RaffleTime")).ToArray();
        // Guards the loop below, which would pass without checking anything if the group came back
        // empty.
        Assert.Contains(pieces, p => p.Name == "GoldButton");
        foreach (var piece in pieces)
        {
            var made = piece.Make(world.Canvas);
            made.On = true;
            world.Tick(2);
            // A piece with a script of the game may be empty until its screen fills it.
            if (!made.FindAll<Component>().Exists(component => component.GetType().Assembly == typeof(Player).Assembly))
                Assert.False(world.World.Canvases.Walk().IsEmpty, piece.Name);
            // Walk covers the whole world, so a piece left standing would make the next one count
            // as seen even if it drew nothing.
            made.Destroy();
        }
    }

    [Fact]
    public void A_piece_like_another_has_its_parts_in_its_own_skin()
    {
        var button = Library.Template("PriceButton").Make(world.Canvas);
        Assert.Equal("skins/goldButton", button.Get<Image>()!.picture!.Name);
        Assert.Equal("0", button.Find("text")!.Get<Text>()!.ToString());
        // The button has its own skin and text but must not carry an icon part.
        Assert.Null(button.Find("icon"));

        var red = Library.Template("RedButton").Make(world.Canvas).Get<Button>()!;
        Assert.Equal(Pictures.Find("skins/redButtonPressed"), red.pressed);
    }

    [Fact]
    public void No_language_cuts_a_word_that_fits_or_draws_a_letter_that_no_font_has()
    {
        var text = world.Put<Text>("text", 0, 0, 600, 0);
        foreach (var (language, words) in new[]
        {
            ("English", "Flies out and back, hitting twice."), ("Vietnamese", "Bay đi rồi vòng về, trúng hai lần."),
            ("Korean", "날아갔다 돌아오며 두 번 때린다"), ("Japanese", "行きと帰りで二度当たる"), ("TraditionalChinese", "飛出去再飛回來，一鏢打兩次"),
        })
        {
            world.World.Wording.Use(language);
            text.text = words;
            // A width above 600 would mean that a word sticks out of the box, and one below 200
            // that hardly anything was laid out.
            Assert.InRange(text.Measured.X, 200, 600);
            // Looks up each glyph for the language in use, as the fonts searched depend on it.
            Assert.All(text.Glyphs.ToArray(), glyph => Assert.NotNull(Fonts.Find(glyph.Code, language)));
        }
    }
}
