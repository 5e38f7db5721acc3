using System.Numerics;

namespace Tovik.Game;

/// <summary>The wall of a boss arena: it burns whoever leans on it.</summary>
public sealed class WallCollider : Component
{
    public int attackPower = 3;

    /// <summary>Seconds from one hit to the next.</summary>
    public float collisionInterival = 0.3f;

    private float collisionCd;

    public void InitData(float powHost, Vector3 colliderSize)
    {
        attackPower = (int)MathF.Round(attackPower * powHost);
        Get<Box>()!.size = colliderSize;
    }

    protected override void OnFrame() => collisionCd -= GameTime.Delta;

    protected override void OnTouch(Shape own, Shape other) => Burn(other);

    protected override void OnTouching(Shape own, Shape other) => Burn(other);

    private void Burn(Shape other)
    {
        if (collisionCd > 0 || other.Node.Layer != Layer.Player)
            return;
        collisionCd = collisionInterival;
        Player.Instance.CutHp(attackPower, null, false);
    }
}
