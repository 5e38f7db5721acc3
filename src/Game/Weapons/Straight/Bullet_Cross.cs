/*
 * Flies a cross that strikes harder at first and can lay a trail of burning spots. InitData resets
 * the strike flag, the trail timer and the spots, since the object is reused. OnEnemy and OnBox
 * use up the first strike. While isFireTrail is set, OnFrame calls Burn, which drops spots,
 * removes old ones and hurts enemies near the rest.
 */
using System.Numerics;

namespace Tovik.Game;

/// <summary>A flying cross. Perks make its first strike harder, let it stun, or leave a burning trail behind it.</summary>
public sealed class Bullet_Cross : StraightBullet
{
    private const string TrailName = "CrossFireTrail";
    private const int StunSkill = 14;

    /// <summary>Shown while it burns.</summary>
    public Node redFireGo = null!;

    /// <summary>Seconds for which a piece of the trail burns.</summary>
    public float fireTime = 1.5f;

    public float trailRadius = 2.5f;
    public float fireInterival = 0.2f;

    /// <summary>What the fire deals, as a share of a strike.</summary>
    public float fireHurtMul = 0.2f;

    /// <summary>
    /// The spots do nothing by themselves: they hurt only while this cross gets its OnFrame.
    /// </summary>
    private readonly List<TrailPoint> trailPoints = [];
    private bool isFireTrail;
    /// <summary>
    /// False until something has been struck, then true; the bonus applies while it is false.
    /// </summary>
    private bool isFirst;
    private float curTrailTime;

    private static WeaponAdditionStruct Perks => Player.Instance.m_WeaponStruct;

    private int fireTrailDamage => (int)MathF.Round(fireHurtMul * bulletPower);

    public void InitData(WeaponSkillInfo info, bool isFire)
    {
        Launch(info);
        (isFireTrail, isFirst, curTrailTime) = (isFire, false, 0);
        redFireGo.On = isFire;
        trailPoints.Clear();
    }

    protected override int PowerOf(WeaponSkillInfo info) => info.attactPower + (int)MathF.Round(Perks.crossDamageUp * info.attactPower);

    protected override void OnFrame()
    {
        base.OnFrame();
        if (isFireTrail)
            Burn(GameTime.Delta);
    }

    protected override void OnEnemy(Enemy enemy)
    {
        // With bulletPower 40 and crossFirstDouble 0.5 the first strike deals 60, later ones 40.
        Hit(enemy, isFirst ? bulletPower : (int)MathF.Round((1 + Perks.crossFirstDouble) * bulletPower));
        isFirst = true;
        PlayClip();
        if (Rand.Int(0, 100) >= Perks.crossSlownDownPro)
            return;
        enemy.Stagger(Perks.crossSlownDownTimes);
        GameInsideData.Instance.OnSkillReleaseClickAction.Raise(StunSkill);
    }

    protected override void OnBox(SupplyBox box)
    {
        base.OnBox(box);
        // A box uses up the stronger first strike too, so an enemy hit after it takes the plain
        // power.
        isFirst = true;
    }

    private void Burn(float delta)
    {
        var radius = trailRadius * m_Info.size;
        curTrailTime += delta;
        // The time in which the cross covers one spot's diameter, so neighbours about touch:
        // radius 2.5 at speed 20 gives a spot each 0.25 seconds, 5 units apart.
        if (curTrailTime >= radius * 2 / m_Info.speed)
        {
            curTrailTime = 0;
            trailPoints.Add(new(Node.Position with { Y = 0 }, GameTime.Now + fireTime));
        }
        // Backwards, so that RemoveAt does not make the loop skip a spot.
        for (var i = trailPoints.Count - 1; i >= 0; i--)
        {
            if (trailPoints[i].time <= GameTime.Now)
            {
                trailPoints.RemoveAt(i);
                continue;
            }
            foreach (var enemy in EnemySpawnerMgr.Instance.GetRadiusEnemyList(trailPoints[i].pos, radius))
                enemy.Get<Enemy>()!.StartFireHurt(TrailName, null, fireInterival, fireTrailDamage);
        }
    }

    /// <summary>A burning spot, and when it goes out.</summary>
    private readonly record struct TrailPoint(Vector3 pos, double time);
}
