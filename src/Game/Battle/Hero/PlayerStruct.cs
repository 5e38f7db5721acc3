/*
 * Keeps the hero's raw numbers as open fields that other code writes, and adds them up only when
 * asked. Nothing is cached: attack, full HP, speed and reduction are worked out anew at each call,
 * so a changed field counts at the very next question. GetAttackPower and GetReductionFloat both
 * call GetTotalHp, because some of their bonuses depend on how full the HP bar is. Lasting turns
 * part of the fields into a flat list for storage and reads it back by position. A new bonus field
 * does nothing until it is also entered in the right sum.
 */
namespace Tovik.Game;

/// <summary>
/// The hero's own numbers. Perks, options, relics and pickups each write their field; the four questions add them up.
/// Fractions: 0.2 is 20 %.
/// </summary>
public sealed class PlayerStruct
{
    private const float LowHp = 0.2f;
    private const float HalfHp = 0.5f;

    /// <summary>
    /// The base that GetAttackPower multiplies; the powerUp fields are shares of it.
    /// </summary>
    public int attackPower;
    public float normalSpeed;
    /// <summary>
    /// The base before bonuses. Compare curHp with GetTotalHp() and not with this field, or hpUp
    /// bonuses are left out.
    /// </summary>
    public int totalHp;
    public float curHp;
    public int reductionNum;
    public int chickenRecoveryNum;
    public float recoveryHp;
    public int critical;
    public float criticalDamage;
    public int dodge;
    public float seckill;
    public int dropBox;
    /// <summary>
    /// Starts at 3 and is stored in Lasting, so a resumed run gets its changed value back.
    /// </summary>
    public int dropBoxNum = 3;
    public float powerUp_ShieldShow;
    public float powerUp_BossOrEliteHurt;
    /// <summary>
    /// Counts only against enemies of type Special or Boss.
    /// </summary>
    public float powerUp_SomeEnemyPowerUpPercent;
    /// <summary>
    /// Counts only while curHp is under a fifth of full HP; zero means that the hero has no such
    /// bonus.
    /// </summary>
    public float powerUp_HpLowerThanTweenty;
    public float powerUp_KillEnemy;
    public float powerUp_LevelUp;
    public float powerUp_AddWeapon;
    public float powerUp_BossComing;
    public float powerUp_ReviveTime;
    public float powerUp_IceBoomTime;
    public float powerUp_PlayerMove;
    public float powerUp_DeathPossession;
    public float powerUp_PetSkillUp;
    public float powerUp_InsideTemp;
    public float powerUp_PrivilegeUp;
    public float powerUp_SpiritualBodyUp;
    public float powerUp_HpShieldUp;
    public float powerUp_heroSSA;
    public float hpUp_Tovik;
    public float hpUp_ShieldHide;
    public float hpUp_AddNewAttribute;
    public float hpUp_ReviveTime;
    /// <summary>
    /// Takes HP away, unlike the other hpUp fields: 0.5 halves the full HP, after the bonuses have
    /// been added.
    /// </summary>
    public float hpUp_DailyHalfHp;
    public float hpUp_PetSkill;
    public float hpUp_PrivilegeUp;
    public float hpRecovery_Tovik;
    public float hpRecovery_Entry1;
    public float hpRecovery_Entry2;
    /// <summary>
    /// A flat amount added to normalSpeed, as are StartGame, BeHurt, BeforeAttributeSkill and Prop.
    /// The other speedUp fields are fractions, so the same number has a very different effect in
    /// each group.
    /// </summary>
    public float speedUp_ShieldKeep;
    public float speedUp_StartGame;
    public float speedUp_BeHurt;
    public float speedUp_BeforeAttributeSkill;
    public float speedUp_Prop;
    public float speedUp_BossOrEliteHurt;
    public float speedUp_KillTwoHandredEnemy;
    public float speedUp_PsychokinesisClose;
    public float speedUp_Seckill;
    public float speedUp_Tovik;
    public float speedUp_DeathPossession;
    /// <summary>
    /// A factor on the whole speed, so it rests at 1; at 0 the hero would not move at all.
    /// </summary>
    public float speedDown_AloneSlown = 1;
    public float speedUp_RoleAdd;
    public float speedUp_AbyssStaff;
    public float speedUp_RelicsInvincible;
    public float speedUp_RelicsPassive;
    public float reduction_Tovik;
    public float reduction_HpLower;
    public float reduction_HpFull;
    public float reduction_TowBeHurt;
    public float reduction_PetSkill;
    public float reduction_NormalAdd;
    public float reduction_Relics;
    public int criticalUp_FullHp;
    public int criticalUp_MainTalent;
    public int criticalUp_Attribute;
    public float exp_StartAdd;
    public float exp_skin;
    public float chickenRecovery_Pharmacist;
    public float chickenRecovery_Move;
    public float goldUp_Reault;

