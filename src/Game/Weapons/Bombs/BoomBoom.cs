using System.Numerics;

namespace Tovik.Game;

/// <summary>A bomb that curves towards its victim and blows up at the first touch.</summary>
public sealed class BoomBoom : RollingBomb
{
    private float moveTime;

    public override void InitData(WeaponSkillInfo info, float hurtPre, bool isDiv)
    {
        base.InitData(info, hurtPre, isDiv);
        moveTime = 0;
    }

    protected override void Fly(float delta)
    {
        if (Target is not { m_State: not Enemy.EnemyState.Die })
            Search();
        var way = targetPos - Node.Position;
        // It waits where the enemy was, or it would tremble there.
        if (way.Length() <= m_Info.speed * delta)
        {
            Node.Position = targetPos;
            return;
        }
        moveTime += delta * MathF.Max(0.5f, 3 * (1 - 0.001f * way.LengthSquared()) + 1);
        Node.Rotation = Quaternion.Slerp(Node.Rotation, Turn.Look(way), MathF.Min(moveTime, 1));
        Node.Position += Node.Forward * (m_Info.speed * delta);
    }

    protected override void OnTouch(Shape own, Shape other)
    {
        if (m_BoomState != BoomBulletState.Die && Meets(other.Node))
            Explode();
    }
}
