using System.Numerics;

namespace Tovik.Game;

/// <summary>
/// Where all enemies stood in the last frame, in cells so small that a crowd costs little more for each one in it.
/// </summary>
internal sealed class Neighbours
{
    private const float Cell = 3;

    /// <summary>Cells along a side. Beyond them the grid repeats, much too far away for anybody to be met twice.</summary>
    private const int Side = 128;

    /// <summary>The few who are wider stand in one list of their own, so that the search for all others stays small.</summary>
    private const float WidestOrdinary = 3;
    private const int Large = Side * Side;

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

    /// <summary>The way out of all whom it overlaps, the farther the deeper it stands in them.</summary>
    public Vector3 WayOut(int self, Vector3 at, float radius)
    {
        var way = OutOf(Large, self, at, radius);
        var reach = radius + last.Widest;
        var (right, near, far) = (Column(at.X + reach), Column(at.Z - reach), Column(at.Z + reach));
        for (var x = Column(at.X - reach); x <= right; x++)
            for (var z = near; z <= far; z++)
                way += OutOf(Index(x, z), self, at, radius);
        return way;
    }

    private Vector3 OutOf(int cell, int self, Vector3 at, float radius)
    {
        var way = Vector3.Zero;
        for (var other = last.First[cell]; other >= 0; other = last.All[other].Next)
        {
            ref var place = ref last.All[other];
            var between = at - place.At;
            var reach = radius + place.Radius;
            var distance = between.LengthSquared();
            if (other == self || distance >= reach * reach || distance < 0.0001f)
                continue;
            distance = MathF.Sqrt(distance);
            way += between * ((reach - distance) / distance);
        }
        return way;
    }

    private static int Column(float at) => (int)MathF.Floor(at / Cell);

    private static int Index(int x, int z) => (x & Side - 1) * Side + (z & Side - 1);

    private readonly record struct Place(Vector3 At, float Radius, int Cell, int Next);

    private sealed class Places
    {
        public readonly int[] First = new int[Large + 1];
        public Place[] All = new Place[64];
        public float Widest;
        private int count;

        public Places() => Array.Fill(First, -1);

        public void Clear()
        {
            for (var i = 0; i < count; i++)
                First[All[i].Cell] = -1;
            (count, Widest) = (0, 0);
        }

        public int Add(Vector3 at, float radius)
        {
            if (count == All.Length)
                Array.Resize(ref All, count * 2);
            var cell = radius > WidestOrdinary ? Large : Index(Column(at.X), Column(at.Z));
            if (cell != Large)
                Widest = MathF.Max(Widest, radius);
            All[count] = new(at, radius, cell, First[cell]);
            return First[cell] = count++;
        }
    }
}
