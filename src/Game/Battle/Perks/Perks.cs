/*
 * Gives names to numbers under which PerkSet can be asked for a perk. They have to agree with the
 * ids in a loadout's entries: for an id that no entry carries, Has is false and Value is 0, with
 * no error to show the mismatch.
 */
namespace Tovik.Game;

/// <summary>The ids of perks that are asked for by name. Talents, equipment, heroes, days and runes number theirs apart.</summary>
public static class Perks
{
    public const int ExtraPick = 101;
    public const int BountyGold = 104;
    public const int BountyExp = 105;
    public const int TenfoldDamage = 108;
    public const int HpByAttributes = 112;
    public const int PowerByWeapons = 113;
    public const int FirstPickTwice = 6003;
    public const int FullHpDamage = 6043;
    public const int HalfHpDamage = 6055;
    public const int ExecuteTenth = 6056;
    public const int CriticalDamage = 6065;
    public const int CriticalSlows = 6066;
    public const int ExecuteFifth = 6069;
    public const int SickleGrows = 6076;
    public const int BigSickle = 6078;
    public const int ChainDamage = 6107;
    public const int ChainDamageTwice = 6108;
    public const int LearnsSpells = 7523;
    public const int PickupHeals = 7532;
    public const int ExtraDamageByHp = 8001;
    /// <summary>
    /// Taken over from EntryInfo, so that both names stay the same number.
    /// </summary>
    public const int TwoPicks = EntryInfo.TwoPicks;
    public const int EnemyHpDouble = 9001;
    public const int EnemyStands = 9002;
    public const int EnemyHpByHero = 9003;
    public const int EnemyBullets = 9005;
}
