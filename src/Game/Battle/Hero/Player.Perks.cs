namespace Tovik.Game;

// What enemies, weapons and drops ask the hero's perks.
public sealed partial class Player
{
    private const float PoisonTime = 3;
    private const int MushroomPower = 10;
    private const int LeastMushroomPower = 50;
    public const int KillsForGold = 1000;
    public const int KillsForExp = 1500;
    private const int PrivilegeRow = 3;

    private PerkLooks? looks;

    public PerkSet perks { get; private set; } = new();

    public PerkLooks Looks => looks ??= Library.Template(nameof(PerkLooks)).Make(Node).Get<PerkLooks>()!;

    public float GetFullHpEnemyDamagePer => 1 + perks.Share(Perks.FullHpDamage);
    public float GetHalfHpEnemyAdditionalDamage => perks.Share(Perks.HalfHpDamage);

    /// <summary>Whoever has a smaller share of his HP left is finished off.</summary>
    public float ExecutesBelow => MathF.Max(perks.Share(Perks.ExecuteTenth), perks.Share(Perks.ExecuteFifth));

    public bool GetIsSlownDownEnemyByCritical => Has(Perks.CriticalSlows);
    public bool GetIsAdditionalDeductionsHp => Has(Perks.ExtraDamageByHp);
    public bool GetIsDoubleEnemyHp => Has(Perks.EnemyHpDouble);
    public bool GetIsEnemyCantBeatBack => Has(Perks.EnemyStands);
    public int GetEnemyBullletHurtMul => Math.Max(1, perks.Value(Perks.EnemyBullets));

    /// <summary>Begins afresh with what he brings: nothing that perks gave him before is left.</summary>
    public void TakeUp(Loadout loadout)
    {
        InitStruct();
        HideEffects();
        timerList.Clear();
        looks?.Node.Destroy();
        (looks, perks, farDamageDownPercent) = (null, new(), 0);
        SetPale(false);
        UIDynamicEffectMgr.Instance?.UpdatePlayerHpShield(0);
        if (loadout.IsPrivileged && ConfigAssetsMgr.Instance._PetPrivilegeConfig.GetInfo(PrivilegeRow) is { } privilege)
            m_Struct.powerUp_PrivilegeUp = m_Struct.hpUp_PrivilegeUp = privilege.value / 100f;
        perks.TakeUp(loadout);
        // They watch his numbers from now on.
        Looks.Node.On = true;
        m_Struct.curHp = m_Struct.GetTotalHp();
        ShowHp();
        PlayWindow.Instance?.StartInitInfo();
    }

    /// <summary>What the result adds for so many kills.</summary>
    public int GetBountyHunter_Gold(int enemyNum) => perks.Value(Perks.BountyGold) * (enemyNum / KillsForGold);

    public int GetBountyHunter_Exp(int enemyNum) => perks.Value(Perks.BountyExp) * (enemyNum / KillsForExp);

    /// <summary>Rolls whether a weapon hits critically, and gives what it does then.</summary>
    public float IsCritical(float power, out bool isCri)
    {
        var chance = m_Struct.critical + m_Struct.criticalUp_MainTalent + m_Struct.criticalUp_Attribute;
        if (m_Struct.curHp >= m_Struct.GetTotalHp())
            chance += m_Struct.criticalUp_FullHp;
        isCri = Rand.Int(0, 100) < chance;
        if (!isCri)
            return power;
        foreach (var perk in perks)
            perk.OnCritical();
        return power * (m_Struct.criticalDamage + perks.Share(Perks.CriticalDamage));
    }

    /// <summary>Rolls whether a weapon kills an ordinary enemy outright.</summary>
    public bool IsSeckill()
    {
        foreach (var perk in perks)
            if (perk.KillsOutright())
                return true;
        if (Rand.Int(0, 100) >= m_Struct.seckill)
            return false;
        foreach (var perk in perks)
            perk.OnInstantKill();
        return true;
    }

    /// <summary>Ten times the damage, once in a hundred hits; else 1.</summary>
    public int CalculateTenMultipleDamage() => Has(Perks.TenfoldDamage) && Rand.Int(0, 100) < perks.Value(Perks.TenfoldDamage) ? 10 : 1;

    /// <summary>How much more enemies have to lose, the healthier the hero.</summary>
    public float DailyEntry_EnemyStrong() => Math.Max(1, 1 + perks.Share(Perks.EnemyHpByHero) * GetHpPercent());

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
        var chance = perks.Value(lightHurt == 1 ? Perks.ChainDamageTwice : Perks.ChainDamage);
        return Rand.Int(0, 100) < chance ? 0.2f : 0;
    }

    /// <summary>The first pick of a run may count twice.</summary>
    public void Entry_FirstSelectSkill(Action cb)
    {
        if (Has(Perks.FirstPickTwice))
            cb();
    }

    /// <summary>A skill of the fighting pet can deal cards once more after a level-up.</summary>
    public bool CheckSelectSkillAgain() => IsLucky(PetPerks.PickAgain);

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
            Mend(perks.Share(Perks.PickupHeals));
    }

    public bool RuneEntry_CheckSkill(int entryId) => Has(entryId);

    /// <summary>The run is about to begin: one talent deals cards before it.</summary>
    public void TalentEntry_GameStart()
    {
        if (!Has(Perks.ExtraPick))
            return;
        TakeStartingWeapon();
        UIMgr.Instance.ShowDlg(UIDlgId.TovikOptions, 1);
    }

    private bool Has(int entry) => perks.Has(entry);

    private bool IsLucky(int petSkill)
    {
        foreach (var perk in perks)
            if (perk.IsLucky(petSkill))
                return true;
        return false;
    }

    private void SetUpPerks() => TakeUp(Loadout.Owned(GameInsideData.Instance.GetCurStageType));
}
