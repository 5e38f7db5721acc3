/*
 * Runs a tentacle from its show animation through its attacks to its leaving. OnFrame drives it by
 * three clocks: lifeTime falls, age and attackCd rise. Attack either shoots one dart at the
 * nearest target or starts a series of lines, which Lash then lets out one by one in later frames.
 * Leave plays the way out, with a burst of darts in the last form if isEndShoot was given, and
 * OnFrame recycles the tentacle afterwards. LookAround refills the shared list of targets for both
 * Patrol and the burst.
 */
using System.Numerics;

namespace Tovik.Game;

/// <summary>A tentacle that shoots at whoever comes near, or in its last form lashes out all around.</summary>
public sealed class Tentacle : AbstractBullet
{
    private const float LastSecond = 1;
    private const int BurstShots = 10;
    private const float BurstHurt = 0.5f;
    private const string Show = "DevilEye_Show";
    private const string Out = "DevilEye_Out";

    /// <summary>The dart, and the line of the last form.</summary>
    public Template prefab = null!;
    public Template? prefab_red;

    public Node shootPos = null!;
    public Template? hideEffectPrefab;
    public Animator m_Ani = null!;
    public Clip? m_clip;
    public Clip? m_superClip;

    /// <summary>Seconds between two attacks, and how far they reach.</summary>
    public float attackInterival = 0.5f;
    public float patrolLength = 20;

    /// <summary>Lines of one attack, and the seconds between them.</summary>
    public int shootNum = 3;
    public float shootInterival = 0.1f;

    private readonly List<Node> targets = [];
    private Vector3 lineWay;
    private int linesLeft;
    /// <summary>
    /// Seconds left. After Leave it runs on below zero and so times the way out.
    /// </summary>
    private float lifeTime;
    private float age;
    /// <summary>
    /// Seconds since the last attack. Below zero while the lines of one attack are still being let
    /// out.
    /// </summary>
    private float attackCd;
    private bool isRedLastShoot;
    private bool isDie;

    public void InitData(WeaponSkillInfo info, float addDuration, bool isEndShoot)
    {
        (m_Info, isRedLastShoot) = (info, isEndShoot);
        lifeTime = info.duration + addDuration;
        age = 0;
        // Starts full, so that the first attack waits only for the show animation.
        attackCd = attackInterival;
        linesLeft = 0;
        isDie = false;
        m_Ani.Play(Show);
    }

    public override void OnRefreshInfo(Enums.AttributeType type) => m_Info = WeaponSkillManager.Instance.GetCurWeaponInfo(m_Info.type, 5);

    protected override void OnFrame()
    {
        base.OnFrame();
        if (!GameManager.Instance.IsPlaying)
            return;
        var delta = GameTime.Delta;
        (lifeTime, age, attackCd) = (lifeTime - delta, age + delta, attackCd + delta);
        if (isDie)
        {
            // Leave has set lifeTime to 0, so it reaches minus the length of the animation just
            // when that has played.
            if (lifeTime <= -m_Ani.Length(Out))
                Recycle();
            return;
        }
        if (linesLeft > 0 && attackCd >= -linesLeft * shootInterival)
            Lash();
        if (lifeTime <= 0)
            Leave();
        else if (lifeTime > LastSecond && age >= m_Ani.Length(Show) && attackCd >= attackInterival && Patrol() is { } target)
            Attack(target);
    }

    private void Attack(Node target)
    {
        if (!m_Info.IsLastForm || prefab_red == null)
        {
            attackCd = 0;
            Shoot(target, 1);
            SoundSys.Instance?.PlayerSoundEffect(m_clip);
            return;
        }
        (linesLeft, attackCd) = (shootNum, -shootInterival * shootNum);
        lineWay = Vector3.Normalize((target.Position - Node.Position) with { Y = 0 });
        Lash();
        SoundSys.Instance?.PlayerSoundEffect(m_superClip);
    }

    private void Lash()
    {
        // Must be worked out before linesLeft falls: with 3 lines it gives 0, 120 and 240 degrees
        // from lineWay.
        var way = Turn.About((shootNum - linesLeft) * 360 / shootNum);
        linesLeft--;
        Take<TentacleBullet_Red>(prefab_red!).InitData(m_Info, Vector3.Transform(lineWay, way));
    }

    private void Leave()
    {
        isDie = true;
        lifeTime = 0;
        m_Ani.CrossFade(Out);
        if (hideEffectPrefab != null)
            PoolManager.Instance.GetObject(hideEffectPrefab).Position = shootPos.Position;
        if (!m_Info.IsLastForm || !isRedLastShoot)
            return;
        LookAround();
        // The same target may be picked several times, so one lone target takes all ten darts at
        // half the hurt. With nobody in reach the loop ends at once.
        for (var i = 0; i < BurstShots && targets.Count > 0; i++)
            Shoot(Rand.Pick(targets), BurstHurt);
        SoundSys.Instance?.PlayerSoundEffect(m_clip);
    }

    private void Shoot(Node target, float hurt) => Take<TentacleBullet_Normal>(prefab).InitData(m_Info, target, hurt);

    private T Take<T>(Template template) where T : AbstractBullet
    {
        // Placed before InitData is called, since both kinds of shot work out their way from their
        // own position.
        var shot = PoolManager.Instance.GetObject(template);
        (shot.Position, shot.Rotation, shot.Scale) = (shootPos.Position, Quaternion.Identity, new(m_Info.size));
        return shot.Get<T>()!;
    }

    /// <summary>The nearest one in reach.</summary>
    private Node? Patrol()
    {
        LookAround();
        var (nearest, least) = (default(Node), float.MaxValue);
        foreach (var target in targets)
        {
            var distance = Vector3.DistanceSquared(target.Position, Node.Position);
            if (distance < least)
                (nearest, least) = (target, distance);
        }
        return nearest;
    }

    /// <summary>
    /// Supply boxes count as targets just as enemies do.
    /// </summary>
    private void LookAround()
    {
        targets.Clear();
        targets.AddRange(EnemySpawnerMgr.Instance.GetRadiusEnemyList(Node.Position, patrolLength));
        targets.AddRange(SupplyBoxSpawner.Instance.GetRadiusBoxList(Node.Position, patrolLength));
    }
}
