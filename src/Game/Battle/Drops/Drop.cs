using System.Numerics;

namespace Tovik.Game;

/// <summary>Something on the ground that flies to the hero, faster and faster, once he has come near.</summary>
public abstract class Drop : Component
{
    private const float HopTime = 0.3f;
    private const float HopHeight = 2;
    private const float FirstSize = 0.5f;

    public float flySpeed_start = 30;
    public float flySpeed_max = 50;

    /// <summary>Units a second by which it grows faster each second.</summary>
    public float acceleration = 20;

    private Action? land;
    private float realSpeed;

    /// <summary>It is on its way to the hero.</summary>
    public bool isTrigger { get; protected set; }

    /// <summary>It has hopped out and lies still.</summary>
    protected bool isDown { get; private set; }

    protected static Vector3 Hero => Player.Instance.Node.Position;

    protected bool IsNear
    {
        get
        {
            var reach = EnemyDropSpawner.Instance.CollectRadius;
            return Vector3.DistanceSquared(Node.Position, Hero) <= reach * reach;
        }
    }

    protected void Lie()
    {
        (isTrigger, isDown) = (false, false);
        realSpeed = flySpeed_start;
    }

    /// <summary>Leaps up from where it stands and grows; only then can it be taken.</summary>
    protected void Hop()
    {
        Lie();
        var at = Node.Position;
        Node.Scale = new(FirstSize);
        Node.Motion().MoveAlong([at, at + new Vector3(0, HopHeight, 0), at], HopTime).Ease(Ease.InCubic)
            .With().ScaleTo(1, HopTime)
            .AtEnd(land ??= Land);
    }

    protected virtual void Land() => isDown = true;

    /// <summary>Goes on towards the hero; true when it has reached him.</summary>
    protected bool Fly()
    {
        var delta = GameTime.Delta;
        var hero = Hero;
        Node.Position = Turn.Toward(Node.Position, hero, realSpeed * delta);
        realSpeed = MathF.Min(realSpeed + acceleration * delta, flySpeed_max);
        var reach = flySpeed_max * delta;
        return Vector3.DistanceSquared(Node.Position, hero) <= reach * reach;
    }
}
