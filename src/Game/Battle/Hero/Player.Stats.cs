/*
 * Builds the hero's number structs at the start of a run and rewrites single fields as options and
 * relics are picked. TakeUp calls InitStruct before the perks add their shares, so whatever is set
 * earlier is lost. Picks store their present total in a field of their own, which keeps repeated
 * calls from stacking.
 */
namespace Tovik.Game;

// How the hero's numbers begin, and what picked options and relics change in them.
public sealed partial class Player
{
    private const float CriticalDamage = 1.5f;

    public void InitStruct()
    {
        var profile = PlayerDataMgr.Instance;
        var relics = RelicsSkillSys.Instance.m_EnStruct;
        m_WeaponStruct = new();
        m_SpecialStruct = new();
        m_Struct = new()
        {
            attackPower = profile.GetPlayerPower(),
            normalSpeed = PlayerDataMgr.playerBaseSpeed,
            totalHp = profile.GetPlayerHp(),
            critical = relics.criticalNum,
            criticalDamage = CriticalDamage + relics.criticalDamageNum * 0.01f,
            reductionNum = profile.GetTanlentAddValue(Enums.PlayerAttributeType.Reduce),
            chickenRecoveryNum = profile.GetTanlentAddValue(Enums.PlayerAttributeType.HpRecover_Meat),
        };
        // Only a first value: TakeUp fills him again once perks have changed his total.
        m_Struct.curHp = m_Struct.totalHp;
    }

    /// <summary>More attack for the rest of the run.</summary>
    public void InsidePowerUpTemp(float upValue)
    {
        // Replaces the former bonus. RecordInsideData stores this field, so it outlasts a resumed
        // run.
        m_Struct.powerUp_InsideTemp = upValue;
        CreateTovikEffect();
    }

    public void RelicsMainSkil_Redution(float percent) => m_Struct.reduction_Relics = percent;

    public void RelicsMainSkil_Invincible(float time) => StartInvincible(time);

    public void RelicsMainSkil_SpeedChange(float percent) => m_Struct.speedUp_RelicsInvincible = percent;

    /// <summary>
    /// Both ways into a run call this after SetUpPerks, because InitStruct has made m_Struct anew.
    /// </summary>
    public void BluePowerChange() => m_Struct.speedUp_RelicsPassive = RelicsSkillSys.Instance.GetEntrySpeed();

    private void LevelUpAttribute(Enums.AttributeType type)
    {
        var options = TovikOptionsMgr.Instance;
        // The options give a factor and the fields hold shares: 1.2 becomes 0.2.
        var added = options.GetAddValue(type) - 1;
        switch (type)
        {
            case Enums.AttributeType.AddHp:
                m_Struct.hpUp_Tovik = added;
                break;
            case Enums.AttributeType.AddResistance:
                m_Struct.reduction_Tovik = added;
                break;
            case Enums.AttributeType.AddHpTimes:
                m_Struct.hpRecovery_Tovik = added;
                break;
            case Enums.AttributeType.AddSpeed:
                m_Struct.speedUp_Tovik = added;
                break;
            case Enums.AttributeType.AddCritical:
                // Critical chance is rolled against whole hundredths, so 0.2 becomes 20; rounding
                // absorbs the float error.
                m_Struct.criticalUp_Attribute = (int)MathF.Round(added * 100);
                break;
        }
        m_Struct.speedUp_BeforeAttributeSkill = 0;
        if (Has(Perks.HpByAttributes))
            m_Struct.hpUp_AddNewAttribute = perks.Share(Perks.HpByAttributes) * options.GetTovikOptionStrList_Attribute().Count;
        // What he has is a smaller share of more.
        ShowHp();
    }

    private void LevelUpWeapon(Enums.WeaponType type)
    {
        // Counted afresh from the weapons he holds: a share of 0.05 with three weapons gives 0.15.
        if (Has(Perks.PowerByWeapons))
            m_Struct.powerUp_AddWeapon = perks.Share(Perks.PowerByWeapons) * TovikOptionsMgr.Instance.GetTovikOptionStrList_Weapon().Count;
    }
}
