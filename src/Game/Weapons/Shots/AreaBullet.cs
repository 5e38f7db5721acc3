namespace Tovik.Game;

/// <summary>
/// Hurts enemies for as long as they are inside it. It keeps the list of them itself: while a dialog stands open nobody is
/// told of leaving, yet what goes off must let everybody go, and let nobody go twice.
/// </summary>
public abstract class AreaBullet : AbstractBullet
{
    private readonly List<Enemy> enemyHash = [];

    /// <summary>Lets go of everybody inside and returns to the pool.</summary>
    public void GiveBack()
    {
        Release();
        Recycle();
    }

    public override void OnRefreshInfo(Enums.AttributeType type) => m_Info = WeaponSkillManager.Instance.GetCurWeaponInfo(m_Info.type, 5);

    /// <summary>How much more, as a share, those inside take from everything.</summary>
    protected virtual float Exposes => 0;

    protected virtual void OnEnter(Enemy enemy) => enemy.StartContinueHurt(
        Node, hitEffect, m_Info.attackInterval, m_Info.attactPower, m_Info.repelCoefficent, (int)m_Info.type, exposes: Exposes);

    protected virtual void OnLeave(Enemy enemy) => enemy.EndContinueHurt(Node);

    protected override void OnDisable()
    {
        Release();
        base.OnDisable();
    }

    protected override void OnTouch(Shape own, Shape other)
    {
        if (other.Node.Layer == Layer.Box)
            other.Node.Up<SupplyBox>()?.Drop();
        else if (other.Node.Layer == Layer.Enemy && other.Node.Up<Enemy>() is { } enemy && !enemyHash.Contains(enemy))
        {
            enemyHash.Add(enemy);
            OnEnter(enemy);
        }
    }

    /// <summary>It walked out, or died.</summary>
    protected override void OnTouchEnd(Shape own, Shape other)
    {
        if (other.Node.Up<Enemy>() is { } enemy && enemyHash.Remove(enemy))
            OnLeave(enemy);
    }

    /// <summary>Lets go of everybody inside.</summary>
    protected void Release()
    {
        foreach (var enemy in enemyHash)
            OnLeave(enemy);
        enemyHash.Clear();
    }
}
