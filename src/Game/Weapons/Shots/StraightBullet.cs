using Tovik.Game.Battle;
using Tovik.Game.Core;

namespace Tovik.Game.Weapons;

/// <summary>
/// A shot that flies straight ahead and hurts one target after another, until it has gone through as many as it can or its
/// time is over. Crates count as targets.
/// </summary>
public abstract class StraightBullet : AbstractBullet
{
    /// <summary>Targets that it still passes through; below 0 it is used up.</summary>
    protected int penetrateNum;

    protected int bulletPower;

    public override void OnRefreshInfo(Enums.AttributeType type)
    {
        m_Info = WeaponSkillManager.Instance.GetCurWeaponInfo(m_Info.type, 5);
        bulletPower = PowerOf(m_Info);
    }

    /// <summary>What one hit deals, in hundredths of the hero's attack.</summary>
    protected virtual int PowerOf(WeaponSkillInfo info) => info.attactPower;

    protected virtual void OnEnemy(Enemy enemy)
    {
        Hit(enemy, bulletPower, enemy.Node.Position);
        PlayClip();
    }

    protected virtual void OnBox(SupplyBox box)
    {
        box.Drop();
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
        if (penetrateNum < 0 || !Meets(other.Node))
            return;
        if (penetrateNum < 0)
            OnSpent();
    }

    /// <summary>Hits what it met, if it may; false when it flies on as if nothing had been there.</summary>
    private bool Meets(Node node)
    {
        if (node.Layer == Layer.Enemy && node.Up<Enemy>() is { m_State: not Enemy.EnemyState.Die } enemy)
        {
            if (CheckEnemy(enemy.Node, m_Info.attackInterval))
                return false;
            penetrateNum--;
            OnEnemy(enemy);
            return true;
        }
        if (node.Layer != Layer.Box || node.Up<SupplyBox>() is not { } box || CheckEnemy(box.Node, m_Info.attackInterval))
            return false;
        penetrateNum--;
        OnBox(box);
        return true;
    }
}
