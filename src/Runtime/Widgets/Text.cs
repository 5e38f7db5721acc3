using System.Globalization;
using System.Numerics;

namespace Tovik.Runtime.Widgets;

/// <summary>Letters in a rectangle. Its fields can change at any time; it is laid out anew only when they did.</summary>
public partial class Text : Widget
{
    /// <summary>
    /// What it says. In content a number of seven digits is the id of a text in the player's language. It is null while the
    /// words come from <see cref="textId"/> or from a number.
    /// </summary>
    public string? text = "";

    public int textId;

    public TextStyle style = TextStyle.Plain;

    /// <summary>Height of the letters; 0 takes the style's.</summary>
    public float size;

    /// <summary>Letters shrink down to this size when the text is too long for its rectangle; 0 keeps them as they are.</summary>
    public float smallest;

    public Align align;

    /// <summary>Breaks lines that are too long.</summary>
    public bool wrap = true;

    /// <summary>Reads colour tags; else they are letters like others.</summary>
    public bool tags = true;

    /// <summary>Leaves out lines for which the rectangle has no room.</summary>
    public bool cut;

    /// <summary>The rectangle follows the text: its height, and its width too when lines aren't broken.</summary>
    public bool fit;

    /// <summary>So many of its letters are drawn. All are laid out, so that it can be written bit by bit without moving.</summary>
    public int shown = int.MaxValue;

    public Text() => color = default;

    /// <summary>Height of the letters as they are drawn.</summary>
    public float FontSize => Laid().Size;

    /// <summary>Width of the pen of the outline at that height.</summary>
    public float OutlineWidth => style.outlineWidth * FontSize / style.size;

    /// <summary>Every letter to draw; spaces are left out.</summary>
    public ReadOnlySpan<Glyph> Glyphs
    {
        get
        {
            var glyphs = Laid().Glyphs;
            while (glyphs.Length > 0 && glyphs[^1].Index >= shown)
                glyphs = glyphs[..^1];
            return glyphs;
        }
    }

    /// <summary>Width and height of the text as it stands.</summary>
    public Vector2 Measured => Laid().Measured;

    /// <summary>Where the next letter would go, on the last base line.</summary>
    public Vector2 End => Laid().End;

    /// <summary>Shows the text of an id, in the player's language from then on.</summary>
    public void Show(int id)
    {
        text = null;
        textId = id;
        written = false;
    }

    /// <summary>The same for words and numbers that are put together: they are asked for anew when the language changes.</summary>
    public void Show(Func<string> words)
    {
        this.words = words;
        text = answer = words();
    }

    /// <summary>Shows letters that are not kept as a text; a changing number costs no memory this way.</summary>
    public void Write(ReadOnlySpan<char> letters)
    {
        text = null;
        written = true;
        Keep(letters);
    }

    public void Write(int number)
    {
        Span<char> digits = stackalloc char[11];
        number.TryFormat(digits, out var length, default, CultureInfo.InvariantCulture);
        Write(digits[..length]);
    }

    /// <summary>The rectangle of a drawn letter, from its line's lower edge to its upper one.</summary>
    public (Vector2 Low, Vector2 High) AreaOf(in Glyph glyph)
    {
        var low = glyph.Place - new Vector2(0, FontSize * 0.25f);
        return (low, low + new Vector2(glyph.Width, FontSize));
    }

    /// <summary>What it says at this moment, whatever it comes from.</summary>
    public override string ToString() => new(Said());
}
