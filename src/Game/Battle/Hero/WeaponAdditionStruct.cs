/*
 * Plain storage without logic, held by the hero's Player component. Numbers that begin at 1 leave
 * a product unchanged until a perk raises them; the rest begin at zero or false, which adds
 * nothing.
 */
namespace Tovik.Game;

/// <summary>What the hero's perks add to particular weapons. Chances are in percent, times in seconds.</summary>
public sealed class WeaponAdditionStruct
{
    public float gunDamageUp;
    public int gunBoom;
    public int gunFifthPower;
    public int gunDizznessPro;
    public float gunDizznessTimes;
    public float bibleAdditionDamage;
    public float bibleRepel;
    public bool isBibleRed;
    public int bibleBleedPro;
    public float bibleBleedTimes;
    public float crossDamageUp;
    public float crossFirstDouble;
    public bool isCrossTrail;
    public int crossSlownDownPro;
    public float crossSlownDownTimes;
    public int bow_killThroughNum;
    public int bow_ShootNumAdd;
    public bool isBowThrough;
    public int bow_CritialPro;
    public int bow_CritialDamageNum = 1;
    public int club_LevelUpNum;
    /// <summary>
    /// A whole number, so a value such as 1.5 fits only into the float field below.
    /// </summary>
    public int club_dizzyDamageMul = 1;
    public float club_dizzyDamageMu_all = 1;
    public int club_shockPro;
    public int club_shockDamage;
    public int sickle_harvestPro;
    public int sickle_harvestDamage;
    public float deathGround_hurtUp;
    public bool deathGround_bigDamage;
    public int boomBoom_callNum;
    public int boomBoom_divisionNum;
    public int boomBoom_aliveBoomNum;
    /// <summary>
    /// Begins at zero like the other counts, so a hero without the perk adds nothing.
    /// </summary>
    public int lightningChain_num;
}
