using System.Numerics;
using Tovik.Runtime.Objects;

namespace Tovik.Runtime.Touch;

/// <summary>Moves its object by a velocity, and is held by the ground and by the walls it names.</summary>
public sealed class Body : Component
{
    private const float Gravity = 9.81f;

    /// <summary>Units a second.</summary>
    public Vector3 velocity;

    public float mass = 1;

    /// <summary>Falls and slows down by itself. Whoever is driven moves when his driver says so.</summary>
    public bool free;

    /// <summary>Layers whose shapes push it back, joined by "/".</summary>
    public string blockedBy = "";

    /// <summary>Stays above the ground.</summary>
    public bool grounded = true;

    private uint walls;

    protected internal override void OnWake()
    {
        foreach (var layer in blockedBy.Split('/', StringSplitOptions.RemoveEmptyEntries))
            walls |= 1u << Layers.Number(layer);
    }

    protected internal override void OnFrame()
    {
        if (free)
            Move(World.Current.Clock.Delta);
    }

    /// <summary>Goes on by so many seconds. In each frame, as the camera does: in steps of the physics it would be seen to tremble.</summary>
    public void Move(float delta)
    {
        // After a hitch the way is long, and walls are thin.
        for (; delta > 0; delta -= Time.Clock.Step)
            Go(MathF.Min(delta, Time.Clock.Step));
    }

    private void Go(float step)
    {
        if (free)
            velocity = new(velocity.X * (1 - step), velocity.Y - Gravity * step, velocity.Z * (1 - step));
        if (velocity == Vector3.Zero)
            return;
        var at = Node.Position + velocity * step;
        if (grounded && at.Y < 0)
        {
            at.Y = 0;
            if (free)
                velocity = new(velocity.X, 0, velocity.Z);
        }
        Node.Position = at;
        if (walls != 0 && Get<Shape>() is { Running: true } shape)
            Node.Position += World.Current.Touch.PushOut(shape, walls);
    }
}
