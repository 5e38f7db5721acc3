/*
 * Runs a staff through two phases, told apart by isBurn. InitData starts the flight, in which the
 * staff strikes those it meets; when the motion ends, Plant opens the pit. From then on OnFrame
 * counts m_KeepTime down, and Catch, Sprout and Claw do the pit's work. Every victim in enemyHash
 * has a running burn that LetGo must end, so both the normal close and OnDisable go through
 * Release.
 */
using System.Numerics;

namespace Tovik.Game;

/// <summary>
/// A staff that flies to a place, plants itself and opens a pit there. Whoever was in the pit once burns until it closes,
/// wherever he runs.
/// </summary>
public sealed class AbyssStaff : StrikingBullet
{
    private const float ClawBefore = 0.7f;
    private const float ClawPull = 0.3f;
    private const float ClawWait = 0.6f;
    private const float LookEvery = 0.1f;
    private const float SproutEvery = 0.1f;

    /// <summary>The flying staff, and the pit around the planted one.</summary>
    public Node flyGo = null!;
    public Node loadDownGo = null!;
    public Node giantClawGo = null!;

    /// <summary>The small claws, which come out of the pit one after another.</summary>
    public List<Node> clawList = [];

    /// <summary>Radius of the pit at size 1.</summary>
    public float coliderRadius_Big = 8;

    /// <summary>Seconds between two burns.</summary>
    public float attackInterival = 0.4f;

    /// <summary>What is left of a victim's speed in the last form's pit.</summary>
    public float speedDownF = 0.4f;

    /// <summary>What the claw deals, as a share of the weapon's power.</summary>
    public float deathBothHurtNul = 2;

    /// <summary>
    /// Victims whose burn is running. Entries leave only through LetGo, which keeps each
    /// StartContinueHurt paired with an EndContinueHurt.
    /// </summary>
    private readonly List<Enemy> enemyHash = [];
    /// <summary>
    /// Small claws that have not come out yet; a working copy, so clawList stays whole for the next
    /// throw.
    /// </summary>
    private readonly List<Node> buried = [];
    private EnemyBulletSpawner bullets = null!;
    private Player hero = null!;
    /// <summary>
    /// Made once and kept, so that a reused staff does not create a new delegate for each throw.
    /// </summary>
    private Action? plant;
    private bool isBurn;
    private float m_KeepTime;
    private float clawTime;
    private float raycastTime;
    private float sproutTime;

    private static WeaponAdditionStruct Perks => Player.Instance.m_WeaponStruct;

    private float Radius => coliderRadius_Big * m_Info.size;

    public void InitData(WeaponSkillInfo info, Vector3 targetPos)
    {
        m_Info = info;
        m_KeepTime = info.duration;
        isBurn = false;
        clawTime = 0;
        raycastTime = 0;
        flyGo.On = true;
        loadDownGo.On = false;
        giantClawGo.On = false;
        Get<Circle>()!.Enabled = true;
        // The time is distance over speed, so 12 units at speed 24 take 0.5 seconds, and the
        // linear ease keeps that speed even.
        Node.Motion().MoveTo(targetPos, Vector3.Distance(Node.Position, targetPos) / info.speed).Ease(Ease.Linear).Then(plant ??= Plant);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        (bullets, hero) = (EnemyBulletSpawner.Instance, Player.Instance);
        // The spawner is remembered in a field, so OnDisable unsubscribes from the same object
        // that was subscribed to here.
        bullets.OnEnemyBulletCreateAction += Swallow;
    }

    protected override void OnDisable()
    {
        bullets.OnEnemyBulletCreateAction -= Swallow;
        // Frees the victims when the staff is switched off before its time. After a normal close
        // the list is already empty and this does nothing.
        Release();
        base.OnDisable();
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (!isBurn || !GameManager.Instance.IsPlaying)
            return;
        var delta = GameTime.Delta;
        // Release comes before Recycle, while the staff still holds the info and the node that its
        // victims were caught with.
        if ((m_KeepTime -= delta) <= 0)
        {
            isBurn = false;
            Release();
            hero.Entry_OnAbyssStaffHide();
            Recycle();
            return;
        }
        // Runs before Claw, so someone caught in this very frame can still be pulled and struck by
        // it.
        Catch();
        Sprout(delta);
        Claw(delta);
        if ((raycastTime += delta) < LookEvery)
            return;
        raycastTime = 0;
        hero.CheckPlayerInAbyssStaffInside(Node.Position, Radius);
    }

    protected override void OnEnemy(Enemy enemy)
    {
        Hit(enemy, PowerAgainst(enemy, m_Info.attactPower));
        PlayClip();
    }

