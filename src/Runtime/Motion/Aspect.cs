/*
 * Lets a motion change a place, a size, a colour or a share through the same few calls. Of finds
 * the object that holds the value, or null; that object then goes to Read and Write of the same
 * aspect, while Mix works out the numbers between. Values shorter than four numbers are padded
 * when read, and the padding is ignored when written.
 */
using System.Numerics;
using System.Runtime.CompilerServices;
using Tovik.Runtime.Drawing;
using Tovik.Runtime.Objects;

namespace Tovik.Runtime.Motion;

/// <summary>What of an object a step changes. Whatever it is, it travels as four numbers.</summary>
internal abstract class Aspect
{
    public static readonly Aspect Position = new Aspect<Node>(n => n, n => new(n.Position, 0), (n, v) => n.Position = v.AsVector3());
    public static readonly Aspect Local = new Aspect<Node>(n => n, n => new(n.LocalPosition, 0), (n, v) => n.LocalPosition = v.AsVector3());
    public static readonly Aspect Scale = new Aspect<Node>(n => n, n => new(n.Scale, 0), (n, v) => n.Scale = v.AsVector3());
    public static readonly Aspect Offset = new Aspect<Widgets.Area>(n => n.Area, a => new(a.Offset, 0, 0), (a, v) => a.Offset = v.AsVector2());
    public static readonly Aspect Size = new Aspect<Widgets.Area>(n => n.Area, a => new(a.Size, 0, 0), (a, v) => a.Size = v.AsVector2());
    public static readonly Aspect Tint = new Aspect<ITinted>(n => n.Get<ITinted>(), t => t.Tint.Vector, (t, v) => t.Tint = Color.From(v));
    /// <summary>
    /// The one number fills all four places and only X is written back. The colour is read afresh
    /// at each write, so other changes to it are kept.
    /// </summary>
    public static readonly Aspect Alpha = new Aspect<ITinted>(n => n.Get<ITinted>(), t => new(t.Tint.A), (t, v) => t.Tint = t.Tint with { A = v.X });
    public static readonly Aspect GroupAlpha = new Aspect<IFaded>(n => n.Get<IFaded>(), f => new(f.Alpha), (f, v) => f.Alpha = v.X);
    public static readonly Aspect Fill = new Aspect<IFilled>(n => n.Get<IFilled>(), f => new(f.Fill), (f, v) => f.Fill = v.X);

    /// <summary>Turns the shortest way.</summary>
    public static readonly Aspect Rotation = new Aspect<Node>(n => n, n => Numbers(n.LocalRotation), (n, v) => n.LocalRotation = Rotate(v))
    {
        Mix = (from, to, t) => Numbers(Quaternion.Slerp(Rotate(from), Rotate(to), t)),
    };

    /// <summary>Turns by so many degrees about each axis, full turns included.</summary>
    public static readonly Aspect Turns = new Aspect<Node>(n => n, n => Numbers(n.LocalRotation), (n, v) => n.LocalRotation = Rotate(v))
    {
        Mix = (from, by, t) => Numbers(Rotate(from) * Turn.Degrees(by.AsVector3() * t)),
    };

    /// <summary>
    /// t isn't held to 0..1, so an ease that overshoots carries through: from 2 to 4 at 1.1 gives
    /// 4.2. Turns takes its second value as degrees to add, so 720 makes two rounds.
    /// </summary>
    public Func<Vector4, Vector4, float, Vector4> Mix { get; init; } = static (from, to, t) => from + (to - from) * t;

    /// <summary>The part of an object that has it, or null.</summary>
    public abstract object? Of(Node node);

    public abstract Vector4 Read(object owner);

    public abstract void Write(object owner, Vector4 value);

    /// <summary>
    /// Copies the four floats bit for bit, X to X and W to W.
    /// </summary>
    public static Vector4 Numbers(Quaternion q) => Unsafe.BitCast<Quaternion, Vector4>(q);

    private static Quaternion Rotate(Vector4 v) => Unsafe.BitCast<Vector4, Quaternion>(v);
}

/// <summary>
/// T must be a reference type, so that a write changes the object itself and not a boxed copy.
/// </summary>
internal sealed class Aspect<T>(Func<Node, T?> find, Func<T, Vector4> read, Action<T, Vector4> write) : Aspect where T : class
{
    public override object? Of(Node node) => find(node);

    public override Vector4 Read(object owner) => read((T)owner);

    public override void Write(object owner, Vector4 value) => write((T)owner, value);
}
