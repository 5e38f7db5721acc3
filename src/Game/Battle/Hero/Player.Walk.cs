/*
 * Moves the hero each frame by the stick, a short push and the objects that drag him, and walks
 * him to a boss arena by a tween. Walk applies these in a fixed order: velocity first, then the
 * drags, then the arena's limits. Pushes and drags are only recorded by their methods and take
 * effect in the next Walk; Enter clears both for a new or resumed run.
 */
using System.Numerics;

namespace Tovik.Game;

// Where the hero goes, and what drags or pushes him.
public sealed partial class Player
{
    private const float PushTime = 0.1f;
    private const float CameraTime = 1.5f;

    private readonly List<BeVortexArray> beVortexList = [];
    private Vector2 direction;
    private Vector3 beAttackVelocity;
    private bool isBeAttack;
    private float curBeAttackTime;
    private Tween walkToBoss;

    /// <summary>Units a second at this moment.</summary>
    public float realSpeed_H { get; private set; }

    /// <summary>Throws him back for a moment.</summary>
    public void BeAttackByEnemy(Vector3 dir)
    {
        // The length of dir sets the strength of the push, and height is dropped. A second push
        // replaces the first and restarts its time.
        beAttackVelocity = new(dir.X, 0, dir.Z);
        (isBeAttack, curBeAttackTime) = (true, 0);
    }

    /// <summary>Drags him towards an object until that ends, goes off or lets him go.</summary>
    public void StartBeVortex(Node trans, float speed)
    {
        // One entry for each object: a repeated call neither doubles the pull nor changes its
        // speed.
        if (!beVortexList.Exists(v => v.target == trans))
            beVortexList.Add(new(trans, speed));
    }

    public void EndBeVortex(Node trans) => beVortexList.RemoveAll(v => v.target == trans);

    /// <summary>Walks to the edge of an arena by himself, then makes the call.</summary>
    public void MoveToBossAround(Vector3 centerPos, Action? cb, float distance)
    {
        var from = Node.Position;
        var away = from - centerPos;
        away.Y = 0;
        // From (3, 0, 4) around a centre at zero with distance 10, he goes to (6, 0, 8). Exactly
        // at the centre there is no direction to normalise, so he takes -Z.
        var to = centerPos + (away == Vector3.Zero ? -Vector3.UnitZ : Vector3.Normalize(away)) * distance;
        to.Y = from.Y;
        Node.Rotation = Turn.Look(to - from);
        CrossAnimation(Enums.AnimationClipType.Walk);
        // Speed grows with the arena, 0.66 of its distance a second: 5 units at distance 10 take
        // about 0.76 seconds.
        walkToBoss = Node.Motion().MoveTo(to, Vector3.Distance(from, to) / (distance * 0.66f)).Ease(Ease.Linear).Real().AtEnd(() =>
        {
            cb?.Invoke();
            Node.Rotation = Turn.Look(centerPos - to);
            CrossAnimation(Enums.AnimationClipType.Idle);
        });
        flames?.On = false;
        PlayWindow.Instance?.AnimationPlay(false);
        // The camera gets a box around his goal, the centre and every boss in the enemy list.
        var (low, high) = (Vector3.Min(to, centerPos), Vector3.Max(to, centerPos));
        foreach (var boss in EnemySpawnerMgr.Instance.m_enemyList)
            if (boss.Get<BossBehavior>() != null)
                (low, high) = (Vector3.Min(low, boss.Position), Vector3.Max(high, boss.Position));
        CameraFollow.Instance.MoveToBossAround(low, high, CameraTime);
    }

    /// <summary>The story is over before he has arrived.</summary>
    public void StopWalkToBoss()
    {
        if (walkToBoss.Ended)
            return;
        walkToBoss.Stop();
        CrossAnimation(Enums.AnimationClipType.Idle);
    }

    private void Walk(float delta)
    {
        realSpeed_H = m_Struct.GetMoveSpeed();
        direction = Joystick.Instance?.direction ?? Vector2.Zero;
        var way = new Vector3(direction.X, 0, direction.Y);
        // With the stick at rest he keeps facing where he last went.
        if (way != Vector3.Zero)
            Node.Rotation = Turn.Look(way);
        m_Rigibody.velocity = way * realSpeed_H + beAttackVelocity;
        m_Rigibody.Move(delta);
        // Checked after the move, so the frame that reaches PushTime still pushes: frames of 0.04
        // give three pushed frames.
        if (isBeAttack && (curBeAttackTime += delta) >= PushTime)
            (isBeAttack, beAttackVelocity) = (false, Vector3.Zero);
        // Runs backwards so that RemoveAt doesn't skip an entry.
        for (var i = beVortexList.Count - 1; i >= 0; i--)
        {
            var vortex = beVortexList[i];
            if (!vortex.target.Exists() || !vortex.target.Active)
            {
                beVortexList.RemoveAt(i);
                continue;
            }
            var there = vortex.target.Position with { Y = Node.Position.Y };
            Node.Position = Turn.Toward(Node.Position, there, vortex.speed * delta);
        }
        // Comes last, so that neither a push nor a drag leaves him outside the arena.
        StayInArena();
    }

    private void StayInArena()
    {
        if (!EnemySpawnerMgr.Instance.isBossTime)
            return;
        EnemySpawnerMgr.Instance.BossTimePositionLimit(out var left, out var right, out var up, out var down);
        var at = Node.Position;
        // Math.Clamp throws when a lower limit exceeds the upper one, so left must not pass right,
        // nor down pass up.
        Node.Position = new(Math.Clamp(at.X, left, right), at.Y, Math.Clamp(at.Z, down, up));
    }

    /// <summary>Something that drags him, and how fast.</summary>
    private readonly record struct BeVortexArray(Node target, float speed);
}
