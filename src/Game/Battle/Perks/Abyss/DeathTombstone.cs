namespace Tovik.Game;

/// <summary>A stone out of the sky. It hurts one enemy where it lands, and breaks every crate there.</summary>
public sealed class DeathTombstone : AbstractBullet
{
    public float hurtRadius = 2;

    /// <summary>Seconds until it lands.</summary>
    public float m_AttackTime = 1;

    /// <summary>The crack and the dust, off until then.</summary>
    public Node landedGo = null!;

    private readonly List<Shape> under = [];
    private int bulletPower;
    private float wait;

    public void InitData(int power) => (bulletPower, wait, landedGo.On) = (power, m_AttackTime, false);

    protected override void OnFrame()
    {
        if (wait > 0 && GameManager.Instance.IsPlaying && (wait -= GameTime.Delta) <= 0)
            Explsion();
    }

    private void Explsion()
    {
        var touch = World.Current.Touch;
        if (touch.Sphere(Node.Position, hurtRadius, 1u << Layer.Enemy, under) is [var first, ..])
            first.Node.Up<Enemy>()?.EnemyHit(bulletPower, hitEffect, 0);
        foreach (var box in touch.Sphere(Node.Position, hurtRadius, 1u << Layer.Box, under))
            box.Node.Up<SupplyBox>()?.Drop();
        landedGo.On = true;
        PlayClip();
    }
}
