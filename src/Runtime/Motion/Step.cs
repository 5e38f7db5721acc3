using System.Numerics;
using Tovik.Runtime.Objects;

namespace Tovik.Runtime.Motion;

/// <summary>One change of one object within a motion, or a call.</summary>
internal struct Step
{
    public double Start;
    public float Length;
    public Action? Call;
    public Node Target;
    public Aspect? Aspect;
    public Route? Route;
    public Ease Ease;
    public Curve? Curve;

    /// <summary>Where it leads; a part that is no number stays as it is.</summary>
    public Vector4 To;

    private object? owner;
    private Vector4 from;

    /// <summary>The share of its time that is over.</summary>
    public float Share { get; private set; }

    public readonly double End => Start + Length;

    public void Play(double time)
    {
        Share = time >= End - Timeline.Slack ? 1 : time <= Start ? 0 : (float)((time - Start) / Length);
        if (Aspect == null || Target.Destroyed)
            return;
        if (owner == null)
            Begin();
        if (owner != null)
            Aspect.Write(owner, Value(Curve?.At(Share) ?? Ease.At(Share)));
    }

    private void Begin()
    {
        owner = Aspect!.Of(Target);
        if (owner == null)
        {
            World.Current.Log.Error($"A motion finds nothing to change on {Target.Path}");
            return;
        }
        from = Aspect.Read(owner);
        Route?.Begin(from.AsVector3());
    }

    private readonly Vector4 Value(float t)
    {
        if (Route != null)
            return new(Route.At(t), 0);
        var value = Aspect!.Mix(from, To, t);
        var free = Vector4.IsNaN(To);
        return free == Vector4.Zero ? value : Vector4.ConditionalSelect(free, Aspect.Read(owner!), value);
    }
}
