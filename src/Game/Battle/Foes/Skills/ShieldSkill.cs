namespace Tovik.Game;

/// <summary>Hides behind a shield and heals. A hit from behind breaks it, hurts him badly and stuns him.</summary>
public sealed class ShieldSkill : BossSkillComponent
{
    private const float HealEvery = 1;

    /// <summary>So tired he can't lift the shield any more.</summary>
    private const float Exhausted = 2;

    /// <summary>Seconds that the shield holds.</summary>
    public float shieldTime = 10;

    /// <summary>He only hides with no more than this share of his HP.</summary>
    public float shieldHpCondition = 0.5f;

    /// <summary>Share of all HP that he heals in a second.</summary>
    public float shieldHpRecovery = 0.1f;

    /// <summary>Seconds that he is stunned when it breaks.</summary>
    public float dizzinessTime = 5;

    /// <summary>How many times the hit that breaks it counts.</summary>
    public int firstDamageMul = 5;

    public string clipName_10 = "Shield";
    public float clipSpeed_10 = 1;
    public Node? shieldRecGo;
    public Template? hitShieldEffectPrefab;

    private float curShieldTime;
    private float curShielRecoveyTime;

    public override Enums.BossSkillType m_SkillType => Enums.BossSkillType.ShieldRecovery;

    public override void Clear()
    {
        base.Clear();
        Lower();
    }

    public override void OnStartSkill()
    {
        m_Enemy.GetHp(out var now, out var all);
        if ((float)now / all > shieldHpCondition || EnemySpawnerMgr.Instance.BossFatigue > Exhausted)
        {
            OnEndSkill();
            return;
        }
        (curShieldTime, curShielRecoveyTime) = (0, 0);
        Face(HeroLevel);
        shieldRecGo?.On = true;
        m_Enemy.SetBossShieldRecovery(true, BeAttackDizzness, firstDamageMul, hitShieldEffectPrefab);
        Play(clipName_10, clipSpeed_10);
    }

    protected override void UpdateSkill(float delta)
    {
        if ((curShieldTime += delta) >= shieldTime)
        {
            Lower();
            OnEndSkill();
            return;
        }
        if ((curShielRecoveyTime += delta) < HealEvery)
            return;
        curShielRecoveyTime = 0;
        m_Enemy.RecovryHp(shieldHpRecovery);
    }

    private void Lower()
    {
        shieldRecGo?.On = false;
        m_Enemy.SetBossShieldRecovery(false, null, 1, null);
    }

    private void BeAttackDizzness()
    {
        m_Boss.ToDizzness(dizzinessTime);
        m_Enemy.StartDizzy(0, dizzinessTime, 1);
        shieldRecGo?.On = false;
    }
}
