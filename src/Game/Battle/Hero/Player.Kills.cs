using System.Numerics;

namespace Tovik.Game;

// What enemies tell him about their wounds and their end, and the marks that his perks leave on them.
public sealed partial class Player
{
    public Template? beedEffect;
    public Template? poisonEffect;
    public Template? enemyThunderEffect;
    public Template? lightningPalsyEffect;

    public void AddEnemyKillNum()
    {
        foreach (var perk in perks)
            perk.OnKill();
    }

    /// <summary>A weapon dealt so much damage there.</summary>
    public void HitSuckBlood(int num, Vector3 at)
    {
        foreach (var perk in perks)
            perk.OnDamage(num, at);
    }

    /// <summary>A pet can turn a gem into an orange one, or find a coin.</summary>
    public bool CheckOrangeExpDrop() => IsLucky(PetPerks.OrangeGem);

    public bool CheckOneGoldDrop() => IsLucky(PetPerks.Coin);

    /// <summary>Heard here and not by the staffs, so that a kill counts once however many there are.</summary>
    private void OnWeaponKill(int weaponId, Vector3 pos)
    {
        if (weaponId == (int)Enums.WeaponType.AbyssStaff)
            Entry_KillEnemyCallTomestone();
    }
}
