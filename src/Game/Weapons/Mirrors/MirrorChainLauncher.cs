using System.Numerics;

namespace Tovik.Game;

/// <summary>Sets up pairs of mirrors with a burning chain between them; in its last form a whole ring of them.</summary>
public sealed class MirrorChainLauncher : VolleyLauncher
{
    private const float Nearest = 8;
    private const float Farthest = 15;
    private const int Triangles = 4;

    /// <summary>The mirrors. Its shots are the chains between them.</summary>
    public Template m_bulletPre_mirror = null!;
    public Template m_bulletPre_red_mirror = null!;

    /// <summary>Half the way between the mirrors of a pair, and the radius of the ring.</summary>
    public float normalRadius = 10;
    public float redRadius = 10;

    private int mirrorAddNum;

    protected override int VolleySize => 1;

    /// <summary>It rests only when the last set is gone.</summary>
    protected override bool IsRested => RestTime >= info.cd + info.duration;

    private Vector3 Ahead => Node.Forward with { Y = 0 };

    protected override void ReadPerks() => mirrorAddNum = Player.Instance.m_SpecialStruct.mirrorChain_chainNumber;

    protected override void Begin() => StartVolley();

    protected override void OnStep() => Tick(Clock.Step);

    protected override int Shoot()
    {
        if (IsRed)
            PlaceRing();
        else
            PlacePairs(info.num + mirrorAddNum);
        PlayShot();
        return 1;
    }

    private void PlacePairs(int count)
    {
        var part = 360f / count;
        for (var i = 0; i < count; i++)
        {
            var offset = Turned(Ahead, Rand.Float(part * (i + 0.25f), part * (i + 1.25f))) * Rand.Float(Nearest, Farthest);
            var way = Turned(Ahead, part * (i + 0.5f) + 90 + 0.2f * Rand.Float(-part, part)) * (normalRadius * info.size);
            Join(Node.Position + offset + way, Node.Position + offset - way);
            Mirror(Node.Position + offset + way);
            Mirror(Node.Position + offset - way);
        }
    }

    /// <summary>Triangles turned against each other, so that a mirror stands at each hour.</summary>
    private void PlaceRing()
    {
        for (var i = 0; i < Triangles * 3; i++)
        {
            var corner = i / 3 * 30 + i % 3 * 120;
            var (from, to) = (Turned(Ahead, corner) * redRadius, Turned(Ahead, corner + 120) * redRadius);
            Join(Node.Position + from, Node.Position + to);
            Mirror(Node.Position + from);
        }
    }

    /// <summary>A chain is 1 unit long: its scale stretches it.</summary>
    private void Join(Vector3 from, Vector3 to)
    {
        var chain = Take<MC_Chain>((from + to) / 2, Turn.Look(to - from));
        chain.Node.Scale = new(info.size, info.size, Vector3.Distance(from, to));
        chain.InitData(info);
    }

    private void Mirror(Vector3 at) =>
        Take<MC_Mirror>(IsRed ? m_bulletPre_red_mirror : m_bulletPre_mirror, at, Turn.Look(Node.Position - at)).InitData(info);

    private static Vector3 Turned(Vector3 way, float degrees) => Vector3.Transform(way, Turn.About(degrees));
}
