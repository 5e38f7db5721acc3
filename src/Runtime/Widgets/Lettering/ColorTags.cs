using System.Runtime.CompilerServices;
using Tovik.Runtime.Drawing;

namespace Tovik.Runtime.Widgets.Lettering;

/// <summary>The colour tags that are open at a place of a text: the innermost one counts.</summary>
internal struct ColorTags
{
    private const string Opening = "<color=";
    private const string Closing = "</color>";

    private Stack open;
    private int depth;

    public readonly Color? Current => depth == 0 ? null : open[Math.Min(depth, Stack.Size) - 1];

    /// <summary>Reads a tag at the beginning of the text. What is no tag stays as it is written.</summary>
    public bool TryRead(ReadOnlySpan<char> text, out int length)
    {
        length = 0;
        if (text.StartsWith(Closing) && depth > 0)
        {
            depth--;
            length = Closing.Length;
            return true;
        }
        if (!text.StartsWith(Opening))
            return false;
        var end = text.IndexOf('>');
        if (end < 0 || !Color.TryParse(text[Opening.Length..end].Trim("\" "), out var color))
            return false;
        if (depth < Stack.Size)
            open[depth] = color;
        depth++;
        length = end + 1;
        return true;
    }

    [InlineArray(Size)]
    private struct Stack
    {
        public const int Size = 8;
        private Color first;
    }
}
