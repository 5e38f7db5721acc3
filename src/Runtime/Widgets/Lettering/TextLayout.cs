using System.Numerics;
using Tovik.Runtime.Drawing;

namespace Tovik.Runtime.Widgets.Lettering;

/// <summary>
/// Puts letters into lines and lines into a rectangle. Widths are kept in shares of the letters' size, so that trying
/// another size costs little; its arrays are kept, so that a changing number costs nothing.
/// </summary>
internal sealed class TextLayout
{
    /// <summary>From the base line up to the middle of a capital letter, which is where a line seems to have its middle.</summary>
    private const float Middle = 0.33f;

    private Letter[] letters = new Letter[8];
    private Line[] lines = new Line[1];
    private Glyph[] glyphs = new Glyph[8];
    private int count;
    private int lineCount;
    private int glyphCount;

    /// <summary>Words that were longer than a line.</summary>
    private int broken;

    private bool hasPauses;

    public ReadOnlySpan<Glyph> Glyphs => glyphs.AsSpan(0, glyphCount);

    public float Size { get; private set; }

    /// <summary>Width and height of all lines.</summary>
    public Vector2 Measured { get; private set; }

    /// <summary>Width of the longest line as it is written, as a share of the letters' size, and the number of lines.</summary>
    public Vector2 Natural { get; private set; }

    /// <summary>The end of the last line, where the next letter would go.</summary>
    public Vector2 End { get; private set; }

    public void Read(ReadOnlySpan<char> text, bool tags, float spacing, string language)
    {
        count = 0;
        hasPauses = false;
        var colors = default(ColorTags);
        var at = 0f;
        for (var i = 0; i < text.Length; i++)
        {
            if (tags && text[i] == '<' && colors.TryRead(text[i..], out var length))
            {
                i += length - 1;
                continue;
            }
            if (count == letters.Length)
                Array.Resize(ref letters, count * 2);
            ref var letter = ref letters[count++];
            letter.Index = i;
            letter.Code = text[i];
            if (char.IsHighSurrogate(text[i]) && i + 1 < text.Length && char.IsLowSurrogate(text[i + 1]))
                letter.Code = char.ConvertToUtf32(text[i], text[++i]);
            letter.Color = colors.Current;
            hasPauses |= LineBreaks.IsPause(letter.Code);
            if (count > 1)
                at += Letters.Kerning(letters[count - 2].Code, letter.Code, language);
            letter.Width = letter.Code == '\n' ? 0 : Letters.Advance(letter.Code, language) + spacing;
            letter.At = at;
            at += letter.Width;
        }
        Break(float.MaxValue);
        Natural = new(Widest(), lineCount);
    }

    /// <summary>Lays the text out, in smaller letters if it must; a width or height of 0 is no limit.</summary>
    public void Arrange(Vector2 room, float size, float smallest, float line, bool wrap)
    {
        Size = size;
        if (Fits(room, size, line, wrap) || smallest <= 0 || smallest >= size)
            return;
        // Between a size that fits and one that doesn't, to half a unit.
        var (low, high) = (smallest, size);
        while (high - low > 0.5f)
        {
            var middle = (low + high) / 2;
            if (Fits(room, middle, line, wrap))
                low = middle;
            else
                high = middle;
        }
        Size = low;
        Fits(room, low, line, wrap);
    }

    /// <summary>
    /// Chooses better ends for the lines without adding one. Where no spaces are written they end where a sentence pauses.
    /// </summary>
    /// <param name="even">Makes them about equally long, so that none holds a single word under a full one.</param>
    public void Tidy(float width, bool even)
    {
        var (wanted, most) = (lineCount, broken);
        if (wanted < 2)
            return;
        var (limit, widest) = (width / Size, width / Size);
        if (even || EndsInScrap)
            Break(limit = Narrowest());
        if (!hasPauses)
            return;
        // A character of such a script is as wide as it is high.
        var (best, paused) = (limit, Paused());
        var before = paused;
        for (var wider = limit; wider < widest + 1; wider++)
            if (Keeps(Math.Min(wider, widest), true) && Paused() > paused)
                (best, paused) = (Math.Min(wider, widest), Paused());
        Break(best, paused > before);

        float Narrowest()
        {
            var (low, high) = (widest / wanted, widest);
            while (high - low > 0.25f)
            {
                var middle = (low + high) / 2;
                if (Keeps(middle, false))
                    high = middle;
                else
                    low = middle;
            }
            return high;
        }

        bool Keeps(float limit, bool atPauses)
        {
            Break(limit, atPauses);
            return lineCount == wanted && broken <= most;
        }
    }

