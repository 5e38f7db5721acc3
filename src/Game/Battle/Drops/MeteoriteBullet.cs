/*
 * Drops a pooled stone to height 0, then deals its blast, shows the effect, plays the sound and
 * recycles itself. InitData must come after the stone is placed, as the fall starts from where the
 * node is then.
 */
namespace Tovik.Game;

/// <summary>A stone that falls from the sky and bursts on the ground.</summary>
public sealed class MeteoriteBullet : AbstractBullet
{
    private const float FallTime = 0.5f;
    private const int Level = 6;

    /// <summary>In hundredths of the hero's attack.</summary>
    public int attactPower = 200;
    public float repelCoefficent = 30;
    public float m_ExplosionRadius = 5;
    public Template? boomEffect;

    private Action? burst;
    private Tween sq;

    protected override void OnWake() => m_Info = new() { level = Level, repelCoefficent = repelCoefficent };

    public void InitData()
    {
        // A fall left over from an earlier use would otherwise burst the reused stone too soon.
        sq.Stop();
        sq = Node.Motion().MoveYTo(0, FallTime).Ease(Ease.InSine).AtEnd(burst ??= Burst);
    }

    private void Burst()
    {
        Blast(Node.Position, m_ExplosionRadius, attactPower);
        if (boomEffect != null)
            PoolManager.Instance.GetObject(boomEffect).Position = Node.Position;
        PlayClip();
        Recycle();
    }
}
