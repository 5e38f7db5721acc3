/*
 * Keeps a cone of fire on the hero and burns what is inside it at a fixed interval. InitData
 * lights it and restarts both timers, so one instance serves cast after cast. OnFrame then follows
 * the hero, and either puts the fire out or lets Burn strike. The launcher reads IsBurning and
 * holds its own timer until it turns false.
 */
namespace Tovik.Game;

/// <summary>A breath of fire where the hero looks. It is kept for the next time.</summary>
public sealed class Magical_Flame : AbstractBullet
{
    /// <summary>Degrees of what it burns, and how far it reaches.</summary>
    public float angle = 60;
    public float length = 10;

    /// <summary>Seconds between two burns.</summary>
    public float attackInterival = 0.2f;

    public Node fire = null!;

    private readonly Sector sector = new();
    private float damageUpPre;
    private float lifeTime;
    private float hurtCd;

    public bool IsBurning { get; private set; }

    public void InitData(WeaponSkillInfo info, float _damageUp)
    {
        m_Info = info;
        damageUpPre = _damageUp;
        lifeTime = 0;
        hurtCd = 0;
        Node.Scale = new(info.size);
        IsBurning = fire.On = true;
        Follow();
    }

    public override void OnRefreshInfo(Enums.AttributeType type) => m_Info = WeaponSkillManager.Instance.GetCurWeaponInfo(m_Info.type, 5);

    protected override void OnDisable()
    {
        IsBurning = false;
        base.OnDisable();
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (!IsBurning || !GameManager.Instance.IsPlaying)
            return;
        Follow();
        // The end is tested first, so the frame in which the time runs out does not burn any more.
        if ((lifeTime += GameTime.Delta) >= m_Info.duration)
            IsBurning = fire.On = false;
        else if ((hurtCd += GameTime.Delta) >= attackInterival)
            Burn();
    }

    private void Follow() => (Node.Position, Node.Rotation) = (Player.Instance.Node.Position, Player.Instance.Node.Rotation);

    private void Burn()
    {
        // Set to zero instead of reduced by the interval, so a long frame gives one burn and its
        // surplus is dropped.
        hurtCd = 0;
        // With attactPower 20 and damageUpPre 0.25 this is 20 + 5 = 25.
        var power = m_Info.attactPower + (int)MathF.Round(m_Info.attactPower * damageUpPre);
        foreach (var shape in sector.Search(Node, length * m_Info.size, angle))
            if (shape.Node.Up<Enemy>() is { } enemy)
                Hit(enemy, power);
            else
                shape.Node.Up<SupplyBox>()?.Drop();
        PlayClip();
    }
}
