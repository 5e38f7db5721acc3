namespace Tovik.Game;

/// <summary>
/// A creature that hunts the hero: it walks by its pattern, shoots if it can, hurts whom it touches and carries whatever
/// weapons do to it. Bosses and chargers are moved by a component beside this one.
/// </summary>
public sealed partial class Enemy : Component, IObjectState
{
    public enum EnemyState { Idle, Run, Sprint, Attack, Die }

    private const float TouchSlack = 0.2f;

    /// <summary>Returned objects rest far below this until they are switched off.</summary>
    private const float Underground = -1000;

    private Circle? m_CapsuleCollider;

    /// <summary>What it shows and how it moves.</summary>
    public Sprite mode = null!;

    public Node m_player { get; private set; } = null!;
    public int m_EnemyId { get; private set; } = 1;
    public EnemySpawnerMgr.SpawnerType spawnerType { get; private set; }

    /// <summary>The wave that has brought it, which it can outlive.</summary>
    public int WaveId { get; set; }

    public Enums.EnemyType m_Type { get; private set; } = Enums.EnemyType.Normal;
    public EnemyInfo m_EnemyInfo { get; private set; } = new();
    public EnemyState m_State { get; private set; } = EnemyState.Die;
    public int attackPower { get; private set; }
    public int realHp { get; private set; }
    public int totalHp { get; private set; }

    /// <summary>Units a second before anything slows it.</summary>
    public float m_runSpeed { get; private set; }

    /// <summary>The size that it returns to after a push.</summary>
    public float normalSize { get; private set; } = 1;

    /// <summary>Dead ones hide: shots that follow them look for another.</summary>
    public bool IsHide { get; set; }

    public bool IsLivingBoss => IsBoss && m_State != EnemyState.Die;

    private bool IsBoss => m_Type == Enums.EnemyType.Boss;
    private bool IsStrong => m_Type is Enums.EnemyType.Boss or Enums.EnemyType.Special;
    private bool IsUntouchable => m_State == EnemyState.Die || !GameManager.Instance.IsPlaying;

    /// <summary>Begins a life. The object must stand in its place already.</summary>
    public void InitData(float _hphost, float _powHost, float _speedHost, int _enemyId, EnemySpawnerMgr.SpawnerType type, Enums.StageType stageType)
    {
        (m_EnemyId, spawnerType, WaveId) = (_enemyId, type, 0);
        m_EnemyInfo = ConfigAssetsMgr.Instance._enemyConfig.GetInfo(_enemyId) ?? throw new KeyNotFoundException($"There is no enemy {_enemyId}");
        m_Type = m_EnemyInfo.type;
        SetStrength(_hphost, _powHost, _speedHost, stageType);
        Get<BossBehavior>()?.SetSpeed(m_runSpeed);
        m_player = Player.Instance.Node;
        m_CapsuleCollider ??= Get<Circle>()!;
        m_CapsuleCollider.Enabled = true;
        SetNormalSize(1);
        IsHide = false;
        m_State = EnemyState.Run;
        Node.Rotation = Turn.Look(m_player.Position - Node.Position);
        ResetRoom();
        ResetShots();
        ResetLook();
        ResetWounds();
        ResetSources();
        ResetPushes();
        ResetSlows();
        ResetShock();
        (untold, nextNumber) = (0, 0);
        timers.Clear();
        SetBossShieldRecovery(false, null, 1, null);
        PlayAnimation("Walk", Pace);
        ResetSteps();
    }

    /// <summary>Its touch reaches as far as its body.</summary>
    public void SetNormalSize(float size)
    {
        normalSize = size;
        var reach = m_CapsuleCollider!.radius * size + Player.Instance.colliderRadius + TouchSlack;
        damageColliderRadius = reach * reach;
    }

    public void GetHp(out int curHp, out int total) => (curHp, total) = (realHp, totalHp);

    protected override void OnFrame()
    {
        var delta = GameTime.Delta;
        if (m_State == EnemyState.Die)
        {
            Dissolve(delta);
            return;
        }
        TakeShape(delta);
        if (!GameManager.Instance.IsPlaying)
            return;
        // Taken from the field alive: it must not walk back up.
        if (Node.Position.Y < Underground)
        {
            m_State = EnemyState.Die;
            return;
        }
        // A step that kills it does not stop the ones after it: they do nothing to the dead.
        KeepRoom();
        Walk(delta);
        Shoot(delta);
        Calm(delta);
        SlowPush(delta);
        HurtInRegion();
        Bleed(delta);
        SufferPoison(delta);
        TouchHero(delta);
        HurtBySources();
        Burn();
        RecoverSpeed(delta);
        TellDamage();
        timers.Frame(delta);
    }

    private void SetStrength(float hpBy, float powerBy, float speedBy, Enums.StageType stageType)
    {
        (float hp, float power, float speed) = (m_EnemyInfo.hp, m_EnemyInfo.power, m_EnemyInfo.speed);
        if (stageType.IsChallenge())
        {
            var stage = ConfigAssetsMgr.Instance.StagesOf(stageType).GetInfo(GameInsideData.Instance.GetCurChapterId)!;
            var (pace, strength) = (stage.challengeInfoList[0], stage.Handicap(StageInfo.EnemyStrength, (int)stageType));
            if (!IsBoss)
                speed = speed < pace.param_x ? pace.param_x : speed * pace.param_y * 0.01f;
            if (stageType != Enums.StageType.Challenge_One)
                (hp, power) = (hp * strength.param_y * 0.01f, power * strength.param_x * 0.01f);
        }
        else if (stageType >= Enums.StageType.SeasonRank)
            (hp, power) = (PlayerDataMgr.Instance.GetPlayerPower(), PlayerDataMgr.Instance.GetPlayerHp());
        var hero = Player.Instance;
        var strong = hero.DailyEntry_EnemyStrong();
        realHp = (int)MathF.Round(strong * hp * hpBy) * (hero.GetIsDoubleEnemyHp ? 2 : 1);
        totalHp = realHp;
        attackPower = (int)MathF.Round(strong * power * powerBy);
        m_runSpeed = strong * speedBy * speed;
    }
}
