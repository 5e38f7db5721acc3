using System.Numerics;

namespace Tovik.Game;

/// <summary>A shot that bounces off the edges of the arena, and may burst into more at its end.</summary>
public sealed class BossBulllet : FlyingShot
{
    private const float Height = 1.5f;

    public bool isDivision;
    public int divisionNum = 4;
    public Template? divisionBulletPrefab;

    protected override void Steer(float delta)
    {
        // The shots of ordinary enemies, and pieces of others, know no arena.
        if (m_Bound == Vector2.Zero)
            return;
        var (from, ahead) = (Node.Position - m_Center, Node.Forward);
        var next = new Vector3(Inward(from.X, m_Bound.X / 2, ahead.X), ahead.Y, Inward(from.Z, m_Bound.Y / 2, ahead.Z));
        if (next != ahead)
            Node.Rotation = Turn.Look(next);
    }

    protected override void Expire()
    {
        if (isDivision && divisionBulletPrefab != null)
            for (var i = 0; i < divisionNum; i++)
            {
                var piece = EnemyBulletSpawner.Instance.CreateBullet(divisionBulletPrefab);
                (piece.Position, piece.Rotation) = (Node.Position with { Y = Height }, Turn.About(360f / divisionNum * i));
                piece.Get<EnemyBulletBase>()!.InitData(attackPower, Vector3.Zero, Vector2.Zero, m_Enemy);
            }
        BulletDie();
    }

    private static float Inward(float at, float edge, float way) => at <= -edge ? MathF.Abs(way) : at >= edge ? -MathF.Abs(way) : way;
}
