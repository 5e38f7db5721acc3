using System.Numerics;

namespace Tovik.Runtime.Drawing;

/// <summary>
/// Sparks, dust, smoke, confetti: many small pictures that fly by the same few numbers. Ranges are written "least,most".
/// Switching the object off and on starts it again. Nobody computes specks that nobody sees: who draws them calls
/// <see cref="Follow"/> first.
/// </summary>
public sealed class Emitter : Visual
{
    private Particle[] particles = [];
    private int count;
    private float owed;
    private float played;
    private double last;
    private uint chance = 0x9E3779B9;

    public Picture[] pictures = [];

    /// <summary>Specks at the start.</summary>
    public int burst;

    /// <summary>Specks a second.</summary>
    public float rate;

    /// <summary>Seconds for which it goes on making them; 0 for as long as it is enabled.</summary>
    public float time;

    public Vector2 life = new(0.4f, 0.6f);
    public Vector2 speed = new(4, 6);
    public Vector2 size = new(0.5f, 0.7f);

    /// <summary>Size at the end, as a share of that at the start.</summary>
    public float grow;

    /// <summary>Where they fly, seen from the object, and by how many degrees they may stray from it.</summary>
    public Vector3 direction = Vector3.UnitY;
    public float spread = 180;

    /// <summary>They start anywhere within so many units of the object.</summary>
    public float radius;

    /// <summary>Units by which the speed changes each second, downwards.</summary>
    public float gravity;

    /// <summary>Share of the speed that is lost in a second.</summary>
    public float drag;

    /// <summary>Degrees a second, to either side.</summary>
    public float spin;

    /// <summary>Colour at the end of a life.</summary>
    public Color end = Color.Clear;

    /// <summary>Runs on real time, also while the game stands still.</summary>
    public bool real;

    /// <summary>The specks go where the object goes.</summary>
    public bool follow;

    public ReadOnlySpan<Particle> Particles => particles.AsSpan(0, count);

    protected internal override void OnEnable()
    {
        base.OnEnable();
        count = 0;
        owed = burst;
        played = 0;
        last = Now;
    }

    /// <summary>Lives through the time since it was last seen.</summary>
    public void Follow()
    {
        var now = Now;
        var passed = (float)(now - last);
        last = now;
        // After a long absence a second is enough to look as if it had gone on all the time.
        for (passed = Math.Min(passed, 1); passed > 0; passed -= 0.05f)
            Advance(Math.Min(passed, 0.05f));
        if (owed >= 1)
            Advance(0);
    }

    /// <summary>Lives through so many seconds at once.</summary>
    public void Advance(float seconds)
    {
        for (var i = 0; i < count; i++)
        {
            ref var speck = ref particles[i];
            speck.Age += seconds;
            if (speck.Age >= speck.Life)
            {
                speck = particles[--count];
                i--;
                continue;
            }
            speck.Speed *= Math.Max(0, 1 - drag * seconds);
            speck.Speed.Y -= gravity * seconds;
            speck.At += speck.Speed * seconds;
            speck.Angle += speck.Spin * seconds;
        }
        if (time <= 0 || played < time)
            owed += rate * seconds;
        played += seconds;
        for (; owed >= 1; owed--)
            Make();
    }

    private double Now => real ? World.Current.Clock.RealNow : World.Current.Clock.Now;

    private void Make()
    {
        if (count == particles.Length)
            Array.Resize(ref particles, Math.Max(16, count * 2));
        var way = Vector3.Normalize(direction);
        var side = Vector3.Normalize(MathF.Abs(way.Y) < 0.9f ? Vector3.Cross(way, Vector3.UnitY) : Vector3.UnitX);
        var (bend, around) = (MathF.Acos(1 - Chance() * (1 - MathF.Cos(spread * MathF.PI / 180))), Chance() * MathF.Tau);
        var (sin, cos) = MathF.SinCos(around);
        way = way * MathF.Cos(bend) + (side * cos + Vector3.Cross(way, side) * sin) * MathF.Sin(bend);
        var (x, z) = MathF.SinCos(Chance() * MathF.Tau);
        var from = new Vector3(x, 0, z) * (radius * MathF.Sqrt(Chance()));
        var scale = Node.WorldScale.X;
        if (!follow)
            (from, way) = (Node.ToWorld(from), Vector3.Transform(way, Node.Rotation) * scale);
        particles[count++] = new Particle
        {
            At = from,
            Speed = way * Between(speed),
            Size = Between(size) * scale,
            Angle = spin == 0 ? 0 : Chance() * 360,
            Spin = (Chance() * 2 - 1) * spin,
            Life = Between(life),
            Picture = pictures.Length < 2 ? 0 : (int)(Chance() * pictures.Length),
        };
    }

    private float Between(Vector2 range) => range.X + (range.Y - range.X) * Chance();

    /// <summary>A source of its own: what is only seen must not change how a battle goes.</summary>
    private float Chance()
    {
        chance ^= chance << 13;
        chance ^= chance >> 17;
        chance ^= chance << 5;
        return (chance >> 8) / 16777216f;
    }
}
