/*
 * Steers an orb at a target node and bursts it on contact or on arrival. Fly refreshes the
 * target's position, turns the orb and then lets the base class move it. Explode is shared by
 * enemies, boxes and arrival, and deals its damage through Blast.
 */
using System.Numerics;

namespace Tovik.Game;

/// <summary>An orb that curves towards its target, the sharper the nearer it is, and bursts at whatever it meets.</summary>
public sealed class Magical_FlyBomb : SpellShot
{
    public float entryBoomRadius = 3;
    public Template? boomEffect;

    private Node? targetTrans;
    private Vector3 targetPos;
    private float moveTime;

    public void InitData(WeaponSkillInfo info, Node target, float _damageUp)
    {
        (targetTrans, moveTime) = (target, 0);
        Launch(info, _damageUp);
    }

    protected override void Fly(float delta)
    {
        if (penetrateNum < 0)
            return;
        // Once the target is gone, the orb flies on to the last place seen. Taking the orb's own
        // height keeps the flight level.
        if (targetTrans.Exists())
            targetPos = targetTrans.Position with { Y = Node.Position.Y };
        var distance = Vector3.DistanceSquared(Node.Position, targetPos);
        // The turn gains weight faster when near: a squared distance of 1000 or more counts time
        // once, 500 three times, 0 five times.
        moveTime += delta * MathF.Max(1, 4 * (1 - 0.001f * distance) + 1);
        Node.Rotation = Quaternion.Slerp(Node.Rotation, Turn.Look(targetPos - Node.Position), MathF.Min(moveTime, 1));
        base.Fly(delta);
        if (Vector3.DistanceSquared(Node.Position, targetPos) > 1)
            return;
        Explode();
        // Arrival is no strike, so the orb marks itself as spent here; the check at the top then
        // stops a second burst.
        penetrateNum = -1;
        OnSpent();
    }

    protected override void OnEnemy(Enemy enemy)
    {
        Explode();
        PlayClip();
    }

    protected override void OnBox(SupplyBox box)
    {
        base.OnBox(box);
        Explode();
    }

    private void Explode()
    {
        if (boomEffect != null)
            PoolManager.Instance.GetObject(boomEffect).Position = Node.Position;
        Blast(Node.Position, entryBoomRadius * m_Info.size, bulletPower);
    }
}
