namespace Tovik.Game;

/// <summary>
/// A shot that flies straight ahead and hurts one target after another, until it has gone through as many as it can or its
/// time is over.
/// </summary>
public abstract class StraightBullet : StrikingBullet
{
    /// <summary>Targets that it still passes through; below 0 it is used up.</summary>
    protected int penetrateNum;

    protected int bulletPower;

    public override void OnRefreshInfo(Enums.AttributeType type)
    {
        base.OnRefreshInfo(type);
        bulletPower = PowerOf(m_Info);
    }

    /// <summary>What one hit deals, in hundredths of the hero's attack.</summary>
    protected virtual int PowerOf(WeaponSkillInfo info) => info.attactPower;

    protected override void OnEnemy(Enemy enemy)
    {
        Hit(enemy, bulletPower);
        PlayClip();
    }

    /// <summary>A target took the last of its force.</summary>
    protected virtual void OnSpent() => Recycle();

    protected virtual void Fly(float delta) => Node.Position += Node.Forward * (m_Info.speed * delta);

    protected void Launch(WeaponSkillInfo info)
    {
        m_Info = info;
        penetrateNum = info.penetrate;
        bulletPower = PowerOf(info);
        Get<PoolObject>()!.SetTime(info.duration);
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        Fly(GameTime.Delta);
    }

    protected override void OnTouch(Shape own, Shape other)
    {
        if (penetrateNum >= 0 && Meets(other.Node) && --penetrateNum < 0)
            OnSpent();
    }
}
