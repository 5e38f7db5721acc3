using System.Numerics;

namespace Tovik.Game;

/// <summary>Something that an enemy throws, leaves or calls down. It hurts only the hero.</summary>
public abstract class EnemyBulletBase : Component
{
    public Enums.EnemyBulletType m_Type = Enums.EnemyBulletType.Other;
    public float speed = 20;

    /// <summary>Seconds until it ends.</summary>
    public float liftTime = 10;

    /// <summary>The hero's weapons can destroy it.</summary>
    public bool isDestroyed;

    /// <summary>The day's handicap for shots counts for it, but not for what an enemy leaves when it falls.</summary>
    public bool isCanFiveHurt = true;

    public int attackPower { get; private set; } = 1;
    public bool isDie { get; private set; }

    /// <summary>The boss's arena; nothing for the shots of others.</summary>
    public Vector3 m_Center { get; private set; }
    public Vector2 m_Bound { get; private set; }

    /// <summary>Who threw it.</summary>
    public Enemy? m_Enemy { get; private set; }

    protected static Player Hero => Player.Instance;

    /// <summary>Begins a life, when it stands in its place already.</summary>
    public virtual void InitData(int attPower, Vector3 center, Vector2 bound, Enemy? enemy)
    {
        attackPower = isCanFiveHurt ? attPower * Hero.GetEnemyBullletHurtMul : attPower;
        (m_Center, m_Bound, m_Enemy) = (center, bound, enemy);
        isDie = false;
    }

    /// <summary>The one way in which it ends by itself.</summary>
    public void BulletDie()
    {
        if (isDie)
            return;
        EnemyBulletSpawner.Instance.RemoveBullet(Node);
        isDie = true;
    }

    /// <summary>A frame of its life.</summary>
    protected virtual void UpdateBase(float delta) { }

    protected override void OnFrame()
    {
        if (!isDie && GameManager.Instance.IsPlaying)
            UpdateBase(GameTime.Delta);
    }

    protected bool IsHero(Shape other) => other.Node.Layer == Layer.Player && !isDie && GameManager.Instance.IsPlaying;

    protected bool IsHeroWithin(float radius) => Vector3.DistanceSquared(Hero.Node.Position, Node.Position) <= radius * radius;

    protected void Hurt(float share = 1, bool isFar = true) => Hero.CutHp((int)MathF.Round(share * attackPower), m_Enemy, isFar);

    protected void Show(Template? effect)
    {
        if (effect != null)
            PoolManager.Instance.GetObject(effect).Position = Node.Position;
    }
}
