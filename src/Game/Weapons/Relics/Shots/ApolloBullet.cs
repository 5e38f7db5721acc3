/*
 * Counts down from InitData to a single blast at the bolt's own place, then may put a pooled light
 * there. InitData has to be called each time the bolt is taken from the pool, since it resets the
 * clock and the two looks. The strike look doubles as the flag that the blast is done.
 */
namespace Tovik.Game;

/// <summary>A bolt of light: marks its place, strikes it, and may leave light behind.</summary>
public sealed class ApolloBullet : AbstractBullet
{
    public float hurtRadius = 5;

    /// <summary>Seconds until it strikes.</summary>
    public float m_AttackTime = 1;
    public Template lightPatternPrefab = null!;

    /// <summary>What is seen before it strikes, and after.</summary>
    public Node markGo = null!;
    public Node strikeGo = null!;

    private int bulletPower;
    private int lightPatternPower;
    private float waited;

    public void InitData(int power, bool isCreatLight, int lightPower)
    {
        (bulletPower, lightPatternPower, waited) = (power, isCreatLight ? lightPower : 0, 0);
        (markGo.On, strikeGo.On) = (true, false);
    }

    protected override int DamageTo(Enemy enemy, int power) => RelicsSkillSys.Instance.SkillDamage(enemy, power);

    protected override void OnBuilt()
    {
        // Written as a negation so that a missing PoolObject fails too: a comparison with null is
        // false.
        if (!(Get<PoolObject>()?.lifeTime > m_AttackTime))
            throw new FormatException("a bolt of light needs a PoolObject that lives until it has struck");
    }

    protected override void OnFrame()
    {
        // With m_AttackTime 1 and frames of 0.4 seconds, it strikes on the third, at 1.2.
        if (strikeGo.On || (waited += GameTime.Delta) < m_AttackTime)
            return;
        (markGo.On, strikeGo.On) = (false, true);
        Blast(Node.Position, hurtRadius, bulletPower);
        PlayClip();
        if (lightPatternPower == 0)
            return;
        var light = PoolManager.Instance.GetObject(lightPatternPrefab);
        light.Position = Node.Position;
        light.Get<ApolloLightBullet>()!.InitData(lightPatternPower);
    }
}
