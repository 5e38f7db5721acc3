/*
 * Checks that tapping a link in a HyperlinkText opens its page, and that targets other than web
 * pages are refused. Put shows a text in a narrow area and records both the clicked links and the
 * pages the browser opens. Tap finds a word among the laid-out glyphs and presses there.
 */
using Tovik.Tests.Core.Screens;

namespace Tovik.Tests.Core.Widgets;

public sealed class LinkTests : ScreenWorld
{
    private readonly List<string> opened = [];
    private readonly List<string> tapped = [];

    private HyperlinkText Put(string words)
    {
        UI.ChangeWindow(UIWindowID.None);
        World.Browser.Opened += opened.Add;
        var text = new HyperlinkText { text = words, size = 40, smallest = 0 };
        text.onHrefClick += tapped.Add;
        var node = UI.Node.Add(new Node("Links"));
        Area.Of(node).Size = new(300, 600);
        node.Add(text);
        Live(0.02f);
        return text;
    }

    private void Tap(HyperlinkText text, string word)
    {
        // The string has one character per glyph, so an index in it is also an index into Glyphs.
        // The first match counts, and a word that is missing throws.
        var glyph = text.Glyphs[new string([.. text.Glyphs.ToArray().Select(g => (char)g.Code)]).IndexOf(word, StringComparison.Ordinal)];
        var (low, high) = text.AreaOf(glyph);
        World.Input.Press((low + high) / 2);
        // Press and release need a tick each to be seen as separate events.
        Live(0.02f);
        World.Input.Release();
        Live(0.02f);
    }

    [Fact]
    public void A_tap_on_a_link_opens_its_page_on_whatever_line_it_stands()
    {
        var text = Put("Read <color=red>all</color> of <a href=https://example.org/a>the long rules</a> or ask <a href=https://example.org/b>us</a>.");
        Assert.Contains("<color=#A8FF6E>us</color>", text.text!);
        Tap(text, "rules");
        Tap(text, "us");
        // Plain text must open nothing, so the list below has two entries for three taps.
        Tap(text, "Read");
        Assert.Equal(["https://example.org/a", "https://example.org/b"], opened);
    }

    [Fact]
    public void Nothing_but_pages_is_ever_opened()
    {
        var text = Put("<a href=file:///bin/sh>File</a> <a href=calculator>Program</a>");
        Errors.Clear();
        Tap(text, "File");
        Tap(text, "Program");
        // Both taps are reported as clicks, yet neither reaches the browser; each refused target
        // shows up as an error instead.
        Assert.Equal((2, 0), (tapped.Count, opened.Count));
        Expect("file:///bin/sh", "calculator");
    }
}
