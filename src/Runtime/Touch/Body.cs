using System.Numerics;
using Tovik.Runtime.Objects;

namespace Tovik.Runtime.Touch;

/// <summary>Moves its object by a velocity in every physics step, and is held by the ground and by the walls it names.</summary>
public sealed class Body : Component
{
    private const float Gravity = 9.81f;

    /// <summary>Units a second.</summary>
    public Vector3 velocity;

    public float mass = 1;

    /// <summary>Falls and slows down by itself instead of being driven.</summary>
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

    protected internal override void OnStep()
    {
        const float step = Time.Clock.Step;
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
