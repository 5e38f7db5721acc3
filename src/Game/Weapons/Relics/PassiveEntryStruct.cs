namespace Tovik.Game;

/// <summary>What the passive relics of a run have set. Without the relic, a number is 0.</summary>
public sealed class PassiveEntryStruct
{
    /// <summary>Shots that the buckler still takes.</summary>
    public int farAttackShield;

    public bool isDoubleRecovery;
    public int levelUpRecoveryNum;
    public bool isBluePowerSurge;
    public float bluePowerSurgePercent;

    public bool isSkillSpecialEnemyHurtUp;

    // The compass
    public float eatExpTotalTime;
    public float eatExpDistance;

    // The die; the damage in percent
    public int criticalNum;
    public int criticalDamageNum;

    // The orb
    public bool isOpenArcaneSkill;
    public int arcaneSkillReductionMax;
    public bool isHaveSpeedAdd;
    public bool isHalfPowerLimit;

    // The axe, all in percent
    public int hurtUpPercent;
    public int recoveryDownPercent;
    public int belowHalfHpPercent;
    public int belowQuarterHpPercent;
}
