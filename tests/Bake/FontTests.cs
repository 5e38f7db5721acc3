using Tovik.Runtime.Content;
using Tovik.Runtime.Drawing;

namespace Tovik.Tests.Bake;

public sealed class FontTests
{
    public FontTests() => Library.Open();

    [Fact]
    public void Every_letter_of_the_texts_can_be_drawn()
    {
        var lines = File.ReadLines(Path.Combine(Library.Folder, "texts.csv")).ToArray();
        var missing = lines.SelectMany(line => line.EnumerateRunes())
            .Where(rune => rune.Value >= ' ' && Fonts.Find(rune.Value, "English") == null);
        Assert.Empty(missing.Distinct());
    }

    [Theory]
    [InlineData("TraditionalChinese", '骨')]
    [InlineData("TraditionalChinese", '，')]
    [InlineData("Japanese", '骨')]
    [InlineData("Korean", '가')]
    [InlineData("English", 'A')]
    [InlineData("Vietnamese", 'ợ')]
    public void A_character_comes_from_the_font_of_its_language(string language, char letter)
    {
        var font = Fonts.Find(letter, language)!;
        Assert.True(font.Language == "" || font.Language == language);
        Assert.True(File.Exists(font.File));
    }

    [Fact]
    public void Letters_have_the_widths_and_the_spacing_of_their_font()
    {
        var font = Fonts.Find('A', "English")!;
        Assert.InRange(font.Advance('W') / font.Advance('i'), 2, 5);
        Assert.InRange(font.Kerning('A', 'V'), -0.2f, -0.01f);
        Assert.Equal(0, font.Kerning('H', 'H'));
    }
}
