using System.Numerics;

namespace Tovik.Game;

// What enemies, weapons and drops ask the hero's perks.
public sealed partial class Player
{
    private const float PoisonTime = 3;
    private const int MushroomPower = 10;
    private const int LeastMushroomPower = 50;
    private const float BossPower = 0.3f;
    private const float BossPowerTime = 5;

    private readonly HashSet<int> entries = [];
    private readonly List<Perk> perks = [];

    public float GetFullHpEnemyDamagePer => Has(Perks.FullHpDamage) ? 1.5f : 1;
    public float GetHalfHpEnemyAdditionalDamage => Has(Perks.HalfHpDamage) ? 0.2f : 0;
    public bool GetIsTenPercentExecute => Has(Perks.ExecuteTenth);
    public bool GetIsTwentyPercentExecute => Has(Perks.ExecuteFifth);
    public bool GetIsSlownDownEnemyByCritical => Has(Perks.CriticalSlows);
    public bool GetIsAdditionalDeductionsHp => Has(Perks.ExtraDamageByHp);
    public bool GetIsDoubleEnemyHp => Has(Perks.EnemyHpDouble);
    public bool GetIsEnemyCantBeatBack => Has(Perks.EnemyStands);
    public int GetEnemyBullletHurtMul => Has(Perks.EnemyBullets) ? 5 : 1;

    /// <summary>Rolls whether a weapon hits critically, and gives what it does then.</summary>
    public float IsCritical(float power, out bool isCri)
    {
        var chance = m_Struct.critical + m_Struct.criticalUp_MainTalent + m_Struct.criticalUp_Attribute;
        if (m_Struct.curHp >= m_Struct.GetTotalHp())
            chance += m_Struct.criticalUp_FullHp;
        isCri = Rand.Int(0, 100) < chance;
        return isCri ? power * (m_Struct.criticalDamage + (Has(Perks.CriticalDamage) ? 1 : 0)) : power;
    }

    /// <summary>Rolls whether a weapon kills an ordinary enemy outright.</summary>
    public bool IsSeckill() => Rand.Int(0, 100) < m_Struct.seckill;

    /// <summary>Ten times the damage, once in a hundred hits; else 1.</summary>
    public int CalculateTenMultipleDamage() => Has(Perks.TenfoldDamage) && Rand.Int(0, 100) == 0 ? 10 : 1;

    /// <summary>How much more enemies have to lose, the healthier the hero.</summary>
    public float DailyEntry_EnemyStrong() => Has(Perks.EnemyHpByHero) ? Math.Max(1, 1 + 0.5f * GetHpPercent()) : 1;

    /// <summary>How often a hit poisons, and how strongly.</summary>
    public int GetPoisonAttribute(Enums.EnemyType eType, ref int power, out float time)
    {
        time = PoisonTime;
        if (m_SpecialStruct.poison_mushroomFlag)
            power = m_SpecialStruct.poison_mushroomNum * MushroomPower + LeastMushroomPower;
        if (eType is Enums.EnemyType.Special or Enums.EnemyType.Boss)
            power *= m_SpecialStruct.poison_hurtMul;
        return m_SpecialStruct.poison_number;
    }

    /// <summary>A lightning chain hurts more, and the stronger kind more often.</summary>
    public float Entry_LightningChainHurtUp(out int lightHurt)
    {
        lightHurt = Has(Perks.ChainDamageTwice) ? 1 : 0;
        var chance = lightHurt == 1 ? 50 : Has(Perks.ChainDamage) ? 30 : 0;
        return Rand.Int(0, 100) < chance ? 0.2f : 0;
    }

    /// <summary>The first pick of a run may count twice.</summary>
    public void Entry_FirstSelectSkill(Action cb)
    {
        if (Has(Perks.FirstPickTwice))
            cb();
    }

    /// <summary>A skill of the fighting pet can deal cards once more after a level-up.</summary>
    public bool CheckSelectSkillAgain() => false;

    public bool Entry_SickleDamageUp() => Has(Perks.SickleGrows);

    public bool Entry_BigDesthSickle() => Has(Perks.BigSickle);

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

    /// <summary>A broken crate may hold a chest, so many times in a run.</summary>
    public bool IsDropHoerseLampBox()
    {
        if (m_Struct.dropBoxNum <= 0 || Rand.Int(0, 100) >= m_Struct.dropBox)
            return false;
        m_Struct.dropBoxNum--;
        return true;
    }

    public void HeroEntry_EatPropRecoveryHp()
    {
        if (Has(Perks.PickupHeals))
            RecoveryHp(0.01f, false);
    }

    public bool RuneEntry_CheckSkill(int entryId) => Has(entryId);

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
        if (!Has(Perks.PowerByBoss))
            return;
        m_Struct.powerUp_BossComing = BossPower;
        Delay.DelayInvoke(this, () => m_Struct.powerUp_BossComing = 0, BossPowerTime, true);
    }

    /// <summary>The run is about to begin: one talent deals cards before it.</summary>
    public void TalentEntry_GameStart()
    {
        if (Has(Perks.ExtraPick))
            UIMgr.Instance.ShowDlg(UIDlgId.TovikOptions, Params.Factory.Create(1));
    }

    private bool Has(int entry) => entries.Contains(entry);

    private void SetUpPerks()
    {
        InitStruct();
        entries.Clear();
        entries.UnionWith(PlayerDataMgr.Instance.GetMainTalentTypeList());
        entries.UnionWith(EquipmentDataMgr.Instance.GetOnWearEntryList());
        entries.UnionWith(PlayerDataMgr.Instance.GetHeroEntryList());
        entries.UnionWith(RuneDataMgr.Instance.GetRuneEntryList());
        if (GameInsideData.Instance.GetCurStageType == Enums.StageType.DailyChallenge)
            entries.UnionWith(PlayerDataMgr.Instance.buffEntryList);
    }
}
