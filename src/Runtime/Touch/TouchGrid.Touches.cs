using System.Numerics;
using Tovik.Runtime.Objects;

namespace Tovik.Runtime.Touch;

// Beginning, lasting and ending touches. Those of one step are told in order: first all that end, then all that begin.
public sealed partial class TouchGrid
{
    private readonly List<Shape> seekers = [];
    private readonly List<Shape> found = [];
    private readonly List<(Shape, Shape)> ending = [];
    private readonly List<(Shape, Shape)> beginning = [];
    private readonly List<(Shape, Shape)> lasting = [];
    private int mark;

    /// <summary>For shapes that ask who wants to hear of their touches.</summary>
    internal List<Component> Heard { get; } = [];

    internal void Step()
    {
        Refresh();
        for (var i = 0; i < seekers.Count; i++)
            Compare(seekers[i]);
        foreach (var (a, b) in ending)
            End(a, b);
        foreach (var (a, b) in beginning)
        {
            if (!a.Running || !b.Running)
                continue;
            a.Touched.Add(b);
            b.Touched.Add(a);
            Tell<Begin>(a, b);
        }
        foreach (var (a, b) in lasting)
            Tell<Last>(a, b);
        ending.Clear();
        beginning.Clear();
        lasting.Clear();
    }

    private void Compare(Shape shape)
    {
        found.Clear();
        var (outline, sought) = (shape.Filed, Layers.StartedBy(shape.Node.Layer));
        if (outline.High >= Depth)
            Find(shape.swept ? Sweep(shape, outline) : outline, sought, found);
        shape.Last = shape.Node.Position;
        mark++;
        foreach (var other in found)
            other.Mark = mark;
        foreach (var other in shape.Touched)
        {
            if (other.Mark == mark)
                lasting.Add((shape, other));
            else if ((sought & other.FiledLayer) != 0)
                ending.Add((shape, other));
            other.Mark = -mark;
        }
        foreach (var other in found)
            if (other.Mark == mark && other != shape)
                beginning.Add((shape, other));
    }

    /// <summary>All the ground that a shape passed over since the last step, unless it comes from where it was parked.</summary>
    private static Outline Sweep(Shape shape, in Outline now)
    {
        var way = shape.Node.Position - shape.Last;
        var flat = new Vector2(way.X, way.Z);
        var length = flat.Length();
        return length < 0.01f || shape.Last.Y < Depth ? now : new(now.Centre - flat / 2, flat / length, new(length / 2, 0), now.Reach, now.Low, now.High);
    }

    /// <summary>Ends everything that a shape touches, at once: its object goes off.</summary>
    private static void Unlink(Shape shape)
    {
        while (shape.Touched.Count > 0)
            End(shape, shape.Touched[^1]);
    }

    private static void End(Shape a, Shape b)
    {
        if (!a.Touched.Remove(b))
            return;
        b.Touched.Remove(a);
        Tell<Over>(a, b);
    }

    private static void Tell<TCall>(Shape a, Shape b) where TCall : struct, ITell
    {
        Tell<TCall>(a.Listeners, a, b);
        Tell<TCall>(b.Listeners, b, a);
    }

    private static void Tell<TCall>(Component[] listeners, Shape own, Shape other) where TCall : struct, ITell
    {
        foreach (var listener in listeners)
        {
            // Whoever heard before may have switched one of the two off, and then its end was told already.
            if (listener.Destroyed || !TCall.Ends && !(own.Running && other.Running))
                continue;
            try
            {
                TCall.Call(listener, own, other);
            }
            catch (Exception error)
            {
                World.Current.Log.Failure(listener, error);
            }
        }
    }

    private interface ITell
    {
        static abstract bool Ends { get; }

        static abstract void Call(Component listener, Shape own, Shape other);
    }

    private readonly struct Begin : ITell
    {
        public static bool Ends => false;

        public static void Call(Component listener, Shape own, Shape other) => listener.OnTouch(own, other);
    }

    private readonly struct Last : ITell
    {
        public static bool Ends => false;

        public static void Call(Component listener, Shape own, Shape other) => listener.OnTouching(own, other);
    }

    private readonly struct Over : ITell
    {
        public static bool Ends => true;

        public static void Call(Component listener, Shape own, Shape other) => listener.OnTouchEnd(own, other);
    }
}
