namespace Tovik.Game;

// What the hero, enemies, crates and waves ask of the relics.
public sealed partial class RelicsSkillSys
{
    private const float AgainstBosses = 1.3f;

    /// <summary>The buckler takes a shot; the compass pulls.</summary>
    public Template? blockEffect;
    public Template? pullEffect;

    private float releaseSkillHurtUp;

    /// <summary>True when the shield takes a shot; it may turn its harm into healing.</summary>
    public bool PassiveSkill_IsFarAttackShild(out bool isRecovery)
    {
        if (m_EnStruct.farAttackShield <= 0)
            return isRecovery = false;
        if (!Rolls(RelicEntry.FreeBlock) && --m_EnStruct.farAttackShield == 0)
            Player.Instance.SetOldSoldierShieldGo(false);
        isRecovery = CheckEntryList(RelicEntry.BlockHeals);
        Show(blockEffect);
        return true;
    }

    public void PassiveSkill_KillSpecialUpEnemy() => AddBluePower(Value(RelicEntry.EnergyFromKills), true);

    public void PassiveSkill_OnCriticalKill()
    {
        if (Value(RelicEntry.GoldFromCriticalKills) is > 0 and var gold)
            GameInsideData.Instance.AddGameGold(gold);
    }

    public void PassiveSkill_EatExpOnBoss()
    {
        if (CheckEntryList(RelicEntry.GemsAtArena))
            EatExp();
    }

    /// <summary>A boss was hit.</summary>
    public void AltarEntry_RecoveryBluePower()
    {
        if (Rolls(RelicEntry.EnergyFromBosses))
            AddBluePower(1, true);
    }

    /// <summary>Whether a crate holds magic water in place of its own drop.</summary>
    public bool AltarEntry_DropMagicProp() => Rolls(RelicEntry.WaterFromCrates);

    /// <summary>The share that every hit on an enemy deals more.</summary>
    public float TBA_GetHurtUpPercent(float hpPercent) => releaseSkillHurtUp +
        0.01f * (m_EnStruct.hurtUpPercent + (hpPercent < 0.5f ? m_EnStruct.belowHalfHpPercent : 0) + (hpPercent < 0.25f ? m_EnStruct.belowQuarterHpPercent : 0));

    /// <summary>The share that every healing loses.</summary>
    public float TBA_GetRecoveryDownPercent(float hpPercent) => m_EnStruct.recoveryDownPercent * 0.01f;

    /// <summary>What the damage of a relic's skill is multiplied by.</summary>
    public float PassiveSkill_ReturnHurtPercent(Enums.EnemyType type) => type switch
    {
        Enums.EnemyType.Boss => AgainstBosses,
        Enums.EnemyType.Special when m_EnStruct.isSkillSpecialEnemyHurtUp => 1 + Share(RelicEntry.AgainstElites),
        _ => 1,
    };

    /// <summary>What a skill of this power deals to that enemy, both in hundredths of the hero's attack.</summary>
    public int SkillDamage(Enemy enemy, int power) => (int)MathF.Round(PassiveSkill_ReturnHurtPercent(enemy.m_Type) * power);

    private void Show(Template? effect)
    {
        if (effect != null)
            PoolManager.Instance.GetObject(effect).Position = Node.Position;
    }
}
