/*
 * Starts its warning for waitingTime in InitData; Strike then hides it, deals the damage, shows
 * the effect and ends the bolt.
 */
using System.Numerics;

namespace Tovik.Game;

/// <summary>A bolt out of the blue, onto its mark.</summary>
public sealed class BossThunderBullet : MarkedStrike
{
    public Template? boomEffectPrefab;

    public override void InitData(int attPower, Vector3 center, Vector2 bound, Enemy? enemy)
    {
        base.InitData(attPower, center, bound, enemy);
        Warn(waitingTime);
    }

    protected override void Strike()
    {
        warningGo.Hide();
        // Measured only now, so a hero who has left the circle goes unhurt.
        if (IsHeroWithin(redius))
            Hurt();
        Show(boomEffectPrefab);
        BulletDie();
    }
}
