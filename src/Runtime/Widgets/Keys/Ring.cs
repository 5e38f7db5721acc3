using System.Numerics;
using Tovik.Runtime.Content;
using Tovik.Runtime.Objects;
using Tovik.Runtime.Time;

namespace Tovik.Runtime.Widgets;

/// <summary>The theme's "Highlight" around what Enter would press. It glides from one to the next.</summary>
internal sealed class Ring
{
    private const float Quick = 26;

    private Node? frame;

    public void Show(Target? around)
    {
        if (around is not { Whole: false } target)
        {
            frame?.On = false;
            return;
        }
        if (frame == null)
        {
            var canvas = World.Current.Lasting.Add(new Node("Highlight"));
            canvas.Add(new Canvas { order = 1000 });
            frame = Library.Template("Highlight").Model.Copy(canvas, false);
        }
        var near = frame.On ? 1 - MathF.Exp(-Quick * RealTime.Delta) : 1;
        var area = frame.Area!;
        var (low, high) = Around(target);
        (area.Offset, area.Size) = (Vector2.Lerp(area.Offset, (low + high) / 2, near), Vector2.Lerp(area.Size, high - low, near));
        frame.On = true;
    }

    /// <summary>A name that hangs out of its button is framed too, not crossed out.</summary>
    private static (Vector2 Low, Vector2 High) Around(Target target)
    {
        var (low, high) = (target.Low, target.High);
        // A list shows only a part of it.
        if (Targets.Corners(target.Node) != (low, high))
            return (low, high);
        var children = target.Node.Children;
        for (var i = 0; i < children.Count; i++)
            if (children[i] is { Active: true, Area: { } area } child && child.Get<Text>() is { } name)
                (low, high) = (Vector2.Min(low, area.Middle - name.Measured / 2), Vector2.Max(high, area.Middle + name.Measured / 2));
        return (low, high);
    }
}
