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
        (area.Offset, area.Size) = (Vector2.Lerp(area.Offset, target.Middle, near), Vector2.Lerp(area.Size, target.High - target.Low, near));
        frame.On = true;
    }
}
