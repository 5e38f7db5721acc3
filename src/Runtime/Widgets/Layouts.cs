namespace Tovik.Runtime.Widgets;

/// <summary>The layouts whose children changed; they are put in order when the frame ends.</summary>
internal static class Layouts
{
    [ThreadStatic] private static List<Layout>? changed;

    public static void Mark(Layout layout)
    {
        changed ??= [];
        if (!changed.Contains(layout))
            changed.Add(layout);
    }

    public static void Settle()
    {
        if (changed == null)
            return;
        for (var i = 0; i < changed.Count; i++)
            if (changed[i].Running)
                changed[i].Arrange();
        changed.Clear();
    }
}
