/*
 * Runs the same moving circles through a world of ours and through Aether.Physics2D and compares
 * the time of a step. Both sides draw their circles from Circles, turn them at the edges with
 * Shuttle.Turned and advance by Clock.Step, so they have the same work to do. Each run builds its
 * side anew, and Turns alternates between them.
 */
using nkast.Aether.Physics2D.Dynamics;
using Flat = nkast.Aether.Physics2D.Common.Vector2;
using Physics = nkast.Aether.Physics2D.Dynamics.World;
using World = Tovik.Runtime.World;

namespace Tovik.Benchmarks;

/// <summary>Our touch step beside the same step in a general physics library: the same circles on the same ways.</summary>
internal static class Touches
{
    private const int Enemies = 1000;
    private const int Shots = 500;
    private const float Edge = 60;

    public static void Measure(Report report)
    {
        var (ourHits, theirHits) = (0, 0);
        var times = Turns.Best(() => Ours(out ourHits), () => Theirs(out theirHits));
        report.Note($"Touch step with {Enemies} enemies and {Shots} shots", $"{times[0].Milliseconds,9:0.00} ms, {ourHits} hits");
        report.Note("The same in Aether.Physics2D", $"{times[1].Milliseconds,9:0.00} ms, {theirHits} hits");
        report.AtMost("Ours against it", times[0].Milliseconds / times[1].Milliseconds, 1 / 3.0, "times");
    }

    /// <summary>
    /// The fixed seed starts over with each enumeration, so both sides get the same circles in the
    /// same order. Changing the order of the draws changes the whole field.
    /// </summary>
    private static IEnumerable<(bool IsShot, float X, float Z, float Radius, float Speed)> Circles()
    {
        var random = new Random(1);
        // Spreads evenly around zero: Any(12) gives -12 up to just below 12.
        float Any(float most) => (random.NextSingle() * 2 - 1) * most;
        for (var i = 0; i < Enemies + Shots; i++)
            yield return i < Enemies ? (false, Any(Edge), Any(Edge), 1.5f, Any(12)) : (true, Any(Edge), Any(Edge), 0.6f, 60);
    }

    private static (double, long) Ours(out int hits)
    {
        using var world = new World();
        foreach (var (isShot, x, z, radius, speed) in Circles())
        {
            var node = world.Scene.Add(new Node("Circle") { Layer = Layers.Number(isShot ? "bullet" : "Enemy"), LocalPosition = new(x, 0, z) });
            node.Add(isShot ? new Shot(speed, Edge) : new Shuttle(speed, Edge));
            node.Add(new Circle { radius = radius });
        }
        var time = Frames.Time(() => world.Tick(Clock.Step));
        hits = world.Scene.Components().OfType<Shot>().Sum(shot => shot.Hits);
        return time;
    }

    private static (double, long) Theirs(out int hits)
    {
        // Without gravity, nothing but the set velocity moves a body.
        var physics = new Physics(Flat.Zero);
        foreach (var (isShot, x, z, radius, speed) in Circles())
        {
            // Only shots look for others, as with us.
            var body = physics.CreateBody(new(x, z), 0, isShot ? BodyType.Dynamic : BodyType.Kinematic);
            body.LinearVelocity = new(speed, 0);
            var circle = body.CreateCircle(radius, 1);
            // A sensor reports its contacts but pushes nobody, so the circles stay on their ways.
            circle.IsSensor = true;
            (circle.CollisionCategories, circle.CollidesWith) = isShot ? (Category.Cat1, Category.Cat2) : (Category.Cat2, Category.Cat1);
        }
        var begun = 0;
        // Counts the contact and returns true with it, since false would switch the contact off.
        physics.ContactManager.BeginContact += _ => ++begun > 0;
        var time = Frames.Time(() =>
        {
            // Turns before the step, as Shuttle turns before it moves.
            foreach (var body in physics.BodyList)
                body.LinearVelocity = new(Shuttle.Turned(body.LinearVelocity.X, body.Position.X, Edge), 0);
            physics.Step(Clock.Step);
        });
        // A lambda can't capture an out parameter, so the count goes through a local.
        hits = begun;
        return time;
    }
}
