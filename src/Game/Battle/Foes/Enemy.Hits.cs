namespace Tovik.Game;

// Hits. The order of their steps is what perks, relics and weapons rely on. Damage comes in hundredths of the hero's attack.
public sealed partial class Enemy
{
    private const float AllHpShare = 0.2f;

    /// <summary>Seconds in which it gets no second shower of sparks: a blast into a crowd would light thousands.</summary>
    private const float SparkleTime = 1 / 3f;

    /// <summary>Sparks and numbers from farther beyond the picture's edge would never be seen.</summary>
    private const float SeenWithin = 4;

    /// <summary>Seconds between two numbers of small hits on one enemy.</summary>
    private const float NumberEvery = 0.5f;

    private double sparklesUntil;
    private int untold;
    private float untoldPercent;
    private double nextNumber;
    private bool isShieldRecovery;
    private int shieldDamageMul = 1;
    private Action? OnShieldDestroy;
    private Template? shieldHitEffect;

    /// <summary>Shown when it heals.</summary>
    public Template? recoveryEffectPrefab;

    private bool IsSeen => IsBoss || World.Current.Drawn.Camera is not { Running: true } camera || camera.Sees(Node.Position, SeenWithin);

    /// <summary>A weapon hits.</summary>
    public void EnemyHit(int _cutNum, Template? hitEffect, float repelF, int weaponId = 0, int addHurtNum = 0, Action<int>? cb = null)
    {
        if (IsUntouchable)
            return;
        var hero = Player.Instance;
        if (hero.IsSeckill() && !IsStrong)
        {
            var left = realHp;
            Execute(repelF, weaponId);
            GameInsideData.Instance.DamageStatistics(weaponId, left);
            return;
        }
        var critical = isShieldRecovery && MeetShield(ref _cutNum);
        float damage = _cutNum;
        if (realHp >= totalHp)
            damage *= hero.GetFullHpEnemyDamagePer;
        else if (totalHp * 0.5f > realHp)
            damage *= 1 + hero.GetHalfHpEnemyAdditionalDamage;
        var times = hero.CalculateTenMultipleDamage();
        if (times >= 2)
            damage *= times;
        else
        {
            damage = hero.IsCritical(damage, out var rolled);
            critical |= rolled;
        }
        CutHp(damage, repelF, critical, weaponId, addHurtNum, cb);
        if (m_State != EnemyState.Die)
            CatchPoison();
        Sparkle(hitEffect);
    }

    /// <summary>Damage from no weapon.</summary>
    public void CutHp(float hurt) => CutHp(hurt, 0, false, 0, 0, null);

    /// <summary>Deals damage without the rules of a weapon's hit.</summary>
    public void CutHp(float cutNum, float repelP, bool isCritical, int weaponId, int addHurtNum, Action<int>? cb)
    {
        if (IsUntouchable)
            return;
        var hero = Player.Instance;
        var relics = RelicsSkillSys.Instance;
        if (IsBoss)
            relics.AltarEntry_RecoveryBluePower();
        var percent = BurningFactor * cutNum * ShockFactor(weaponId) * (1 + relics.TBA_GetHurtUpPercent(hero.GetHpPercent()));
        if (isDizzy)
            percent *= m_DizzyDamageMul;
        var damage = (int)MathF.Round(percent * hero.m_Struct.GetAttackPower(m_Type, 0) * 0.01f);
        if (hero.GetIsAdditionalDeductionsHp && !IsStrong)
            damage += (int)(totalHp * AllHpShare);
        damage += addHurtNum;
        Book(damage, weaponId, isCritical, percent);
        damage = Math.Max(1, damage);
        cb?.Invoke(damage);
        hero.HitSuckBlood(damage, Node.Position);
        LoseHp(damage);
        if (realHp <= 0)
        {
            Fall(repelP, weaponId);
            if (isCritical)
                relics.PassiveSkill_OnCriticalKill();
        }
        else if (IsExecuted(hero))
            Execute(repelP, weaponId);
        else
        {
            StartSpasticity(repelP);
            if (isCritical)
                SlowByCritical();
        }
        TellBossHp();
    }

