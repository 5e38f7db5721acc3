/*
 * Runs a bomb of the hero's swarm as a small state machine that OnFrame steps through. A swarm
 * bomb goes from Idle to Follow to Fly, while a small one from a blast goes from Idle to
 * Activation to Fly, and both end in Die. Follow moves it beside the hero, Search picks the
 * victim, and the subclass supplies the flight in Fly and may call Explode from there or from a
 * touch. InitData has to run for each bomb taken from the pool, as it resets the state. The
 * launcher raises boomBoom_aliveBoomNum for each bomb it adds, and LeaveSwarm lowers it again.
 */
using System.Numerics;

namespace Tovik.Game;

/// <summary>A bomb that trots behind the hero until somebody comes near, and then goes for him.</summary>
public abstract class RollingBomb : StrikingBullet
{
    private const float Far = 100;
    private const float Stray = 10;

    /// <summary>Seconds before it takes notice of anybody.</summary>
    public float waitTime = 1;
    public float rayCastRadius = 50;
    public float entryBoomRadius = 5;
    public Template? boomEffect;

    /// <summary>How far behind the hero it keeps.</summary>
    public float distance_follow = 6;

    /// <summary>Its speed behind the hero as a share of his, by how far it has fallen back.</summary>
    public Curve speedCurve = null!;

    private Vector3 randomDistance;
    private float followSpeedPre;
    private float idleTime;
    /// <summary>
    /// Counts through Activation and Fly together and isn't reset between them, so m_Info.duration
    /// limits the sum of both.
    /// </summary>
    private float activationTime;
    private bool isDivision;
    /// <summary>
    /// True once the bomb no longer counts in boomBoom_aliveBoomNum, so that one life lowers the
    /// count at most once.
    /// </summary>
    private bool isSpendAliveBoom;

    protected float damagePrecent { get; private set; } = 1;
    protected Enemy? Target { get; private set; }
    protected Vector3 targetPos { get; private set; }

    /// <summary>
    /// It starts as Die, a state in which OnFrame neither moves nor explodes it, so a bomb is inert
    /// until InitData.
    /// </summary>
    public BoomBulletState m_BoomState { get; private set; } = BoomBulletState.Die;

    /// <summary>
    /// A small bomb with a share of 0.3 and a power of 40 deals 12.
    /// </summary>
    private int bulletPower => (int)MathF.Round(m_Info.attactPower * damagePrecent);

    /// <summary>A small one, from another's blast, belongs to no swarm and waits where it fell.</summary>
    public virtual void InitData(WeaponSkillInfo info, float hurtPre, bool isDiv)
    {
        m_Info = info;
        damagePrecent = hurtPre;
        isDivision = isDiv;
        // A small one was never added to the count, so it starts as already spent and LeaveSwarm
        // passes it by.
        isSpendAliveBoom = isDiv;
        idleTime = 0;
        activationTime = 0;
        m_BoomState = BoomBulletState.Idle;
        Target = null;
        // Each bomb gets its own offset of up to 10 units, or the swarm would crowd into one spot.
        randomDistance = Vector3.Transform(new(0, 0, Rand.Float(0, Stray)), Turn.About(Rand.Float(0, 360)));
        followSpeedPre = Rand.Float(1, 1.2f);
    }

    /// <summary>A frame of its way to the target.</summary>
    protected abstract void Fly(float delta);

    protected override void OnFrame()
    {
        base.OnFrame();
        var delta = GameTime.Delta;
        // The comparison relies on the order of the enum: it covers Idle and Follow, so a swarm
        // bomb already trots along while it waits.
        if (m_BoomState <= BoomBulletState.Follow && !isDivision && GameManager.Instance.IsPlaying)
            Follow(delta);
        // At most one change of state happens here in a frame, so a bomb that has just found a
        // victim first flies in the next one.
        if (m_BoomState == BoomBulletState.Idle && (idleTime += delta) > waitTime)
            m_BoomState = isDivision ? BoomBulletState.Activation : BoomBulletState.Follow;
        else if (m_BoomState is BoomBulletState.Follow or BoomBulletState.Activation && Search())
        {
            LeaveSwarm();
            m_BoomState = BoomBulletState.Fly;
        }
        else if (m_BoomState == BoomBulletState.Fly)
            Fly(delta);
        // This is asked after Fly, which may have exploded the bomb already; the state is Die by
        // then, and it can't blow up twice. A bomb in Follow has no time limit.
        if (m_BoomState is BoomBulletState.Activation or BoomBulletState.Fly && (activationTime += delta) >= m_Info.duration)
            Explode();
    }

    protected override void OnEnemy(Enemy enemy)
    {
        Hit(enemy, bulletPower);
        PlayClip();
    }

    /// <summary>
    /// On failure Target and targetPos keep their old values, so a flying bomb can still head for
    /// the last known place. The target takes the bomb's own height, which keeps the flight level.
    /// </summary>
    protected bool Search()
    {
        if (EnemySpawnerMgr.Instance.GetRadiusRecentlyEnemy(Node.Position, rayCastRadius) is not { } enemy)
            return false;
        (Target, targetPos) = (enemy.Get<Enemy>(), enemy.Position with { Y = Node.Position.Y });
        return true;
    }

    protected virtual void Explode()
    {
        // A bomb touched while it still trots has not left the swarm yet; for one in flight this
        // does nothing.
        LeaveSwarm();
        m_BoomState = BoomBulletState.Die;
        if (boomEffect != null)
        {
            var boom = PoolManager.Instance.GetObject(boomEffect);
            (boom.Position, boom.Scale) = (Node.Position, new(m_Info.size));
        }
        Blast(Node.Position, entryBoomRadius * m_Info.size, bulletPower);
        // Recycling comes last, since the blast and the effect still need the bomb's position.
        Recycle();
    }

    /// <summary>
    /// Called at the start of the flight as well as at the blast, so the launcher can replace a
    /// bomb that is still on its way.
    /// </summary>
    private void LeaveSwarm()
    {
        if (isSpendAliveBoom)
            return;
        isSpendAliveBoom = true;
        Player.Instance.m_WeaponStruct.boomBoom_aliveBoomNum--;
    }

    private void Follow(float delta)
    {
        var hero = Player.Instance;
        var way = (hero.Node.Position - Node.Position) with { Y = 0 };
        // Normalizing a zero vector would give NaN, hence the check for a bomb exactly at the
        // hero's place.
        var behind = way == Vector3.Zero ? way : Vector3.Normalize(way) * distance_follow;
        // The place lies on the bomb's own side of the hero: with him at z = 0 and the bomb at z =
        // -20 it is z = -6, plus the random offset.
        var place = (hero.Node.Position - behind + randomDistance) with { Y = Node.Position.Y };
        var far = Vector3.Distance(place, Node.Position);
        // So close to its place there is no useful direction left to turn to.
        if (far < 0.01f)
            return;
        Node.Rotation = Turn.Look(place - Node.Position);
        // The curve is read from 0 to 1: 25 units away reads it at 0.25, and 100 or more at 1.
        var speed = hero.m_Struct.GetMoveSpeed() * speedCurve.At(MathF.Min(far / Far, 1)) * followSpeedPre;
        Node.Position = Turn.Toward(Node.Position, place, speed * delta);
    }
}
