using System.Numerics;
using System.Runtime.InteropServices;

namespace Tovik.Game;

/// <summary>
/// Where all enemies stand, noted once a frame side by side so that eight are compared at a time. An enemy that comes near
/// enough is looked at closely, so what it did since then counts too.
/// </summary>
internal sealed class Crowd
{
    /// <summary>Farther than anyone runs in a frame.</summary>
    private const float Slack = 8;
    private const float Nowhere = 1e12f;

    private float[] x = [];
    private float[] z = [];
    private Enemy[] enemies = [];
    private int count;
    private int frame = -1;

    /// <summary>Somebody came, left or was moved: all are noted anew before the next question.</summary>
    public void Forget() => frame = -1;

    public int Count(int enemyId, List<Node> list)
    {
        Note(list);
        var found = 0;
        for (var i = 0; i < count; i++)
            if (enemies[i].m_EnemyId == enemyId)
                found++;
        return found;
    }

    /// <summary>The next living enemy within a distance, from a place in the list on; null when there is none.</summary>
    public Enemy? Next(List<Node> list, Vector3 centre, float squared, ref int at)
    {
        Note(list);
        var reach = new Vector<float>(MathF.Min(Square(MathF.Sqrt(squared) + Slack), Nowhere));
        var (cx, cz) = (new Vector<float>(centre.X), new Vector<float>(centre.Z));
        while (at < count)
        {
            var lane = at % Vector<float>.Count;
            if (lane == 0)
            {
                var (dx, dz) = (new Vector<float>(x, at) - cx, new Vector<float>(z, at) - cz);
                if (!Vector.LessThanOrEqualAny(dx * dx + dz * dz, reach))
                {
                    at += Vector<float>.Count;
                    continue;
                }
            }
            var enemy = enemies[at++];
            if (enemy.m_State != Enemy.EnemyState.Die && Vector3.DistanceSquared(enemy.Node.Position, centre) <= squared)
                return enemy;
        }
        return null;
    }

    private void Note(List<Node> list)
    {
        var now = World.Current.Clock.Frame;
        if (frame == now && count == list.Count)
            return;
        frame = now;
        count = list.Count;
        if (enemies.Length < count)
        {
            var room = (int)BitOperations.RoundUpToPowerOf2((uint)Math.Max(count, 64));
            (x, z, enemies) = (new float[room], new float[room], new Enemy[room]);
        }
        var nodes = CollectionsMarshal.AsSpan(list);
        for (var i = 0; i < nodes.Length; i++)
        {
            var place = nodes[i].Position;
            (x[i], z[i]) = (place.X, place.Z);
            if (enemies[i]?.Node != nodes[i])
                enemies[i] = nodes[i].Get<Enemy>()!;
        }
        Array.Fill(x, Nowhere, count, Math.Min(Vector<float>.Count, x.Length - count));
    }

    private static float Square(float value) => value * value;
}
