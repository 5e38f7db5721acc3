using System.Numerics;
using Tovik.Runtime.Widgets.Lettering;

namespace Tovik.Runtime.Widgets;

// Keeps the layout and notices when it is out of date.
public partial class Text
{
    private TextLayout? layout;
    private char[] kept = [];
    private int length;
    private string? source;
    private Func<string>? words;
    private string? answer;
    private int sourceId;
    private int version;
    private bool written;
    private bool stale = true;
    private State state;
    private Vector2 fitted;

    /// <summary>Its place in the list of those that are seen.</summary>
    internal int Seat { get; set; }

    protected internal override void OnBuilt()
    {
        if (text is { Length: 7 } id && int.TryParse(id, out var number))
            Show(number);
        Colour();
    }

    protected internal override void OnWake() => Colour();

    protected internal override void OnEnable()
    {
        base.OnEnable();
        World.Current.Layouts.Add(this);
    }

    protected internal override void OnDisable()
    {
        base.OnDisable();
        World.Current.Layouts.Remove(this);
    }

    /// <summary>The width that it would like to have, before anything makes it smaller.</summary>
    internal float Wanted => wrap ? Area.Of(Node).Extent.X : Laid().Natural.X * state.Size;

    /// <summary>Gives the rectangle the size of the text when that has changed; a row around it may have less room.</summary>
    internal void Fit()
    {
        var wanted = new Vector2(Wanted, wrap ? Measured.Y : layout!.Natural.Y * state.Size * style.line);
        if (wanted == fitted)
            return;
        fitted = wanted;
        Area.Of(Node).Size += wanted - Area.Of(Node).Extent;
    }

    private void Colour()
    {
        if (color == default)
            color = style.color;
    }

    private TextLayout Laid()
    {
        layout ??= new();
        Said();
        var area = Area.Of(Node);
        var now = new State(style, size > 0 ? size : style.size, smallest, align, wrap, tags, cut, area.Low, area.Extent);
        if (!stale && now == state)
            return layout;
        if (stale || now.Tags != state.Tags || now.Style != state.Style)
            layout.Read(kept.AsSpan(0, length), tags, style.spacing / style.size, World.Current.Wording.Language);
        (state, stale) = (now, false);
        // A rectangle that follows the text has room for it, unless a row made it narrower.
        var room = !fit ? area.Extent : wrap || area.Extent.X < layout.Natural.X * now.Size - 0.01f ? area.Extent with { Y = 0 } : default;
        layout.Arrange(room, now.Size, smallest, style.line, wrap);
        if (wrap && room.X > 0)
            layout.Tidy(room.X, align.Share().X == 0.5f);
        layout.Place(area.Low, area.Extent, align, style.line, cut);
        return layout;
    }

    /// <summary>The letters of the moment, taken anew when their source changed.</summary>
    private ReadOnlySpan<char> Said()
    {
        var wording = World.Current.Wording;
        if (version != wording.Version)
        {
            (version, stale) = (wording.Version, true);
            sourceId = 0;
            // It may say something else by now.
            if (words != null && ReferenceEquals(text, answer))
                text = answer = words();
        }
        if (text != null)
        {
            if (!ReferenceEquals(text, source))
                Keep(text);
            (source, sourceId, written) = (text, 0, false);
        }
        else if (!written && textId != sourceId)
        {
            Keep(wording.Find(textId));
            (source, sourceId) = (null, textId);
        }
        else if (written)
            (source, sourceId) = (null, 0);
        return kept.AsSpan(0, length);
    }

    private void Keep(ReadOnlySpan<char> letters)
    {
        if (letters.SequenceEqual(kept.AsSpan(0, length)))
            return;
        if (letters.Length > kept.Length)
            kept = new char[Math.Max(letters.Length, 8)];
        letters.CopyTo(kept);
        length = letters.Length;
        stale = true;
    }

    private readonly record struct State(
        TextStyle Style, float Size, float Smallest, Align Align, bool Wrap, bool Tags, bool Cut, Vector2 Low, Vector2 Extent);
}
