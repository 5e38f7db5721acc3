using System.Numerics;

namespace Tovik.Game;

// What weapons, the stick and the waves tell the hero, and he his perks.
public sealed partial class Player
{
    /// <summary>Told for each sickle that he throws.</summary>
    public void Entry_DeathPossession()
    {
        foreach (var perk in perks)
            perk.OnSickle();
    }

    /// <summary>The abyss staff killed somebody.</summary>
    public void Entry_KillEnemyCallTomestone()
    {
        foreach (var perk in perks)
            perk.OnStaffKill();
    }

    /// <summary>A pit of the abyss staff has closed.</summary>
    public void Entry_OnAbyssStaffHide()
    {
        foreach (var perk in perks)
            perk.OnStaffHide();
    }

    /// <summary>Told again and again of each open pit.</summary>
    public void CheckPlayerInAbyssStaffInside(Vector3 pos, float distance)
    {
        foreach (var perk in perks)
            perk.OnStaffPit(pos, distance);
    }

    public void StartRecoveryHpByIdle()
    {
        foreach (var perk in perks)
            perk.OnStand(true);
    }

    public void EndRecoveryHpByIdle()
    {
        foreach (var perk in perks)
            perk.OnStand(false);
    }

    public void Entry_EnterBossFire()
    {
        foreach (var perk in perks)
            perk.OnBossArena();
    }

    /// <summary>A boss arrives.</summary>
    public void DamageUpOnBossComing()
    {
        foreach (var perk in perks)
            perk.OnBossComing();
    }
}
