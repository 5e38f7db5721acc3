using System.Numerics;

namespace Tovik.Game;

/// <summary>A point that circles the hero, for a storm to run after. The first one turns against all others.</summary>
public sealed class RotatePosition
{
    private readonly float normalRadius;
    private readonly float rotateSpeedAdd;
    private readonly int way;
    private float distance;
    private float speed;
    private float speedUp = 1;
    private float angle;

    /// <summary>All begin at the same place. The last number counts while the hero walks.</summary>
    public RotatePosition(WeaponSkillInfo info, float radius, int indexId, float rotateAddition)
    {
        (normalRadius, rotateSpeedAdd, way) = (radius, rotateAddition, indexId == 0 ? 1 : -1);
        Refresh(info);
    }

    public Vector3 Position => Player.Instance.Node.Position + Vector3.Transform(new(0, 0, distance), Turn.About(angle));

    public void Refresh(WeaponSkillInfo info) => (distance, speed) = (normalRadius * info.size, info.speed);

    public void OnPlayerMoveState(bool isMove) => speedUp = isMove ? rotateSpeedAdd : 1;

    public void Advance(float delta) => angle += way * speed * speedUp * delta;
}
