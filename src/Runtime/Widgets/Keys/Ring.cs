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
        var low = target.Low with { Y = Foot(target) };
        (area.Offset, area.Size) = (Vector2.Lerp(area.Offset, (low + target.High) / 2, near), Vector2.Lerp(area.Size, target.High - low, near));
        frame.On = true;
    }

    /// <summary>A name that hangs out of its button at the bottom is framed too, not crossed out.</summary>
    private static float Foot(Target target)
    {
        var foot = Targets.Corners(target.Node).Low.Y;
        // A list shows only a part of it.
        if (foot < target.Low.Y)
            return target.Low.Y;
        var children = target.Node.Children;
        for (var i = 0; i < children.Count; i++)
            if (children[i] is { Active: true, Area: { } area } child && child.Get<Text>() is { } name)
                foot = MathF.Min(foot, area.Middle.Y - name.Measured.Y / 2);
        return foot;
    }
}
