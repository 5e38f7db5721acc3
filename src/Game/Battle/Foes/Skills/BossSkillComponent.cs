using System.Numerics;

namespace Tovik.Game;

/// <summary>One of a boss's attacks. It begins when he chooses it and ends by sending him back to his waiting.</summary>
public abstract class BossSkillComponent : Component
{
    protected const float ShotHeight = 1.5f;

    /// <summary>How likely he is to choose it, beside his others.</summary>
    public float weight = 1;

    public abstract Enums.BossSkillType m_SkillType { get; }

    protected Enemy m_Enemy { get; private set; } = null!;
    protected BossBehavior m_Boss { get; private set; } = null!;
    protected Vector3 HeroPlace => m_Enemy.m_player.Position;

    /// <summary>The hero's place at the boss's own height.</summary>
    protected Vector3 HeroLevel => HeroPlace with { Y = Node.Position.Y };

    /// <summary>He arrives: nothing of his last fight is left.</summary>
    public void InitData(Enemy enemy, BossBehavior _boss)
    {
        (m_Enemy, m_Boss) = (enemy, _boss);
        Clear();
    }

    /// <summary>Whatever goes on ends, and its marks go.</summary>
    public virtual void Clear() => StopRoutines();

    public abstract void OnStartSkill();

    protected void OnEndSkill() => m_Boss.EndSkill();

    /// <summary>A frame while he uses this skill.</summary>
    protected virtual void UpdateSkill(float delta) { }

    protected override void OnFrame()
    {
        if (m_Boss != null && m_Boss.m_BehaviorType == Enums.BossBehaviorType.Skill && m_Boss.m_SkillType == m_SkillType &&
            m_Enemy.m_State != Enemy.EnemyState.Die && GameManager.Instance.IsPlaying)
            UpdateSkill(GameTime.Delta);
    }

    protected void Face(Vector3 place) => Node.Rotation = Turn.Look(place - Node.Position);

    protected int PowerOf(float damageMul) => (int)MathF.Round(damageMul * m_Enemy.attackPower);

    /// <summary>Throws a bullet, or calls one down on a place.</summary>
    protected Node Shoot(Template prefab, Vector3 place, Quaternion rotation, float damageMul)
    {
        var shot = EnemyBulletSpawner.Instance.CreateBullet(prefab);
        (shot.Position, shot.Rotation) = (place with { Y = ShotHeight }, rotation);
        shot.Get<EnemyBulletBase>()!.InitData(PowerOf(damageMul), m_Boss.Arena.Centre, m_Boss.Arena.Size, m_Enemy);
        shot.Get<LobbedStrike>()?.InitData(Node);
        return shot;
    }

    protected void Play(string clip, float speed)
    {
        if (clip != "")
            m_Enemy.PlayAnimation(clip, speed);
    }
}
