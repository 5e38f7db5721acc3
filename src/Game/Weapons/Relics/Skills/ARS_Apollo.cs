/*
 * Stuns the enemies for the skill's duration and drops 24 bolts around the place of release, ring
 * by ring outwards. Begin starts the rain as a routine, and each bolt then strikes on its own
 * clock.
 */
using System.Numerics;

namespace Tovik.Game;

/// <summary>A sun stuns everybody and rains four rings of bolts.</summary>
public sealed class ARS_Apollo : AbstractRelicsSkill
{
    private const int Rings = 4;
    private const int Bolts = 6;

    public Template prefab = null!;

    /// <summary>Seconds and units from one ring to the next.</summary>
    public float combInterival = 0.3f;
    public float combDistance = 10;

    private int attackPower;
    private int lightPatternPower;

    /// <summary>
    /// Without LightBurnsMore the factor is 1, without LightStays the product is 0 and no light is
    /// left: 20 and 3 give 60, 20 alone stays 20.
    /// </summary>
    protected override void Read(List<int> p) =>
        (attackPower, lightPatternPower) = (p[0], Value(RelicEntry.LightStays) * Math.Max(1, Value(RelicEntry.LightBurnsMore)));

    protected override void Begin()
    {
        EnemySpawnerMgr.Instance.OnDizzyAll(Duration);
        Run(Rain(Node.Position));
    }

    /// <summary>
    /// The centre is a copy, so later rings do not follow the hero.
    /// </summary>
    private IEnumerator<Wait> Rain(Vector3 centre)
    {
        for (var ring = 1; ring <= Rings; ring++)
        {
            for (var i = 0; i < Bolts; i++)
            {
                var bolt = PoolManager.Instance.GetObject(prefab);
                // Bolts stand 60 degrees apart; the third ring lies 30 units out.
                bolt.Position = centre + Vector3.Transform(new(0, 0, combDistance * ring), Turn.About(360f * i / Bolts));
                bolt.Get<ApolloBullet>()!.InitData(attackPower, lightPatternPower > 0, lightPatternPower);
            }
            yield return Wait.Seconds(combInterival);
        }
    }
}
