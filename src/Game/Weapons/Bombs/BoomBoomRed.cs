using System.Numerics;

namespace Tovik.Game;

/// <summary>A bomb that charges straight through a few before it blows up; with a perk small ones come out of it.</summary>
public sealed class BoomBoomRed : RollingBomb
{
    private const float Thrown = 10;
    private const int Aside = 30;

    public Template smallBoom = null!;

    /// <summary>What a small one deals, as a share of this one's power.</summary>
    public float hurtMul = 0.3f;

    private int penetrateNum;

    public override void InitData(WeaponSkillInfo info, float hurtPre, bool isDiv)
    {
        base.InitData(info, hurtPre, isDiv);
        penetrateNum = info.penetrate;
    }

    protected override void Fly(float delta)
    {
        Node.Rotation = Turn.Look(targetPos - Node.Position);
        Node.Position = Turn.Toward(Node.Position, targetPos, m_Info.speed * delta);
        if (Vector3.DistanceSquared(Node.Position, targetPos) <= 1)
            Explode();
    }

    protected override void OnTouch(Shape own, Shape other)
    {
        if (m_BoomState != BoomBulletState.Die && Meets(other.Node) && --penetrateNum <= 0)
            Explode();
    }

    /// <summary>Those whom it passes come away with a fright.</summary>
    protected override void OnEnemy(Enemy enemy) { }

    protected override void Explode()
    {
        var (at, ahead) = (Node.Position, Node.Rotation);
        base.Explode();
        for (var i = 0; i < Player.Instance.m_WeaponStruct.boomBoom_divisionNum; i++)
        {
            var small = PoolManager.Instance.GetObject(smallBoom);
            var way = Turn.About((m_Info.num == 0 ? 0 : 360 / m_Info.num) * i + Aside) * ahead;
            (small.Position, small.Rotation, small.Scale) = (at + Vector3.Transform(new(0, 0, Thrown), way), ahead, new(m_Info.size));
            small.Get<RollingBomb>()!.InitData(m_Info, hurtMul, true);
        }
    }
}