    /// <summary>Deadly hits that have failed, and the times that he became a spirit.</summary>
    public int defiedNum;
    public int spiritNum;

    /// <summary>HP in the second bar, and what instant kills have taken off the cool-downs.</summary>
    public int hpShieldNum;
    public float cdDown_Seckill;

    /// <summary>A holy shield is open. Kills lead to the next one, and to more speed.</summary>
    public bool isHolyShield;
    public int killNum_Shield;
    public int killNum_Speed;

    /// <summary>What perks have changed for the rest of the run. Its order is the format in which it is stored.</summary>
    public List<float> Lasting
    {
        // Seventeen values, with whole numbers and the flag kept as floats. Add a new one at the
        // end, here and in the setter's pattern alike; one put in the middle would shift what
        // older lists hold into the wrong fields.
        get =>
        [
            hpUp_PetSkill, powerUp_PetSkillUp, hpUp_ReviveTime, powerUp_ReviveTime, hpUp_ShieldHide, speedUp_KillTwoHandredEnemy, dropBoxNum, defiedNum, spiritNum,
            reduction_TowBeHurt, hpShieldNum, cdDown_Seckill, isHolyShield ? 1 : 0, powerUp_ShieldShow, speedUp_ShieldKeep, killNum_Shield, killNum_Speed,
        ];
        set
        {
            // What an older version has not stored stays as it is.
            List<float> all = [.. value, .. Lasting.Skip(value.Count)];
            // The pattern matches exactly seventeen values. A list of 12 is filled up from the
            // current fields, so isHolyShield and the four after it keep their values; a list of
            // 18 does not match and changes nothing.
            if (all is not
                [
                    var petHp, var petPower, var revivedHp, var revivedPower, var brokenHp, var speed, var boxes, var defied, var spirits,
                    var hardened, var hpShield, var cd, var holyShield, var shieldPower, var shieldSpeed, var shieldKills, var speedKills,
                ])
                return;
            (hpUp_PetSkill, powerUp_PetSkillUp, hpUp_ReviveTime, powerUp_ReviveTime) = (petHp, petPower, revivedHp, revivedPower);
            (hpUp_ShieldHide, speedUp_KillTwoHandredEnemy) = (brokenHp, speed);
            (dropBoxNum, defiedNum, spiritNum) = ((int)boxes, (int)defied, (int)spirits);
            (reduction_TowBeHurt, hpShieldNum, cdDown_Seckill) = (hardened, (int)hpShield, cd);
            (isHolyShield, powerUp_ShieldShow, speedUp_ShieldKeep) = (holyShield > 0, shieldPower, shieldSpeed);
            (killNum_Shield, killNum_Speed) = ((int)shieldKills, (int)speedKills);
        }
    }

    /// <summary>A perk makes him stronger, or faster, for some seconds.</summary>
    public bool HasPassingPower =>
        powerUp_BossOrEliteHurt + powerUp_KillEnemy + powerUp_LevelUp + powerUp_BossComing + powerUp_IceBoomTime + powerUp_DeathPossession + powerUp_SpiritualBodyUp > 0;

