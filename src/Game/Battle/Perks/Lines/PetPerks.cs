/*
 * Maps each pet skill id to what it does with a grant: add a perk, or write numbers to the hero's
 * stats and weapons. Blessing rolls through Works while its line runs, so its luck is settled
 * once. A successful roll is announced to listeners by the same id.
 */
namespace Tovik.Game;

/// <summary>What the skills of the fighting pet do, by their kind.</summary>
internal static class PetPerks
{
    public const int OrangeGem = 5;
    public const int Coin = 6;
    public const int PickAgain = 11;

    private const float StatusTime = 2;
    /// <summary>
    /// Multiplied by the pet's level: at level 10 a shock or harvest does 50.
    /// </summary>
    private const int DamageByLevel = 5;
    /// <summary>
    /// Fixed, because the bow's line spends the skill's value on critical damage instead of on the
    /// chance.
    /// </summary>
    private const int ArrowCriticalChance = 10;

    /// <summary>
    /// Levels and limits divided by 1000 become shares: a level limit of 50 blesses with 0.05, a
    /// failed roll with 0.
    /// </summary>
    public static readonly PerkLine[] Lines =
    [
        new(1, p => p.Add(new PetHeal(p.Id, "PetSkillRecovery", p.Value * p.Loadout.PetLevel, 0))),
        new(2, p => p.Add(new PetHeal(p.Id, "PetSkillRecoveryTwo", p.Value * p.Loadout.PetLevel, 5))),
        new(3, p => p.Stats.hpUp_PetSkill = Blessing(p)),
        new(4, p => p.Stats.powerUp_PetSkillUp = Blessing(p)),
        new(OrangeGem, p => p.Add(new PetLuck(p.Id, p.Value, 1000))),
        new(Coin, p => p.Add(new PetLuck(p.Id, p.Value, 100))),
        new(7, p => p.Add(new PetRevive(p.Id, p.Value))),
        new(8, p => p.Add(new ForgetMe(p.Id, p.Value))),
        new(9, p => p.Levels.CdReduction_Pet(p.Share)),
        new(10, p => p.Add(new PetGuard(p.Id, p.Value, p.Loadout.PetLevel / 1000f))),
        new(PickAgain, p => p.Add(new PetLuck(p.Id, p.Value, 100))),
        new(12, p => (p.Weapons.gunDizznessPro, p.Weapons.gunDizznessTimes) = (p.Value, StatusTime)),
        new(13, p => (p.Weapons.bibleBleedPro, p.Weapons.bibleBleedTimes) = (p.Value, StatusTime)),
        new(14, p => (p.Weapons.crossSlownDownPro, p.Weapons.crossSlownDownTimes) = (p.Value, StatusTime)),
        new(15, p => (p.Weapons.club_shockPro, p.Weapons.club_shockDamage) = (p.Value, p.Loadout.PetLevel * DamageByLevel)),
        new(16, p => (p.Weapons.sickle_harvestPro, p.Weapons.sickle_harvestDamage) = (p.Value, p.Loadout.PetLevel * DamageByLevel)),
        new(17, p => (p.Weapons.bow_CritialPro, p.Weapons.bow_CritialDamageNum) = (ArrowCriticalChance, p.Value)),
    ];

    /// <summary>Rolls for a skill. When it works, the pet's row on the screen is told.</summary>
    public static bool Works(int kind, int chance, int outOf = 100)
    {
        // A chance of zero never works, as no roll is below it; outOf sets the scale, so 5 of 1000
        // is rarer than 5 of 100.
        if (Rand.Int(0, outOf) >= chance)
            return false;
        Announce(kind);
        return true;
    }

    public static void Announce(int kind) => GameInsideData.Instance.OnSkillReleaseClickAction.Raise(kind);

    /// <summary>With luck a share for the whole run, the greater the finer the pet.</summary>
    private static float Blessing(PerkGrant p) => Works(p.Id, p.Value) ? p.Loadout.PetLevelLimit / 1000f : 0;
}
