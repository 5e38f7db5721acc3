using System.Numerics;

namespace Tovik.Game;

/// <summary>A ball that bounces off whatever it meets, off walls and off the edges of the screen, if it can towards somebody.</summary>
public sealed class FootBall : StraightBullet
{
    private const float Sight = 60;

    /// <summary>Cosine of the 30 degrees to either side in which it looks for somebody.</summary>
    private const float Bend = 0.8660254f;

    public void InitData(WeaponSkillInfo info, int addNum)
    {
        Launch(info);
        penetrateNum += addNum;
    }

    protected override void Fly(float delta)
    {
        var direction = Node.Forward;
        if (ScreenEdge.TurnsBack(Node.Position, ref direction))
            Node.Rotation = Turn.Look(DirectionChange(direction));
        base.Fly(delta);
    }

    protected override void OnTouch(Shape own, Shape other)
    {
        if (penetrateNum < 0)
            return;
        if (other.Node.Layer != Layer.Wall)
        {
            if (!Meets(other.Node))
                return;
            penetrateNum--;
        }
        ChangeDirection(other.Nearest(Node.Position));
        if (penetrateNum < 0)
            OnSpent();
    }

    private void ChangeDirection(Vector3 hitPos)
    {
        var normal = (Node.Position - hitPos) with { Y = 0 };
        var way = normal == Vector3.Zero ? -Node.Forward : Vector3.Reflect(Node.Forward, Vector3.Normalize(normal));
        Node.Rotation = Turn.Look(DirectionChange(way with { Y = 0 }));
    }

    /// <summary>The way to somebody who stands about there, else straight on.</summary>
    private Vector3 DirectionChange(Vector3 dir)
    {
        var (at, length, enemies) = (Node.Position, dir.Length(), EnemySpawnerMgr.Instance.m_enemyList);
        // The last one of the list is taken, so the search begins there.
        for (var i = enemies.Count - 1; i >= 0; i--)
        {
            var way = enemies[i].Position - at;
            if (way.LengthSquared() > Sight * Sight)
                continue;
            way.Y = 0;
            if (Vector3.Dot(dir, way) >= Bend * length * way.Length() && enemies[i].Get<Enemy>()!.m_State != Enemy.EnemyState.Die)
                return way;
        }
        return dir;
    }
}