    private void Plant()
    {
        isBurn = true;
        (flyGo.On, loadDownGo.On, Get<Circle>()!.Enabled) = (false, true, false);
        // Removes the ground bullets already lying in the pit; Swallow deals with those created
        // while it is open.
        bullets.RemoveBulletByType(Node.Position, Radius, Enums.EnemyBulletType.Ground);
        buried.Clear();
        buried.AddRange(clawList);
        foreach (var claw in buried)
            claw.On = false;
        sproutTime = 0;
    }

    private void Sprout(float delta)
    {
        // One claw per frame at most. Since sproutTime starts at 0, the first comes in the first
        // burning frame.
        if (buried.Count == 0 || (sproutTime -= delta) > 0)
            return;
        // Adds to the remainder instead of setting it, so the overshoot of a frame is carried over
        // and the rhythm does not drift.
        sproutTime += SproutEvery;
        var claw = Rand.Pick(buried);
        buried.Remove(claw);
        claw.On = true;
    }

    private void Catch()
    {
        // Backwards, because LetGo removes the entry at i and would otherwise shift an unvisited
        // one into its place.
        for (var i = enemyHash.Count - 1; i >= 0; i--)
            if (enemyHash[i].m_State == Enemy.EnemyState.Die)
                LetGo(i);
            else
                Slow(enemyHash[i]);
        // Only adds. Nobody is dropped for leaving the radius, which is why a victim goes on
        // burning outside the pit.
        foreach (var node in EnemySpawnerMgr.Instance.GetRadiusEnemyList(Node.Position, Radius))
        {
            var enemy = node.Get<Enemy>()!;
            if (enemyHash.Contains(enemy))
                continue;
            enemyHash.Add(enemy);
            // The power is worked out once, at the catch. Node is handed over here and again in
            // EndContinueHurt.
            enemy.StartContinueHurt(Node, hitEffect, attackInterival, PowerAgainst(enemy, m_Info.attactPower), m_Info.repelCoefficent, (int)m_Info.type);
            Slow(enemy);
        }
        var boxes = SupplyBoxSpawner.Instance.GetRadiusBoxList(Node.Position, Radius);
        for (var i = boxes.Count - 1; i >= 0; i--)
            boxes[i].Get<SupplyBox>()?.Drop();
    }

    /// <summary>Again and again, since another pit that closes lets him run.</summary>
    private void Slow(Enemy enemy)
    {
        if (m_Info.IsLastForm)
            enemy.StartAbyssStaffSpeedDown(speedDownF);
    }

    /// <summary>With a perk a claw pulls all victims together shortly before the end, and closes.</summary>
    private void Claw(float delta)
    {
        // Opens with 0.7 seconds left and strikes once clawTime passes 0.6, about 0.1 seconds
        // before the pit closes. After the strike clawTime stays above ClawWait, so it cannot
        // strike again until InitData zeroes it.
        if (!Perks.deathGround_bigDamage || m_KeepTime > ClawBefore || clawTime > ClawWait)
            return;
        // True only in the claw's first frame, so the pull is given once and to those caught by
        // then.
        if (clawTime == 0)
        {
            giantClawGo.On = true;
            foreach (var enemy in enemyHash)
                enemy.StrongAdsorbToPosition(Node.Position, ClawPull);
        }
        if ((clawTime += delta) <= ClawWait)
            return;
        var power = (int)MathF.Round(deathBothHurtNul * m_Info.attactPower);
        for (var i = enemyHash.Count - 1; i >= 0; i--)
            Hit(enemyHash[i], PowerAgainst(enemyHash[i], power));
    }

    private void Release()
    {
        for (var i = enemyHash.Count - 1; i >= 0; i--)
            LetGo(i);
    }

    private void LetGo(int at)
    {
        enemyHash[at].EndContinueHurt(Node);
        if (m_Info.IsLastForm)
            enemyHash[at].EndAbyssStaffSpeedDown();
        enemyHash.RemoveAt(at);
    }

    private void Swallow(Node bullet)
    {
        if (isBurn)
            bullets.RemoveBullet(bullet, Node.Position, Radius);
    }

    /// <summary>
    /// Only Special and Boss enemies take the perk's share: with power 50 and deathGround_hurtUp
    /// 0.2 they take 60, others 50.
    /// </summary>
    private static int PowerAgainst(Enemy enemy, int power) =>
        enemy.m_Type is Enums.EnemyType.Special or Enums.EnemyType.Boss ? (int)MathF.Round((1 + Perks.deathGround_hurtUp) * power) : power;
}
