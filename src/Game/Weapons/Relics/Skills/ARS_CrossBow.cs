namespace Tovik.Game;

/// <summary>Two streams of bolts, back to back, that turn round the hero.</summary>
public sealed class ARS_CrossBow : AbstractRelicsSkill
{
    /// <summary>Bolts begin at his edge, so that they meet those who press him.</summary>
    private const float Edge = 2;

    public Template prefab = null!;
    public Node m_firePos = null!;
    public Template? firePrefab;

    /// <summary>Degrees a second.</summary>
    public float rotateAngle = 120;

    private int attackPower;
    private int penetrateAddNum;
    private float shootStepTime;
    private float curAngle;
    private double curShootCd;

    public override int Parameters => 3;

    protected override SoundType? Hum => SoundType.CrossBowWind;

    protected override void Read(List<int> p) => (attackPower, shootStepTime, penetrateAddNum) = (p[0], 1f / p[2], Values(RelicEntry.BoltsPierce).Sum());

    protected override void Begin() => (curAngle, curShootCd) = (0, GameTime.Now + shootStepTime);

    protected override void ActiveUpdate()
    {
        if (GameTime.Now >= curShootCd)
        {
            // Counted from when it was due, so that as many fly at any frame rate.
            curShootCd = Math.Max(curShootCd + shootStepTime, GameTime.Now);
            Shoot(curAngle);
            Shoot(curAngle + 180);
            if (firePrefab != null)
                PoolManager.Instance.GetObject(firePrefab).Position = m_firePos.Position;
        }
        curAngle += rotateAngle * GameTime.Delta;
    }

    private void Shoot(float bearing)
    {
        var bolt = PoolManager.Instance.GetObject(prefab);
        bolt.Rotation = Turn.About(bearing);
        bolt.Position = m_firePos.Position + bolt.Forward * Edge;
        bolt.Get<StromCrossBowBullet>()!.InitData(attackPower, penetrateAddNum);
    }
}