    /// <summary>
    /// Flat amounts and fractions are mixed here, so the sum says only whether there is any boost,
    /// not how large it is.
    /// </summary>
    public bool HasPassingSpeed =>
        speedUp_ShieldKeep + speedUp_BeHurt + speedUp_BossOrEliteHurt + speedUp_PsychokinesisClose + speedUp_Seckill + speedUp_DeathPossession + speedUp_AbyssStaff > 0;

    /// <summary>Attack against a kind of enemy, with one more bonus on top.</summary>
    public int GetAttackPower(Enums.EnemyType type = Enums.EnemyType.Normal, float addPercent = 0)
    {
        // Bonuses add up and do not multiply each other: with attackPower 100, KillEnemy 0.2 and
        // LevelUp 0.1 the result is 130, not 132. A bonus passed as addPercent joins the same sum.
        var sum = 1 + powerUp_ShieldShow + powerUp_BossOrEliteHurt + powerUp_KillEnemy + powerUp_LevelUp + powerUp_AddWeapon +
            powerUp_BossComing + powerUp_ReviveTime + powerUp_IceBoomTime + powerUp_PlayerMove + powerUp_DeathPossession +
            powerUp_PetSkillUp + powerUp_InsideTemp + powerUp_PrivilegeUp + powerUp_SpiritualBodyUp + powerUp_HpShieldUp + powerUp_heroSSA;
        if (type is Enums.EnemyType.Special or Enums.EnemyType.Boss)
            sum += powerUp_SomeEnemyPowerUpPercent;
        // The limit is exclusive: of 100 full HP, 19 brings the bonus and 20 does not. Testing the
        // field first saves working out the full HP for a hero without it.
        if (powerUp_HpLowerThanTweenty != 0 && curHp < LowHp * GetTotalHp())
            sum += powerUp_HpLowerThanTweenty;
        return Whole((sum + addPercent) * attackPower);
    }

    /// <summary>
    /// The daily cut works on the raised total: 100 HP with hpUp_Tovik 0.2 and hpUp_DailyHalfHp 0.5
    /// gives 1.2 * 100 * 0.5 = 60.
    /// </summary>
    public int GetTotalHp() =>
        Whole((1 + hpUp_Tovik + hpUp_ShieldHide + hpUp_AddNewAttribute + hpUp_ReviveTime + hpUp_PetSkill + hpUp_PrivilegeUp) * totalHp * (1 - hpUp_DailyHalfHp));

    /// <summary>
    /// Flat amounts join the base before the fractions raise it: normalSpeed 5, speedUp_Prop 1 and
    /// speedUp_Tovik 0.5 give (5 + 1) * 1.5 = 9.
    /// </summary>
    public float GetMoveSpeed() =>
        speedDown_AloneSlown *
        (normalSpeed + speedUp_ShieldKeep + speedUp_StartGame + speedUp_BeHurt + speedUp_BeforeAttributeSkill + speedUp_Prop) *
        (1 + speedUp_BossOrEliteHurt + speedUp_KillTwoHandredEnemy + speedUp_PsychokinesisClose + speedUp_Seckill + speedUp_Tovik +
            speedUp_DeathPossession + speedUp_RoleAdd + speedUp_AbyssStaff + speedUp_RelicsInvincible + speedUp_RelicsPassive);

    /// <summary>The share of every hit that never arrives.</summary>
    public float GetReductionFloat()
    {
        // These parts count at any HP; the two below depend on how full the bar is.
        var sum = reduction_Tovik + reduction_TowBeHurt + reduction_PetSkill + reduction_NormalAdd + reduction_Relics;
        var total = GetTotalHp();
        // Of 100 full HP, 49 brings reduction_HpLower, 50 to just under 100 brings neither bonus,
        // and 100 brings reduction_HpFull.
        if (curHp < HalfHp * total)
            sum += reduction_HpLower;
        if (curHp >= total)
            sum += reduction_HpFull;
        return sum;
    }

    /// <summary>
    /// Rounds, because a bare cast would cut 129.99 down to 129. An exact half goes to the even
    /// neighbour: 2.5 becomes 2 and 3.5 becomes 4.
    /// </summary>
    private static int Whole(float value) => (int)MathF.Round(value);
}
