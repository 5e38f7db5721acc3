using System.Numerics;

namespace Tovik.Game;

/// <summary>A shot that bends towards the hero.</summary>
public sealed class BossTrackingBullet : FlyingShot
{
    public float keepTime = 5;

    /// <summary>Degrees that it can turn in a second.</summary>
    public float angleSpeed = 60;

    protected override float FlightTime => keepTime;

    protected override void Steer(float delta)
    {
        var side = Vector3.Cross(Node.Forward, Hero.Node.Position - Node.Position).Y;
        if (side != 0)
            Node.Rotation *= Turn.About(MathF.Sign(side) * angleSpeed * delta);
    }
}