    /// <summary>Gives every letter its place in a rectangle.</summary>
    public void Place(Vector2 low, Vector2 room, Align align, float line, bool cut)
    {
        glyphCount = 0;
        var step = line * Size;
        var shown = lineCount;
        if (cut && room.Y > 0)
            shown = Math.Clamp((int)((room.Y + step * 0.2f) / step), 1, lineCount);
        var height = shown * step;
        var widest = 0f;
        var share = align.Share();
        var top = low.Y + (room.Y - height) * share.Y + height;
        for (var i = 0; i < shown; i++)
        {
            var (first, end) = (lines[i].First, lines[i].End);
            var width = Span(first, end) * Size;
            widest = Math.Max(widest, width);
            var place = new Vector2(low.X + (room.X - width) * share.X, top - (i + 0.5f) * step - Middle * Size);
            for (var j = first; j < end; j++)
                if (!IsSpace(letters[j].Code))
                    Add(letters[j], place with { X = place.X + (letters[j].At - letters[first].At) * Size });
            End = place with { X = place.X + width };
        }
        Measured = new(widest, height);
    }

    private void Add(in Letter letter, Vector2 place)
    {
        if (glyphCount == glyphs.Length)
            Array.Resize(ref glyphs, glyphCount * 2);
        glyphs[glyphCount++] = new() { Code = letter.Code, Place = place, Width = letter.Width * Size, Color = letter.Color, Index = letter.Index };
    }

    private bool Fits(Vector2 room, float size, float line, bool wrap)
    {
        var whole = Break(wrap && room.X > 0 ? room.X / size : float.MaxValue);
        // The room above the first line and below the last one may stick out.
        var height = (1 + (lineCount - 1) * line) * size;
        return whole && (room.X <= 0 || Widest() * size <= room.X + 0.01f) && (room.Y <= 0 || height <= room.Y + 0.01f);
    }

    /// <summary>The last line has only a letter or two, left over from the one above.</summary>
    private bool EndsInScrap
    {
        get
        {
            var (first, end) = lines[lineCount - 1];
            if (lineCount < 2 || letters[first - 1].Code == '\n')
                return false;
            var left = 0;
            for (var i = first; i < end; i++)
                left += LineBreaks.IsMark(letters[i].Code) ? 0 : 1;
            return left <= 2;
        }
    }

    /// <summary>How many lines end where a sentence pauses, less those that begin with the last letter before such a place.</summary>
    private int Paused()
    {
        var paused = 0;
        for (var i = 0; i < lineCount; i++)
        {
            var (first, end) = lines[i];
            paused += end > first && LineBreaks.IsPause(letters[end - 1].Code) ? 1 : 0;
            paused -= end > first + 1 && LineBreaks.IsPause(letters[first + 1].Code) ? 1 : 0;
        }
        return paused;
    }

    private float Widest()
    {
        var widest = 0f;
        for (var i = 0; i < lineCount; i++)
            widest = Math.Max(widest, Span(lines[i].First, lines[i].End));
        return widest;
    }

    /// <summary>Fills the lines up to a width; false when a word had to be broken where none may be.</summary>
    /// <param name="atPauses">Ends a line at its last pause if that leaves it at least half full.</param>
    private bool Break(float limit, bool atPauses = false)
    {
        lineCount = broken = 0;
        var whole = true;
        var first = 0;
        var (chance, inWord, pause) = (-1, -1, -1);
        for (var i = 0; i < count; i++)
        {
            var code = letters[i].Code;
            if (code == '\n')
            {
                Add(first, i);
                (first, chance, inWord, pause) = (i + 1, -1, -1, -1);
                continue;
            }
            if (i > first && !IsSpace(code) && letters[i].At + letters[i].Width - letters[first].At > limit + 0.001f)
            {
                if (atPauses && pause > first && Span(first, pause) >= limit / 2)
                    chance = pause;
                var end = chance;
                if (chance <= first)
                {
                    // Katakana has places for it.
                    (end, broken) = (inWord > first ? inWord : i, broken + 1);
                    whole &= inWord > first;
                }
                Add(first, end);
                (first, chance, inWord, pause) = (end, -1, -1, -1);
                i = end - 1;
                continue;
            }
            if (i + 1 == count || !LineBreaks.Allowed(code, letters[i + 1].Code))
                continue;
            if (LineBreaks.AreWord(code, letters[i + 1].Code))
                inWord = i + 1;
            else
                chance = i + 1;
            if (LineBreaks.IsPause(code))
                pause = i + 1;
        }
        Add(first, count);
        return whole;
    }

    private void Add(int first, int end)
    {
        while (end > first && IsSpace(letters[end - 1].Code))
            end--;
        if (lineCount == lines.Length)
            Array.Resize(ref lines, lineCount * 2);
        lines[lineCount++] = new(first, end);
    }

    private float Span(int first, int end) => end > first ? letters[end - 1].At + letters[end - 1].Width - letters[first].At : 0;

    private static bool IsSpace(int code) => code is ' ' or '\t' or '\r' or 0x3000 or 0xA0;

    private struct Letter
    {
        public int Code;
        public int Index;
        public float At;
        public float Width;
        public Color? Color;
    }

    private readonly record struct Line(int First, int End);
}
