using System.Numerics;
using Tovik.Runtime.Drawing;
using Tovik.Runtime.Objects;

namespace Tovik.Runtime.Motion;

// What can move. Each step says where it leads and how many seconds it takes.
public readonly partial struct Tween
{
    private const float Same = float.NaN;

    /// <summary>To a place in the world.</summary>
    public Tween MoveTo(Vector3 place, float seconds) => Step(Aspect.Position, new(place, 0), seconds);

    public Tween MoveXTo(float x, float seconds) => Step(Aspect.Position, new(x, Same, Same, 0), seconds);

    public Tween MoveYTo(float y, float seconds) => Step(Aspect.Position, new(Same, y, Same, 0), seconds);

    public Tween MoveZTo(float z, float seconds) => Step(Aspect.Position, new(Same, Same, z, 0), seconds);

    /// <summary>To a height relative to the parent.</summary>
    public Tween LocalYTo(float y, float seconds) => Step(Aspect.Local, new(Same, y, Same, 0), seconds);

    /// <summary>Moves a widget to a distance from its anchor.</summary>
    public Tween OffsetTo(Vector2 offset, float seconds) => Step(Aspect.Offset, new(offset, 0, 0), seconds);

    public Tween OffsetXTo(float x, float seconds) => Step(Aspect.Offset, new(x, Same, 0, 0), seconds);

    public Tween OffsetYTo(float y, float seconds) => Step(Aspect.Offset, new(Same, y, 0, 0), seconds);

    /// <summary>Changes the size of a widget's rectangle.</summary>
    public Tween SizeTo(Vector2 size, float seconds) => Step(Aspect.Size, new(size, 0, 0), seconds);

    public Tween ScaleTo(float scale, float seconds) => Step(Aspect.Scale, new(scale), seconds);

    public Tween ScaleTo(Vector3 scale, float seconds) => Step(Aspect.Scale, new(scale, 0), seconds);

    /// <summary>To a rotation relative to the parent, the shortest way.</summary>
    public Tween TurnTo(Quaternion rotation, float seconds) => Step(Aspect.Rotation, Aspect.Numbers(rotation), seconds);

    /// <summary>To so many degrees, the shortest way: on the canvas for a widget, else about the upright axis.</summary>
    public Tween TurnTo(float degrees, float seconds) =>
        TurnTo(Running?.Target.Area != null ? Turn.Roll(degrees) : Turn.About(degrees), seconds);

    /// <summary>By so many degrees about each axis, full turns included.</summary>
    public Tween TurnBy(Vector3 degrees, float seconds) => Step(Aspect.Turns, new(degrees, 0), seconds);

    public Tween TurnBy(float degrees, float seconds) =>
        TurnBy(Running?.Target.Area != null ? new Vector3(0, 0, degrees) : new(0, degrees, 0), seconds);

    public Tween ColorTo(Color color, float seconds) => Step(Aspect.Tint, color.Vector, seconds);

    /// <summary>How much can be seen: of the whole group where there is one, else of the picture or text.</summary>
    public Tween FadeTo(float alpha, float seconds) =>
        Step(Running?.Target.Get<IFaded>() != null ? Aspect.GroupAlpha : Aspect.Alpha, new(alpha), seconds);

    /// <summary>How much of a bar or ring is shown.</summary>
    public Tween FillTo(float fill, float seconds) => Step(Aspect.Fill, new(fill), seconds);

    /// <summary>Through points of the world at an even speed, in one smooth bend or straight from each to the next.</summary>
    public Tween MoveAlong(ReadOnlySpan<Vector3> points, float seconds, bool smooth = true) => Along(Aspect.Position, points, seconds, smooth);

    /// <summary>Through points relative to the parent.</summary>
    public Tween LocalAlong(ReadOnlySpan<Vector3> points, float seconds, bool smooth = true) => Along(Aspect.Local, points, seconds, smooth);

    /// <summary>Any number, read when the step begins and then set in each frame.</summary>
    public Tween To(Func<float> get, Action<float> set, float to, float seconds) =>
        Step(new Aspect<Node>(n => n, _ => new(get()), (_, v) => set(v.X)), new(to), seconds);

    public Tween To(Func<Vector2> get, Action<Vector2> set, Vector2 to, float seconds) =>
        Step(new Aspect<Node>(n => n, _ => new(get(), 0, 0), (_, v) => set(v.AsVector2())), new(to, 0, 0), seconds);

    public Tween To(Func<Color> get, Action<Color> set, Color to, float seconds) =>
        Step(new Aspect<Node>(n => n, _ => get().Vector, (_, v) => set(Color.From(v))), to.Vector, seconds);

    private Tween Step(Aspect aspect, Vector4 to, float seconds)
    {
        if (Running is { } t)
        {
            ref var step = ref t.Add(seconds);
            (step.Aspect, step.To) = (aspect, to);
        }
        return this;
    }

    private Tween Along(Aspect aspect, ReadOnlySpan<Vector3> points, float seconds, bool smooth)
    {
        if (Running is not { } t)
            return this;
        ref var step = ref t.Add(seconds);
        step.Aspect = aspect;
        step.Route = World.Current.Motions.Route();
        step.Route.Set(points, smooth);
        return this;
    }
}