    /// <summary>A pet hits. None of the hero's perks and rolls count.</summary>
    public void EnemyHit_Pet(int _cutNum, int basePower, Template? hitEffect, float repelF)
    {
        if (IsUntouchable)
            return;
        var percent = BurningFactor * _cutNum;
        var damage = (int)MathF.Round(percent * basePower * 0.01f);
        Book(damage, 0, false, percent);
        LoseHp(Math.Max(1, damage));
        if (realHp <= 0)
        {
            Die(repelF);
            Player.Instance.AddEnemyKillNum();
        }
        else
            StartSpasticity(repelF);
        TellBossHp();
        Sparkle(hitEffect);
    }

    /// <summary>Turned into a sheep: gone, and counted as a kill.</summary>
    public void ChangeSheep()
    {
        Die();
        Player.Instance.AddEnemyKillNum();
    }

    /// <summary>Raises or lowers the shield in front of a boss; the call comes when a hit from behind breaks it.</summary>
    public void SetBossShieldRecovery(bool isShield, Action? cb, int mul, Template? effect)
    {
        isShieldRecovery = isShield;
        OnShieldDestroy = cb;
        shieldDamageMul = mul;
        shieldHitEffect = effect;
    }

    /// <summary>Heals a share of all HP.</summary>
    public void RecovryHp(float percent)
    {
        realHp = (int)MathF.Round(MathF.Min(totalHp * percent + realHp, totalHp));
        ShowEffect(recoveryEffectPrefab);
        TellBossHp();
    }

    /// <summary>A hit from the front does nothing; one from behind breaks the shield, and counts as critical.</summary>
    private bool MeetShield(ref int damage)
    {
        if (MathF.Abs(Turn.Angle(Node.Forward, m_player.Position - Node.Position)) < 90)
        {
            ShowEffect(shieldHitEffect);
            damage = 0;
            return false;
        }
        isShieldRecovery = false;
        damage *= shieldDamageMul;
        OnShieldDestroy.Raise();
        return true;
    }

    private bool IsExecuted(Player hero) => !IsBoss && totalHp * hero.ExecutesBelow > realHp;

    private void Execute(float repel, int weaponId)
    {
        UIDynamicEffectMgr.Instance.CreateSeckillGo(Node);
        Fall(repel, weaponId);
    }

    private void Fall(float repel, int weaponId)
    {
        Die(repel);
        Player.Instance.OnEnemyDieWithWeaponId.Raise(weaponId, Node.Position);
        Player.Instance.AddEnemyKillNum();
    }

    private void Book(int damage, int weaponId, bool isCritical, float percent)
    {
        GameInsideData.Instance.DamageStatistics(weaponId, damage);
        if (!IsSeen)
            return;
        if (isCritical || IsBoss)
        {
            UIDynamicEffectMgr.Instance.CreateEnemyHpGo(damage, Node, isCritical, percent * 0.01f);
            return;
        }
        (untold, untoldPercent) = (untold + damage, MathF.Max(untoldPercent, percent));
        TellDamage();
    }

    /// <summary>Small hits that follow each other quickly are told as one number: a cloud of digits would hide the fight.</summary>
    private void TellDamage()
    {
        if (untold == 0 || GameTime.Now < nextNumber)
            return;
        UIDynamicEffectMgr.Instance.CreateEnemyHpGo(untold, Node, false, untoldPercent * 0.01f);
        (untold, untoldPercent, nextNumber) = (0, 0, GameTime.Now + NumberEvery);
    }

    private void LoseHp(int damage)
    {
        // The boss of a season only counts what is dealt to it.
        if (!IsBoss || GameInsideData.Instance.GetCurStageType != Enums.StageType.SeasonRank)
            realHp -= IsBoss ? (int)(damage * EnemySpawnerMgr.Instance.BossFatigue) : damage;
    }

    private void TellBossHp()
    {
        if (IsBoss)
            GameInsideData.Instance.OnBossFillAmountEvent.Raise(EnemySpawnerMgr.Instance.GetBossHpFillAmount());
    }

    private void Sparkle(Template? effect)
    {
        if (effect == null || GameTime.Now < sparklesUntil)
            return;
        sparklesUntil = GameTime.Now + SparkleTime;
        if (IsSeen && (IsBoss || Global.Of<HitLights>().Take()))
            ShowEffect(effect);
    }

    private void ShowEffect(Template? effect)
    {
        if (effect != null)
            PoolManager.Instance.GetObject(effect).Position = Node.Position;
    }
}
