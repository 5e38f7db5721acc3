using System.Numerics;

namespace Tovik.Game;

/// <summary>
/// Where all enemies stood in the last frame, in cells so small that a crowd costs little more for each one in it.
/// </summary>
internal sealed class Neighbours
{
    /// <summary>As wide as two large ones.</summary>
    private const float Cell = 5;
    private const int Cells = 1024;

    private Places now = new();
    private Places last = new();
    private int frame = -1;

    public static Neighbours Instance => Global.Of<Neighbours>();

    /// <summary>Notes a place; by its number the one who stands there is told from others in the next frame.</summary>
    public int Stand(Vector3 at, float radius)
    {
        if (frame != World.Current.Clock.Frame)
        {
            frame = World.Current.Clock.Frame;
            (now, last) = (last, now);
            now.Clear();
        }
        return now.Add(at, radius);
    }

    /// <summary>The way out of all whose rims are nearer than a share of their widths, the farther the deeper it stands in them.</summary>
    public Vector3 WayOut(int self, Vector3 at, float radius, float share)
    {
        var way = Vector3.Zero;
        var (x, z) = (Column(at.X), Column(at.Z));
        for (var i = x - 1; i <= x + 1; i++)
            for (var j = z - 1; j <= z + 1; j++)
                for (var other = last.First[Index(i, j)]; other >= 0; other = last.All[other].Next)
                {
                    ref var place = ref last.All[other];
                    var between = at - place.At;
                    var reach = (radius + place.Radius) * share;
                    var distance = between.LengthSquared();
                    if (other == self || distance >= reach * reach || distance < 0.0001f)
                        continue;
                    distance = MathF.Sqrt(distance);
                    way += between * ((reach - distance) / distance);
                }
        return way;
    }

    private static int Column(float at) => (int)MathF.Floor(at / Cell);

    private static int Index(int x, int z) => (x * 73856093 ^ z * 19349663) & (Cells - 1);

    private struct Place
    {
        public Vector3 At;
        public float Radius;
        public int Next;
    }

    private sealed class Places
    {
        public readonly int[] First = new int[Cells];
        public Place[] All = new Place[64];
        private int count;

        public Places() => Clear();

        public void Clear()
        {
            Array.Fill(First, -1);
            count = 0;
        }

        public int Add(Vector3 at, float radius)
        {
            if (count == All.Length)
                Array.Resize(ref All, count * 2);
            ref var first = ref First[Index(Column(at.X), Column(at.Z))];
            All[count] = new() { At = at, Radius = radius, Next = first };
            return first = count++;
        }
    }
}
