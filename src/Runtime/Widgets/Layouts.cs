namespace Tovik.Runtime.Widgets;

/// <summary>The layouts whose children changed and the texts that give their rectangle its size; both settle when the frame ends.</summary>
internal sealed class Layouts
{
    // Layouts inside each other settle in a few rounds; two that contradict each other must not hold up the game.
    private const int Rounds = 8;

    private readonly List<Text> texts = [];
    private List<Layout> changed = [];
    private List<Layout> settling = [];

    public void Mark(Layout layout)
    {
        if (layout.Marked)
            return;
        layout.Marked = true;
        changed.Add(layout);
    }

    public void Add(Text text)
    {
        text.Seat = texts.Count;
        texts.Add(text);
    }

    public void Remove(Text text)
    {
        var last = texts[^1];
        texts[last.Seat = text.Seat] = last;
        texts.RemoveAt(texts.Count - 1);
    }

    public void Settle()
    {
        foreach (var text in texts)
            if (text.fit)
                text.Fit();
        for (var round = 0; round < Rounds && changed.Count > 0; round++)
        {
            (changed, settling) = (settling, changed);
            foreach (var layout in settling)
                layout.Marked = false;
            // Inner layouts were marked after outer ones when a screen opened.
            for (var i = settling.Count - 1; i >= 0; i--)
                if (settling[i].Running)
                    settling[i].Arrange();
            settling.Clear();
        }
    }
}
