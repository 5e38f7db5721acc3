using System.Numerics;

namespace Tovik.Game;

/// <summary>What an enemy was turned into. It runs away and is soon gone, the sooner the more it is held back.</summary>
public sealed class Sheep : Component
{
    private const float HeldBack = 10;

    public float moveSpeed = 15;

    /// <summary>Share of its life that a second of free running costs.</summary>
    public float bloodLossSpeed = 0.5f;

    private float curBloodF = 1;
    private Vector3 lastPos;
    private float baseLength;

    public void InitData(Vector3 dir) => (Node.Rotation, lastPos, curBloodF, baseLength) = (Turn.Look(dir), Node.Position, 1, 0);

    protected override void OnFrame()
    {
        if (curBloodF <= 0 || !GameManager.Instance.IsPlaying)
            return;
        var missed = baseLength > 0 ? MathF.Max(0, 1 - Vector3.DistanceSquared(lastPos, Node.Position) / baseLength) : 0;
        if ((curBloodF -= GameTime.Delta * bloodLossSpeed * (1 + HeldBack * missed)) <= 0)
        {
            PoolManager.Instance.RecycleObject(Node);
            return;
        }
        var step = moveSpeed * GameTime.Delta;
        (lastPos, baseLength) = (Node.Position, step * step);
        Node.Position = (lastPos + Node.Forward * step) with { Y = 0 };
    }
}
