using System.Numerics;

namespace Tovik.Game;

/// <summary>Flames where he ran. They burn whoever steps into them, and go out one after another.</summary>
internal sealed class FireTrail : Perk
{
    private const float trailKeepTime = 4;
    private const float trailRadius = 3;
    private const float ft_Interival = 0.5f;

    /// <summary>Nobody gets through a flame in less.</summary>
    private const float LookEvery = 0.1f;
    private const float RekindleAfter = 1.2f;

    private readonly Queue<TrailPoint> trailPoints = [];
    private TrailPoint shown;
    private float now;
    private float nextLook;
    private float nextSound;
    private float curTrailTime;

    public int Power { get; set; }

    public override void OnFrame(float delta)
    {
        now += delta;
        if ((curTrailTime += delta) >= trailRadius * 2 / Hero.realSpeed_H)
            Drop(Hero.Node.Position);
        while (trailPoints.TryPeek(out var oldest) && oldest.time <= now)
            trailPoints.Dequeue();
        if (now < nextLook)
            return;
        nextLook = now + LookEvery;
        if (!Burn() || now < nextSound)
            return;
        nextSound = now + ft_Interival;
        Sound(Looks.trailBurn);
    }

    private void Drop(Vector3 at)
    {
        curTrailTime = 0;
        trailPoints.Enqueue(new(at, now + trailKeepTime));
        // Twenty flames on one spot would hide a hero who stands.
        if (at == shown.pos && now < shown.time)
            return;
        shown = new(at, now + RekindleAfter);
        Looks.Play(Looks.trailFire);
    }

    /// <summary>True when anybody stands in the fire.</summary>
    private bool Burn()
    {
        var (any, last) = (false, new Vector3(float.NaN));
        foreach (var point in trailPoints)
        {
            // Where he stood, they lie on top of each other.
            if (point.pos == last)
                continue;
            foreach (var enemy in EnemySpawnerMgr.Instance.GetRadiusEnemyList(last = point.pos, trailRadius))
            {
                enemy.Get<Enemy>()!.StartFireHurt("FireTrail", Looks.trailHit, ft_Interival, Power);
                any = true;
            }
        }
        return any;
    }

    /// <summary>A flame, and when it goes out.</summary>
    private readonly record struct TrailPoint(Vector3 pos, float time);
}
