using System.Text;
using System.Text.RegularExpressions;

namespace Tovik.Core;

/// <summary>A text in which words written as &lt;a href=address&gt;words&lt;/a&gt; can be tapped.</summary>
public sealed partial class HyperlinkText : Text, IClick
{
    private const string colorStartStr = "<color=#A8FF6E>";
    private const string colorEndStr = "</color>";

    /// <summary>The links of the text that is shown.</summary>
    private readonly List<HyperlinkInfo> hrefInfos = [];

    /// <summary>The text as it is drawn.</summary>
    private string? colorAddedStr;

    private int shownId;

    public HyperlinkText() => touch = true;

    /// <summary>A link was tapped.</summary>
    public event Action<string>? onHrefClick;

    public void OnPointerClick(Pointer pointer)
    {
        var point = Node.Area!.ToLocal(pointer.Point);
        foreach (var link in hrefInfos)
            if (Covers(link, point))
                onHrefClick.Raise(link.linkUrl);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        onHrefClick += OnHyperlinkTextInfo;
        LanguageMgr.Instance.RefreshTextEvent += Translate;
        Mark();
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        onHrefClick -= OnHyperlinkTextInfo;
        LanguageMgr.Instance.RefreshTextEvent -= Translate;
    }

    protected override void OnFrame() => Mark();

    private static void OnHyperlinkTextInfo(string url) => World.Current.Browser.Open(url);

    private void Translate()
    {
        if (shownId != 0)
            Show(shownId);
        Mark();
    }

    /// <summary>Colours the links of a text that is new.</summary>
    private void Mark()
    {
        if (text != null && ReferenceEquals(text, colorAddedStr))
            return;
        shownId = text == null ? textId : 0;
        var source = ToString();
        var drawn = new StringBuilder();
        var from = 0;
        hrefInfos.Clear();
        foreach (Match link in Links().Matches(source))
        {
            drawn.Append(source, from, link.Index - from).Append(colorStartStr);
            var start = drawn.Length;
            drawn.Append(link.Groups[2].Value);
            hrefInfos.Add(new(start, drawn.Length, link.Groups[1].Value));
            drawn.Append(colorEndStr);
            from = link.Index + link.Length;
        }
        text = colorAddedStr = drawn.Append(source, from, source.Length - from).ToString();
    }

    /// <summary>Whether a point lies on one of a link's letters, on whichever line they came to stand.</summary>
    private bool Covers(HyperlinkInfo link, System.Numerics.Vector2 point)
    {
        foreach (ref readonly var glyph in Glyphs)
        {
            if (glyph.Index < link.startIndex || glyph.Index >= link.endIndex)
                continue;
            var (low, high) = AreaOf(glyph);
            if (point.X > low.X && point.X < high.X && point.Y > low.Y && point.Y < high.Y)
                return true;
        }
        return false;
    }

    [GeneratedRegex(@"<a href=([^>\n\s]+)>(.*?)(</a>)", RegexOptions.Singleline)]
    private static partial Regex Links();

    /// <summary>Where a link's words stand in the text that is drawn.</summary>
    private sealed record HyperlinkInfo(int startIndex, int endIndex, string linkUrl);
}
