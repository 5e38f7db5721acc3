/*
 * Goes through the text files of the content and throws a ContentError at the first letter that no
 * baked font has. It reads the fonts from the output folder, so FontBaker must have run before.
 */
using System.Text;
using System.Text.RegularExpressions;
using Tovik.Runtime.Content;

namespace Tovik.Bake.Fonts;

/// <summary>Looks for letters in the texts that no font could draw.</summary>
public static partial class LetterCheck
{
    public static void Run(Workshop workshop)
    {
        var fonts = Runtime.Drawing.Fonts.Read(Path.Combine(workshop.Output, FontBaker.Folder));
        // Shared by all files, so each letter is looked up once, where it first occurs.
        var known = new HashSet<Rune>();
        foreach (var file in (string[])["texts.csv", "server/Bulletin.json", "server/Champions.json", "server/Mails.json"])
        {
            var path = Path.Combine(workshop.Content, file);
            foreach (var (at, text) in (File.Exists(path) ? File.ReadLines(path) : []).Index())
                foreach (var letter in Escape().Replace(text, code => $"{(char)Convert.ToInt32(code.Groups[1].Value, 16)}").EnumerateRunes())
                    if (known.Add(letter) && !Rune.IsControl(letter) && !fonts.Any(font => font.Has(letter.Value)))
                        throw new ContentError($"content/{file}", at + 1, $"No font has the letter \"{letter}\" (U+{letter.Value:X4})");
        }
    }

    /// <summary>A letter as JSON may write it.</summary>
    [GeneratedRegex(@"\\u([0-9a-fA-F]{4})")]
    private static partial Regex Escape();
}
