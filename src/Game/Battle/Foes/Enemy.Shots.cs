/*
 * Fires bursts at the hero and hurts him by touch, both driven by OnFrame. Shoot goes from Run to
 * Attack through StartBurst and back to Run after the last shot; Walk moves it only in Run, so it
 * stands still meanwhile. TouchHero has a cooldown of its own and asks only whether the enemy is
 * dead. ResetShots must run when a life begins.
 */
using System.Numerics;

namespace Tovik.Game;

// Bursts of shots, for those that can, and the harm of touching it.
public sealed partial class Enemy
{
    public bool isFire;
    public Node? firePos;
    public Template? bulletPrefab;

    /// <summary>It shoots at a hero nearer than this.</summary>
    public float m_attackRadius = 10;

    /// <summary>Seconds between bursts, and between the shots of one.</summary>
    public float fireInterval = 8;
    public float shootInterval = 0.1f;

    public int shootNumber = 3;

    /// <summary>Degrees by which a shot may stray.</summary>
    public Vector2 deviationAngle = new(-20, 20);

    /// <summary>Seconds between two hurts of one touch.</summary>
    public float collisionInterival = 0.3f;

    /// <summary>
    /// Grows only in Run, so the pause of fireInterval is counted from the end of a burst, not from
    /// its beginning.
    /// </summary>
    private float attactCd;
    private float shootCd;
    private int comobNum;
    /// <summary>
    /// Holds the square of the reach, as SetNormalSize stores it: a reach of 2 is kept as 4, to be
    /// compared with a squared distance.
    /// </summary>
    private float damageColliderRadius;
    private bool isAttackCd;
    private float collisionCd;

    private void ResetShots()
    {
        // A full count lets the first burst begin as soon as the hero is in range.
        attactCd = fireInterval;
        (isAttackCd, collisionCd) = (false, 0);
    }

    private void Shoot(float delta)
    {
        if (!isFire)
            return;
        // A stun or ice breaks off the burst: the shots left are lost, and the count towards the
        // next burst stands still meanwhile.
        if (isDizzy || iceBlockSpeedF == 0)
        {
            if (m_State == EnemyState.Attack)
                m_State = EnemyState.Run;
            return;
        }
        if (m_State == EnemyState.Run)
        {
            attactCd += delta;
            if (attactCd >= fireInterval && Vector3.DistanceSquared(Node.Position, m_player.Position) < m_attackRadius * m_attackRadius)
                StartBurst();
        }
        if (m_State != EnemyState.Attack || (shootCd += delta) < shootInterval)
            return;
        shootCd = 0;
        // The test for the end comes after the shot, so a shootNumber of 0 still fires once.
        comobNum--;
        var way = m_player.Position - Node.Position;
        var shot = EnemyBulletSpawner.Instance.CreateBullet(bulletPrefab!);
        shot.Rotation = Turn.Look(way with { Y = 0 }) * Turn.About(Rand.Float(deviationAngle.X, deviationAngle.Y));
        shot.Position = firePos!.Position;
        shot.Get<EnemyBulletBase>()!.InitData(attackPower, Vector3.Zero, Vector2.Zero, this);
        if (comobNum <= 0)
            m_State = EnemyState.Run;
    }

    private void StartBurst()
    {
        m_State = EnemyState.Attack;
        (attactCd, shootCd, comobNum) = (0, 0, shootNumber);
        Node.Rotation = Turn.Look(m_player.Position with { Y = Node.Position.Y } - Node.Position);
        animator?.Play("Attack");
        animator?.Queue("Walk");
    }

    private void TouchHero(float delta)
    {
        if (m_State == EnemyState.Die)
            return;
        if (isAttackCd)
        {
            if ((collisionCd += delta) >= collisionInterival)
                (isAttackCd, collisionCd) = (false, 0);
            return;
        }
        if (Vector3.DistanceSquared(m_player.Position, Node.Position) > damageColliderRadius)
            return;
        Player.Instance.CutHp(attackPower, this, false);
        isAttackCd = true;
        EnemySpawnerMgr.Instance.OnEnemyThomsAction.Raise(this);
    }
}
