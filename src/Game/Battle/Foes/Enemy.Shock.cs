/*
 * Keeps two states from lightning and one from flames, each ended by a timer. EnterLightningChain
 * marks the enemy as shocked for a second and, if the hero has the perk for it, TakePalsy adds a
 * longer time of extra damage. CutHp reads that through ShockFactor. FlameHit deals its damage as
 * an ordinary weapon hit, then lets no flame in for a moment.
 */
using System.Numerics;

namespace Tovik.Game;

// What lightning and flames leave behind.
public sealed partial class Enemy
{
    private const float ShockTime = 1;
    private const float MarkerHeight = 5;
    private const int FlameDamage = 150;
    private const float FlamePush = 30;
    private const float FlameRest = 0.1f;

    /// <summary>Seconds for which a shocked one takes more.</summary>
    public float lightningChainPalsyTime = 3;

    /// <summary>
    /// Shares added to 1: with 0.2 here and 0.1 in the second, the weapon that shocked it deals 1.3
    /// times the damage and others 1.2 times.
    /// </summary>
    private float lightningChainPalsyDamage;
    private float lightningChainPalsyDamage_2;
    /// <summary>
    /// Each chain overwrites this, even while the extra damage runs, so the second share passes to
    /// the latest weapon.
    /// </summary>
    private int shockedBy;
    private Node? lightningChainPalsyEffect;
    private bool isParticleTrigger;
    /// <summary>
    /// The callbacks are built once and kept, so repeated hits do not create new ones.
    /// </summary>
    private Action? endShock;
    private Action? endPalsy;
    private Action? endFlame;

    /// <summary>A chain of lightning struck it a moment ago.</summary>
    public bool isElectricShockState { get; private set; }

    public void EnterLightningChain(int weaponId)
    {
        (isElectricShockState, shockedBy) = (true, weaponId);
        TakePalsy();
        StartTimer("LightningChain", ShockTime, endShock ??= () => isElectricShockState = false);
    }

    /// <summary>A speck of flame touches it.</summary>
    public void FlameHit()
    {
        if (IsUntouchable || isParticleTrigger)
            return;
        EnemyHit(FlameDamage, null, FlamePush);
        isParticleTrigger = true;
        StartTimer("ParticleCollision", FlameRest, endFlame ??= () => isParticleTrigger = false);
    }

    /// <summary>It takes more from everything, and still more from the weapon that shocked it.</summary>
    private float ShockFactor(int weaponId) => 1 + lightningChainPalsyDamage + (weaponId == shockedBy ? lightningChainPalsyDamage_2 : 0);

    private void TakePalsy()
    {
        // A running bonus is neither raised nor prolonged by another chain.
        if (lightningChainPalsyDamage > 0)
            return;
        var hero = Player.Instance;
        lightningChainPalsyDamage = hero.Entry_LightningChainHurtUp(out var more);
        // Without a bonus there is no marker and no timer, though the enemy still counts as
        // shocked.
        if (lightningChainPalsyDamage <= 0)
            return;
        lightningChainPalsyDamage_2 = more;
        ShowOn(ref lightningChainPalsyEffect, hero.lightningPalsyEffect);
        if (lightningChainPalsyEffect != null)
        {
            // Sits where the dizzy sign is, or 5 units above the feet if there is none.
            lightningChainPalsyEffect.Position = dizzyGo?.Position ?? Node.Position + Vector3.UnitY * MarkerHeight;
            lightningChainPalsyEffect.LocalRotation = Quaternion.Identity;
        }
        StartTimer("LightningChainPalsyEntry", lightningChainPalsyTime, endPalsy ??= EndPalsy);
    }

    private void EndPalsy()
    {
        lightningChainPalsyDamage = lightningChainPalsyDamage_2 = 0;
        lightningChainPalsyEffect?.On = false;
    }

    private void ResetShock()
    {
        // Clears what a timer from an earlier life may have left set.
        isElectricShockState = isParticleTrigger = false;
        EndPalsy();
    }
}
