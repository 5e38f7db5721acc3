using System.Numerics;

namespace Tovik.Game;

/// <summary>A green spark that leaves a victim and finds the hero, however he runs.</summary>
public sealed class LifeSpark : Component
{
    private const float Chest = 3;

    public float speed = 12;

    /// <summary>Units a second by which it gets faster each second.</summary>
    public float haste = 160;

    private float age;
    private bool isHome;

    protected override void OnEnable() => (age, isHome) = (0, false);

    protected override void OnFrame()
    {
        if (isHome || Global<Player>.Value is not { } hero)
            return;
        var goal = hero.Node.Position with { Y = Chest };
        age += GameTime.Delta;
        Node.Position = Turn.Toward(Node.Position, goal, (speed + haste * age) * GameTime.Delta);
        if (isHome = Vector3.DistanceSquared(Node.Position, goal) < 1)
            PoolManager.Instance.RecycleObject(Node);
    }
}
