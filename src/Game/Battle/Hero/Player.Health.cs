namespace Tovik.Game;

// Hits and healing. The order of their steps is what perks rely on.
public sealed partial class Player
{
    private const float FlashTime = 0.2f;
    private const float hpRecoveryInterial = 10;
    private const float poisonCd = 0.1f;

    /// <summary>With this share of his HP the bar over him looks full.</summary>
    private const float LooksWhole = 0.95f;

    private bool isLightning;
    private float totalLightningTime;
    private bool isInvincible;
    private float invincibleTime;
    private bool isPoison;
    private double poisonTime;
    private float curRecoveryTimes;

    public bool IsDie { get; private set; }

    /// <summary>Share that shots from afar lose.</summary>
    public float farDamageDownPercent { get; set; }

    /// <summary>Healing would bring him nothing that he could see.</summary>
    public bool IsWhole => GetHpPercent() >= LooksWhole && perks.Find<HpShield>() is null or { IsFull: true };

    private bool IsWounded => !IsDie && m_Struct.curHp < m_Struct.GetTotalHp();

    public float GetHpPercent() => m_Struct.curHp / m_Struct.GetTotalHp();

    /// <summary>A hit arrives.</summary>
    public void CutHp(int cutNum, Enemy? enemy, bool isFar)
    {
        if (IsDie || !GameManager.Instance.IsPlaying)
            return;
        if (isFar && RelicsSkillSys.Instance.PassiveSkill_IsFarAttackShild(out var heals))
        {
            if (heals)
                RecoveryHpReal(cutNum, false);
            return;
        }
        if (isInvincible || Absorbed())
            return;
        if (Rand.Int(0, 100) < m_Struct.dodge)
        {
            UIDynamicEffectMgr.Instance?.CreateMissGo(Node);
            return;
        }
        if (enemy != null)
            foreach (var perk in perks)
                perk.OnHitBy(enemy);
        StartLightning();
        SoundSys.Instance?.PlaySoundByType(SoundType.PlayerHit);
        SDKControl.Instance.Vibration();
        var loss = LossOf(cutNum, isFar);
        foreach (var perk in perks)
            perk.OnLoss(ref loss, isFar);
        m_Struct.curHp -= loss;
        var left = GetHpPercent();
        ShowHp();
        if (m_Struct.curHp <= 0)
            Fall();
        foreach (var perk in perks)
            perk.OnHurt(loss, left, isFar);
    }

    /// <summary>A hit from a cloud or a puddle, which hurts only every so often.</summary>
    public void PoisonHurt(int attack, Enemy? enemy, bool isFar)
    {
        if (isPoison)
            return;
        (isPoison, poisonTime) = (true, GameTime.Now + poisonCd);
        CutHp(attack, enemy, isFar);
    }

    /// <summary>Heals a share of all HP.</summary>
    public void RecoveryHp(float percent, bool isChecken) => RecoveryHpReal(percent * m_Struct.GetTotalHp(), isChecken);

    public void RecoveryHpReal(float addHp, bool isChecken)
    {
        // Shots that are still in the air heal nobody who lies dead.
        if (IsDie)
            return;
        var total = m_Struct.GetTotalHp();
        var before = GetHpPercent();
        if (isChecken)
            addHp = (addHp + m_Struct.chickenRecoveryNum) * (1 + m_Struct.chickenRecovery_Pharmacist + m_Struct.chickenRecovery_Move);
        addHp = Math.Max(0, addHp * (1 - RelicsSkillSys.Instance.TBA_GetRecoveryDownPercent(before)));
        if (m_Struct.curHp + addHp > total)
            foreach (var perk in perks)
                perk.OnOverflow((int)MathF.Round(m_Struct.curHp + addHp - total));
        m_Struct.curHp = Math.Min(m_Struct.curHp + MathF.Round(addHp), total);
        ShowHp();
        foreach (var perk in perks)
            perk.OnHealed(before, GetHpPercent());
    }

    /// <summary>Life that was taken from enemies.</summary>
    public void AddRealHp(int addHp)
    {
        if (IsWounded)
            Looks.ShowLifeSteal();
        RecoveryHpReal(addHp, false);
    }

    /// <summary>A perk heals a share of all HP, and is seen when there was something to heal.</summary>
    public void Mend(float share)
    {
        if (IsWounded)
            Looks.ShowHealing();
        RecoveryHp(share, false);
    }

    /// <summary>His total has changed: he has no more than that, and the bar shows his share of it.</summary>
    public void FitHp()
    {
        m_Struct.curHp = Math.Min(m_Struct.curHp, m_Struct.GetTotalHp());
        ShowHp();
    }

    /// <summary>Meat heals so many hundredths of all HP.</summary>
    public void EatChicken(int addNum)
    {
        RecoveryHp(addNum * 0.01f, true);
        ShowEffect(recoveryEffect);
        foreach (var perk in perks)
            perk.OnMeat();
    }

    /// <summary>Nothing can hurt him for so many seconds; a longer rest goes on.</summary>
    public void StartInvincible(float times)
    {
        invincibleTime = isInvincible ? Math.Max(invincibleTime, times) : times;
        (isInvincible, isLightning) = (true, false);
        SetMaterial(Enums.PlayerMaterialType.Invincible);
    }

    public void StartLightning()
    {
        (isLightning, totalLightningTime) = (true, FlashTime);
        SetMaterial(Enums.PlayerMaterialType.Lighting);
    }

    private int LossOf(int cutNum, bool isFar)
    {
        var damage = (int)MathF.Round((1 - m_Struct.GetReductionFloat()) * (cutNum - m_Struct.reductionNum));
        if (isFar)
            damage -= Math.Abs((int)MathF.Round(farDamageDownPercent * damage));
        return Math.Max(damage, 1);
    }

    private bool Absorbed()
    {
        foreach (var perk in perks)
            perk.OnHitArrives();
        foreach (var perk in perks)
            if (perk.Absorbs())
                return true;
        return false;
    }

    private void ShowHp() => UIDynamicEffectMgr.Instance?.UpdatePlayerHp(GetHpPercent());

    /// <summary>What a frame changes: the flash, the regeneration, the rests after poison and after being saved.</summary>
    private void Recover(float delta)
    {
        if (isLightning && (totalLightningTime -= delta) <= 0)
        {
            isLightning = false;
            SetMaterial(Enums.PlayerMaterialType.Normal);
        }
        if ((curRecoveryTimes += delta) >= hpRecoveryInterial)
        {
            curRecoveryTimes = 0;
            var share = m_Struct.hpRecovery_Tovik + m_Struct.recoveryHp;
            RecoveryHp(share, false);
            if (share > 0)
                ShowEffect(recoveryEffect);
        }
        if (isPoison && GameTime.Now > poisonTime)
            isPoison = false;
        if (isInvincible && (invincibleTime -= delta) <= 0)
        {
            isInvincible = false;
            SetMaterial(Enums.PlayerMaterialType.Normal);
        }
    }
}
