/*
 * Checks the fonts that the bake has made and the letters that the texts need. One test gives
 * LetterCheck a small project of its own with a letter that no font has, and the others ask Fonts
 * for letters or read the baked files byte by byte. The constructor opens the library for each
 * test, since Library.Baked and the lookups in Fonts are used without any further setup.
 */
using System.Buffers.Binary;
using Tovik.Bake;
using Tovik.Bake.Fonts;

namespace Tovik.Tests.Bake;

public sealed class FontTests
{
    public FontTests() => Library.Open();

    /// <summary>
    /// In both rows the missing letter is on the third line. The JSON holds it as an escape of six
    /// characters, so the check has to decode the text and still name the right line.
    /// </summary>
    [Theory]
    [InlineData("texts.csv", "1,Start\n2,Ａ 龍 ệ 가 を\n3,Start \u16A0\n")]
    [InlineData("server/Champions.json", "{\n\"name\":\n\"\\u16A0\"}")]
    public void A_text_with_a_letter_that_no_font_has_is_named(string file, string text)
    {
        var root = Directory.CreateTempSubdirectory("tovik-letters-").FullName;
        Directory.CreateDirectory(Path.Combine(root, "content", "server"));
        Directory.CreateDirectory(Path.Combine(root, "artifacts/content/fonts"));
        File.Copy(Path.Combine(Library.Baked, "fonts", Fonts.MetricsFile), Path.Combine(root, "artifacts/content/fonts", Fonts.MetricsFile));
        File.WriteAllText(Path.Combine(root, "content", file), text);
        using (var workshop = new Workshop(root))
        {
            var error = Assert.Throws<ContentError>(() => LetterCheck.Run(workshop));
            Assert.Equal($"content/{file}(3): No font has the letter \"\u16A0\" (U+16A0)", error.Message);
        }
        Directory.Delete(root, recursive: true);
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
        // A font with an empty Language may serve any language; one that names a language must
        // name the one that was asked for.
        Assert.True(font.Language == "" || font.Language == language);
        Assert.True(File.Exists(font.File));
    }

    [Fact]
    public void Every_baked_font_is_a_plain_one_that_all_systems_read()
    {
        var files = Directory.GetFiles(Path.Combine(Library.Baked, "fonts"), "*-*");
        // Without this the loop would pass on an empty folder.
        Assert.NotEmpty(files);
        foreach (var file in files)
        {
            var font = File.ReadAllBytes(file);
            // These four bytes open a font with TrueType outlines; one with PostScript outlines
            // begins with "OTTO".
            Assert.Equal([0, 1, 0, 0], font[..4]);
            // The table directory starts at byte 12 with 16 bytes for each table: tag, checksum,
            // offset, length. Only the low byte of the table count is read, which is enough up to
            // 255 tables.
            for (var entry = font.AsSpan(12, font[5] * 16); entry.Length > 0; entry = entry[16..])
            {
                // Tables are summed in words of four bytes, so the length is rounded up below: 10
                // becomes 13 and then 12.
                var (sum, at, length) = (Number(entry[4..]), (int)Number(entry[8..]), (int)Number(entry[12..]));
                // The checksum of the head leaves out a field of its own.
                if (!entry.StartsWith("head"u8))
                    Assert.Equal(sum, Sum(font.AsSpan(at, length + 3 & ~3)));
            }
        }

        static uint Number(ReadOnlySpan<byte> bytes) => BinaryPrimitives.ReadUInt32BigEndian(bytes);

        static uint Sum(ReadOnlySpan<byte> table)
        {
            var sum = 0u;
            for (; table.Length > 0; table = table[4..])
                sum += Number(table);
            return sum;
        }
    }

    [Fact]
    public void Letters_have_the_widths_and_the_spacing_of_their_font()
    {
        var font = Fonts.Find('A', "English")!;
        // In a font of fixed width this would be 1.
        Assert.InRange(font.Advance('W') / font.Advance('i'), 2, 5);
        Assert.InRange(font.Kerning('A', 'V'), -0.2f, -0.01f);
        Assert.Equal(0, font.Kerning('H', 'H'));
    }
}
