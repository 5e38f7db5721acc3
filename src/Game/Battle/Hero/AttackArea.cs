namespace Tovik.Game;

/// <summary>Knows which enemies and crates stand in it. Nobody asks it yet: weapons aim by the hero's <see cref="AttackQueue"/>.</summary>
public sealed class AttackArea : Component
{
    public List<Node> enemys { get; } = [];

    protected override void OnTouch(Shape own, Shape other)
    {
        if (other.Node.Layer is Layer.Enemy or Layer.Box)
            enemys.Add(other.Node);
    }

    protected override void OnTouchEnd(Shape own, Shape other) => enemys.Remove(other.Node);
}
