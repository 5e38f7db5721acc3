/*
 * Takes an enemy from its last hit to its removal. Die does everything that happens once: sound,
 * effects, what it leaves and drops, word to the spawner, and the start of the drift. Dissolve
 * then fades the figure frame by frame, and only at its end gives back the death effect and takes
 * the node off the enemy list.
 */
using System.Numerics;

namespace Tovik.Game;

// Its death: what it leaves, what it drops, and how it drifts off while it dissolves.
public sealed partial class Enemy
{
    private const float DissolveTime = 0.6f;
    /// <summary>
    /// Shorter than the dissolving, so the body lies still for the last 0.2 seconds.
    /// </summary>
    private const float DriftTime = 0.4f;
    private const int OrangeGem = 203;
    private const int Chest = 405;
    private const int ModestChest = 404;
    private const float ModestAfter = 100;

    /// <summary>Leaves a cloud of poison, or a blast.</summary>
    public bool isOpenDiePoison;
    public Template? diePoisonPrefab;
    public bool isDieExplsion;
    public Template? dieExplsionPrefab;

    public Template? dieEffect;

    /// <summary>How far the last push throws it.</summary>
    public float dieRepelFl = 0.65f;

    private Node? hitE;
    private bool isDissolving;
    private float dieTime;

    public event Action? OnDieClick;

    public void Die(float repelF = 0)
    {
        // Several hits can kill in one frame; without this, drops and rewards would come twice.
        if (m_State == EnemyState.Die)
            return;
        // A boss without a BossBehavior counts as grand too; only one marked as a part does not.
        var isGrand = IsBoss && Get<BossBehavior>() is not { IsPart: true };
        SoundSys.Instance?.PlaySoundByType(isGrand ? SoundType.BossDie : IsStrong ? SoundType.EnemyDie_Special : SoundType.EnemyDie);
        m_State = EnemyState.Die;
        IsHide = true;
        spasticitySq.Stop();
        realHp = 0;
        // Lifts the pause between numbers, so that TellDamage shows the damage still saved up.
        nextNumber = 0;
        TellDamage();
        var hero = Player.Instance;
        if (isGrand)
            CameraFollow.Instance?.Shake(2.4f, 0.7f);
        else if (IsStrong)
            CameraFollow.Instance?.Shake(0.9f, 0.35f);
        if (IsStrong)
            RelicsSkillSys.Instance.PassiveSkill_KillSpecialUpEnemy();
        if (dieEffect != null)
        {
            hitE = PoolManager.Instance.GetObject(dieEffect, Node);
            hitE.Position = Node.Position;
        }
        if (isOpenDiePoison)
            Leave(diePoisonPrefab, Quaternion.Identity);
        if (isDieExplsion)
            Leave(dieExplsionPrefab, Node.Rotation);
        if (!IsBoss || !EnemySpawnerMgr.Instance.IsLastWaveAndLastBoss())
            Drop();
        if (hero.CheckOneGoldDrop())
            GameInsideData.Instance.AddGameGold(1);
        OnDieClick.Raise();
        if (IsBoss)
            EnemySpawnerMgr.Instance.OnBossFell(this);
        else if (IsStrong)
            EnemySpawnerMgr.Instance.OnEliteFell(this);
        m_CapsuleCollider?.Enabled = false;
        dizzyGo?.On = false;
        lightningChainPalsyEffect?.On = false;
        DropIce();
        (isDissolving, dieTime) = (true, 0);
        // Way gives length 1, or zero if both stand in one place. A push of 10 makes 6.5 units at
        // the default 0.65, and no push makes no drift.
        var drift = Way(Node.Position - m_player.Position) * (dieRepelFl * repelF);
        Node.Motion().MoveTo(Node.Position + drift with { Y = 0 }, DriftTime);
    }

    private void Leave(Template? prefab, Quaternion rotation)
    {
        if (prefab == null)
            return;
        var left = EnemyBulletSpawner.Instance.CreateBullet(prefab);
        (left.Position, left.Rotation) = (Node.Position, rotation);
        // The bullet gets this enemy's attack power, and comes after placing because InitData
        // begins its life.
        left.Get<EnemyBulletBase>()!.InitData(attackPower, Vector3.Zero, Vector2.Zero, this);
    }

    private void Drop()
    {
        var at = Node.Position;
        var early = GameInsideData.Instance.GetCurChapterId == 1 && EnemySpawnerMgr.Instance.timer > ModestAfter;
        foreach (var id in m_EnemyInfo.dropList)
        {
            // Each gem in this range rolls for itself, so one enemy can drop both kinds.
            if (id is >= 301 and <= 309 && Player.Instance.CheckOrangeExpDrop())
                EnemyDropSpawner.Instance.SpawnerDrop_Item(OrangeGem, at);
            else
                EnemyDropSpawner.Instance.SpawnerDrop(id == Chest && early ? ModestChest : id, at);
        }
    }

    /// <summary>Runs on while dialogs are open, so that nothing half gone is left standing.</summary>
    private void Dissolve(float delta)
    {
        if (!isDissolving)
            return;
        // The larger value wins, so one killed while still taking shape is not made whole first:
        // at 0.7 this step changes nothing until 0.42 seconds have passed.
        mode.dissolve = MathF.Max(mode.dissolve, MathF.Min(1, (dieTime += delta) / DissolveTime));
        if (dieTime < DissolveTime)
            return;
        isDissolving = false;
        if (hitE != null)
            PoolManager.Instance.RecycleObject(hitE);
        // Forgotten once recycled, or a later death without an effect would recycle it again.
        hitE = null;
        EnemySpawnerMgr.Instance.RemoveEnemyList(Node);
    }
}
