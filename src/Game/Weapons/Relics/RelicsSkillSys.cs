namespace Tovik.Game;

/// <summary>The relics of a run and their energy. Until the altar gives the player any, they change nothing.</summary>
public sealed class RelicsSkillSys
{
    public static RelicsSkillSys Instance => Global.Of<RelicsSkillSys>();

    /// <summary>What worn relics add to the hero's critical hits.</summary>
    public (int criticalNum, int criticalDamageNum) m_EnStruct;

    /// <summary>Whether the run has relics to press.</summary>
    public bool HasActiveSkills => false;

    public void InitData() => m_EnStruct = default;

    public void ClearSkill() { }

    public void AddBluePower(float num, bool isEffect) { }

    /// <summary>True when the shield takes a shot; it may turn its harm into healing.</summary>
    public bool PassiveSkill_IsFarAttackShild(out bool isRecovery) => isRecovery = false;

    public void PassiveSkill_LevelUp() { }

    public void PassiveSkill_KillSpecialUpEnemy() { }

    public void PassiveSkill_OnCriticalKill() { }

    public void PassiveSkill_EatExpOnBoss() { }

    public void AltarEntry_RecoveryBluePower() { }

    public bool AltarEntry_DropMagicProp() => false;

    public float TBA_GetHurtUpPercent(float hpPercent) => 0;

    public float TBA_GetRecoveryDownPercent(float hpPercent) => 0;

    public float GetEntrySpeed() => 0;
}
