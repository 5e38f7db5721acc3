using System.Numerics;

namespace Tovik.Game;

/// <summary>A crown that circles somebody. It hurts whom it touches and takes shots out of the air. No weapon sends it yet.</summary>
public sealed class Surround_BoringCrown : StrikingBullet
{
    /// <summary>How many times as fast it circles as its row says.</summary>
    public float speedP = 3;

    private Node targetPos = null!;
    private Vector3 dir;

    /// <summary>It begins on the side on which it stands.</summary>
    public void InitData(WeaponSkillInfo info, Node target, float radius) =>
        (m_Info, targetPos, dir) = (info, target, Vector3.Normalize(Node.Position - target.Position) * info.size * radius);

    protected override void OnFrame()
    {
        base.OnFrame();
        if (!GameManager.Instance.IsPlaying || IsGivenBack)
            return;
        dir = Vector3.Transform(dir, Turn.About(m_Info.speed * speedP * GameTime.Delta));
        Node.Position = targetPos.Position + dir;
        Node.Rotation = Turn.Look(-dir);
    }

    protected override void OnTouch(Shape own, Shape other)
    {
        if (other.Node.Up<EnemyBulletBase>() is { isDestroyed: true } shot)
            shot.BulletDie();
        else
            base.OnTouch(own, other);
    }
}
