using System.Numerics;

namespace Tovik.Game;

/// <summary>What makes an enemy a boss: he arrives, moves about for a while, uses one of his skills, and so on until he dies.</summary>
public sealed partial class BossBehavior : Component
{
    /// <summary>How he moves between skills.</summary>
    public enum BossCDType
    {
        /// <summary>After the hero.</summary>
        Follow,

        /// <summary>From place to place.</summary>
        Scurry,
    }

    private const float ArrivalTime = 0.75f;
    private const float TintTime = 0.2f;
    private const float AttackEffectTime = 1;

    /// <summary>The text of his name.</summary>
    public int nameId;

    /// <summary>The least and the most seconds between two skills.</summary>
    public Vector2 m_WaitingTimeVec2 = new(1.5f, 3.5f);

    public BossCDType m_CdType = BossCDType.Follow;

    /// <summary>Shown for a moment when a skill starts.</summary>
    public Node? skillAttackEffect;

    private BossSkillComponent[] skills = [];
    private float m_runSpeed = 10;
    private float comingTime;
    private float waitingTime;
    private float dizzinessTime;
    private bool isHeld;

    public Enums.BossBehaviorType m_BehaviorType { get; private set; }

    /// <summary>The skill that was started last.</summary>
    public Enums.BossSkillType m_SkillType { get; private set; }

    public Enemy m_Enemy { get; private set; } = null!;

    /// <summary>Where he is fought now: in the season another one comes while he lives.</summary>
    public BossArena Arena => new(EnemySpawnerMgr.Instance.GetBossWallCenterPos(), EnemySpawnerMgr.Instance.rectangleVec2);

    private bool IsDead => m_Enemy.m_State == Enemy.EnemyState.Die;

    public void InitData()
    {
        ChangeBehavior(Enums.BossBehaviorType.Coming);
        m_Enemy.ChangeOrgMaterialColor(1, 0);
        trailPoints.Clear();
        m_SkillType = Enums.BossSkillType.None;
        foreach (var skill in skills)
            skill.InitData(m_Enemy, this);
    }

    public void SetSpeed(float speed) => m_runSpeed = speed;

    public void EndSkill() => ChangeBehavior(Enums.BossBehaviorType.Waiting);

    public void ToDizzness(float time)
    {
        dizzinessTime = time;
        ChangeBehavior(Enums.BossBehaviorType.Dizness);
    }

    public void ChangeBehavior(Enums.BossBehaviorType type)
    {
        if (IsDead)
            return;
        m_BehaviorType = type;
        switch (type)
        {
            case Enums.BossBehaviorType.Idle:
                Calm("Idle");
                break;
            case Enums.BossBehaviorType.Waiting:
                isHeld = isLeftBehind = false;
                waitingTime = Rand.Float(m_WaitingTimeVec2.X, m_WaitingTimeVec2.Y);
                PickPlace();
                Calm("Walk");
                break;
            case Enums.BossBehaviorType.Skill:
                RandomSkill();
                m_Enemy.ChangeOrgMaterialColor(2, TintTime);
                if (skillAttackEffect == null)
                    break;
                skillAttackEffect.On = true;
                Delay.DelayInvoke(this, () => skillAttackEffect.On = false, AttackEffectTime, true);
                break;
            case Enums.BossBehaviorType.Coming:
                comingTime = ArrivalTime;
                Calm("Idle");
                break;
            case Enums.BossBehaviorType.Dizness:
                m_Enemy.PlayAnimation("Dizzy", 1);
                break;
        }
    }

    /// <summary>Starts one of his skills, each as likely as its weight says.</summary>
    public void RandomSkill()
    {
        if (IsDead)
            return;
        if (skills.Length == 0)
        {
            EndSkill();
            return;
        }
        var sum = 0f;
        foreach (var skill in skills)
            sum += skill.weight;
        var (at, chosen) = (Rand.Value * sum - skills[0].weight, 0);
        while (at > 0 && chosen < skills.Length - 1)
            at -= skills[++chosen].weight;
        skills[chosen].OnStartSkill();
        m_SkillType = skills[chosen].m_SkillType;
    }

    protected override void OnWake()
    {
        m_Enemy = Get<Enemy>()!;
        skills = [.. Node.Components.OfType<BossSkillComponent>()];
        // Once for each body: one that is used again would fall apart twice.
        m_Enemy.OnDieClick += OnDie;
    }

    protected override void OnEnable() => PlayerDataMgr.Instance.OnStoryStartOrEndAction += OnStory;

    protected override void OnDisable() => PlayerDataMgr.Instance.OnStoryStartOrEndAction -= OnStory;

    protected override void OnFrame()
    {
        if (!GameManager.Instance.IsPlaying || IsDead)
            return;
        var delta = GameTime.Delta;
        if (m_BehaviorType == Enums.BossBehaviorType.Waiting)
            Pass(delta);
        if (m_BehaviorType == Enums.BossBehaviorType.Coming && (comingTime -= delta) <= 0)
            EndSkill();
        if (m_BehaviorType == Enums.BossBehaviorType.Dizness && (dizzinessTime -= delta) <= 0)
            EndSkill();
        BreakOff(delta);
        KeepApart(delta);
        if (isTrail)
            LeaveTrail(delta);
    }

    /// <summary>Passes the time between two attacks. While he is stunned he stands, and begins none.</summary>
    private void Pass(float delta)
    {
        if (isHeld != m_Enemy.isDizzy)
        {
            isHeld = m_Enemy.isDizzy;
            m_Enemy.PlayAnimation(isHeld ? "Dizzy" : "Walk", 1);
        }
        if (!isHeld && Hasten(delta))
            return;
        waitingTime -= delta;
        if (isHeld)
            return;
        Wander(delta);
        if (waitingTime <= 0)
            ChangeBehavior(Enums.BossBehaviorType.Skill);
    }

    private void Calm(string clip)
    {
        m_Enemy.ChangeOrgMaterialColor(1, TintTime);
        m_Enemy.PlayAnimation(clip, 1);
    }

    /// <summary>He stands still while the last boss is introduced, then arrives once more.</summary>
    private void OnStory(Enums.StoryType type, bool begins)
    {
        if (type == Enums.StoryType.LastBoss_Enter)
            ChangeBehavior(begins ? Enums.BossBehaviorType.Idle : Enums.BossBehaviorType.Coming);
    }
}
