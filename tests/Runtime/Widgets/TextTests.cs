/*
 * Checks how a text widget breaks lines, colours letters, shrinks, follows the language and serves
 * as the label of an input field. The constructor puts one text of 400 x 300 with letters of size
 * 40 into a fresh world, so a line holds ten full-width characters unless a test narrows it. Tests
 * change the text's properties and then read its glyphs, FontSize, Measured or string. Lines()
 * turns the glyphs back into strings, one for each height at which glyphs stand.
 */
namespace Tovik.Tests.Runtime.Widgets;

public sealed class TextTests : IDisposable
{
    private readonly WidgetWorld world = new();
    private readonly Text text;

    public TextTests()
    {
        text = world.Put<Text>("text", 0, 0, 400, 300);
        text.size = 40;
    }

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData("Sweeps a beam around the hero.", 10)]
    [InlineData("Quét một tia sáng quanh người anh hùng.", 10)]
    [InlineData("영웅 주위로 빛줄기를 휘두릅니다", 9)]
    public void Words_stay_whole(string words, int ems)
    {
        // The width is counted in letters of size 40: 10 ems make 400, 9 make 360.
        text.Node.Area!.Size = new(ems * 40, 900);
        text.text = words;
        // Index points back into the words, so the first glyph of each line tells where that line
        // was broken.
        var starts = text.Glyphs.ToArray().GroupBy(g => g.Place.Y).Select(line => line.First().Index).ToArray();
        Assert.True(starts.Length > 1);
        // A line after the first must follow a space. A break within a word would find a letter
        // there.
        Assert.All(starts[1..], start => Assert.Equal(' ', words[start - 1]));
        Assert.Equal(words.Replace(" ", ""), string.Concat(Lines()));
    }

    [Fact]
    public void Chinese_and_Japanese_break_between_characters_but_not_before_a_full_stop()
    {
        // 200 / 40 leaves room for five characters a line.
        text.Node.Area!.Size = new(200, 900);
        text.text = "回旋镖飞出。去再飞回来吧";
        text.align = Align.Left;
        // Five characters would fit on the first line, but then the full stop would open the
        // second, so the character before it moves down as well.
        Assert.Equal(["回旋镖飞", "出。去再飞", "回来吧"], Lines());
        // In the middle of a button or a title, lines of about the same length look best.
        text.align = Align.Center;
        // Twelve characters are shared out as 4, 4 and 4 instead of 4, 5 and 3.
        Assert.Equal(["回旋镖飞", "出。去再", "飞回来吧"], Lines());
    }

    [Theory]
    [InlineData(Align.Center, "元気出して！2敗は練習のうち", "元気出して！", "2敗は練習のうち")]
    [InlineData(Align.Left, "刀快得看不见。他说他不喜欢见血。", "刀快得看不见。", "他说他不喜欢见血。")]
    public void Lines_end_where_a_sentence_pauses(Align align, string words, params string[] lines)
    {
        (text.text, text.align) = (words, align);
        // Ten characters fit, yet the first line ends after six or seven, at the punctuation,
        // because the rest fits on the second line.
        Assert.Equal(lines, Lines());
    }

    [Theory]
    [InlineData("回旋镖飞出。去再飞回", "回旋镖飞", "出。去再", "飞回")]
    [InlineData("回旋镖飞出去再飞。\n回", "回旋镖飞出", "去再飞。", "回")]
    [InlineData("次のステージをクリア", "次の", "ステージを", "クリア")]
    [InlineData("このキャンペーンボックス", "この", "キャンペー", "ンボックス")]
    public void No_letter_is_left_alone_and_a_word_in_katakana_breaks_only_where_it_is_longer_than_a_line(string words, params string[] lines)
    {
        // With five to a line, the first case could run 4, 5 and 1; it must give one character up
        // to make 4, 4 and 2. A single letter after a written line break stays alone, as the
        // second case shows. The katakana word of ten letters is cut 5 and 5.
        text.Node.Area!.Size = new(200, 900);
        (text.text, text.align) = (words, Align.Left);
        Assert.Equal(lines, Lines());
    }

    [Theory]
    [InlineData("Nightwatch_of_the_North7", "Nightwatch_o", "f_the_North7")]
    [InlineData("Dear Nightwatch_of_the_North7", "Dear", "Nightwatch_o", "f_the_North7")]
    public void A_name_that_is_longer_than_a_line_breaks_in_its_middle(string words, params string[] lines)
    {
        (text.text, text.align) = (words, Align.Center);
        // The long name has 24 letters and is cut into 12 and 12, not filled up to the edge. A
        // word before it keeps a line of its own.
        Assert.Equal(lines, Lines());
    }

    [Fact]
    public void Colour_tags_nest_and_leave_other_brackets_alone()
    {
        text.text = "a<color=red>b<color=#00FF0080>c</color>d</color> 1<2 <color=nothing>";
        Assert.Equal("abcd1<2<color=nothing>", string.Concat(Lines()));
        // Null means that no tag colours the letter. Closing the inner tag returns to the outer
        // colour, so d is red like b; the theme's red is 255, 92, 92, and the hex digits 80 give
        // an alpha of 128.
        Assert.Equal(
            [null, new Color(1, 92 / 255f, 92 / 255f), new Color(0, 1, 0, 128 / 255f), new Color(1, 92 / 255f, 92 / 255f), null],
            text.Glyphs[..5].ToArray().Select(g => g.Color));

        text.tags = false;
        Assert.Equal('<', text.Glyphs[1].Code);
    }

    [Fact]
    public void Long_words_shrink_until_they_fit_and_no_further_than_allowed()
    {
        text.wrap = false;
        text.smallest = 20;
        text.text = "Settings";
        Assert.Equal(40, text.FontSize);
        text.text = "Paramètres généraux du jeu";
        // The size must fall below 40 but stay close to the largest that fits, which the measured
        // width of at least 390 out of 400 confirms.
        Assert.InRange(text.FontSize, 30, 39);
        Assert.InRange(text.Measured.X, 390, 400);
        text.text = new string('m', 60);
        Assert.Equal(20, text.FontSize);
    }

    [Fact]
    public void A_new_language_reaches_every_text_inactive_ones_too()
    {
        var language = "Play";
        // The lambda reads the captured variable each time it is called, so a changed language is
        // seen only once the text asks again.
        world.World.Wording.Find = id => $"{language} {id}";
        text.Show(1020108);
        // Switched off before the language changes, to show that the refresh does not depend on
        // the node being active.
        text.Node.On = false;
        Assert.Equal("Play 1020108", text.ToString());

        language = "Jouer";
        world.World.Wording.Use("French");
        Assert.Equal("Jouer 1020108", text.ToString());
        text.Show(() => $"{language}!");
        language = "Spielen";
        world.World.Wording.Use("German");
        Assert.Equal("Spielen!", text.ToString());
        // Plain text replaces the function given to Show. Even digits that look like an id are not
        // looked up again.
        text.text = "1020108";
        world.World.Wording.Use("French");
        Assert.Equal("1020108", text.ToString());
    }

    [Fact]
    public void A_number_that_changes_every_frame_costs_no_memory()
    {
        // Walking the canvases and reading the glyphs is part of what is measured, so laying out
        // each new number may not allocate either. The check below proves that the last one, 99000
        // + 999, arrived.
        Assert.Equal(0, Garbage.Of(() => Draw(100, 1000)));
        Assert.Equal("99999", text.ToString());

        void Draw(int from, int to)
        {
            for (var i = from; i < to; i++)
            {
                text.Write(99000 + i);
                foreach (ref readonly var seen in world.World.Canvases.Walk())
                    if (seen.Widget is Text { Glyphs.Length: 0 })
                        Assert.Fail("nothing to draw");
            }
        }
    }

    [Fact]
    public void The_player_writes_up_to_the_limit_in_any_script()
    {
        var field = world.Put<Image>("field", 0, -300, 400, 80).Node.Add<InputField>();
        (field.label, field.limit) = (text, 6);
        var changes = new List<string>();
        field.Changed += changes.Add;
        // Nothing has the focus yet, so this letter must not turn up in the values below.
        Type("x");
        world.Tap(0, -300);
        Type("忍者");
        Type("ab\b");
        Type("한국어!");
        // Each letter raises its own change and \b takes the last one away. The seventh character,
        // the exclamation mark, exceeds the limit of 6 and raises none.
        Assert.Equal(["忍者", "忍者a", "忍者ab", "忍者a", "忍者a한", "忍者a한국", "忍者a한국어"], changes[^7..]);
        Assert.Equal("忍者a한국어", text.ToString());

        // This point lies outside both the field and its label; tapping it ends the typing.
        world.Tap(0, 300);
        Type("z");
        Assert.Equal("忍者a한국어", field.Value);

        void Type(string letters)
        {
            world.World.Input.Typed = letters;
            world.Tick();
        }
    }

    /// <summary>
    /// Groups come in the order in which their heights first appear, so lines keep reading order.
    /// Spaces have no glyph and are missing from the strings. Code is a whole code point, hence the
    /// conversion.
    /// </summary>
    private List<string> Lines() =>
        [.. text.Glyphs.ToArray().GroupBy(g => g.Place.Y).Select(line => string.Concat(line.Select(g => char.ConvertFromUtf32(g.Code))))];
}
