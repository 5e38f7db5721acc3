namespace Tovik.Game;

/// <summary>Hurts what it touches, and the same target again only after a while. Crates count as targets.</summary>
public abstract class StrikingBullet : AbstractBullet
{
    public override void OnRefreshInfo(Enums.AttributeType type) => m_Info = WeaponSkillManager.Instance.GetCurWeaponInfo(m_Info.type, 5);

    protected override void OnTouch(Shape own, Shape other) => Meets(other.Node);

    /// <summary>Hits what it met, if it may; false when it goes on as if nothing had been there.</summary>
    protected bool Meets(Node node)
    {
        if (node.Layer == Layer.Enemy && node.Up<Enemy>() is { m_State: not Enemy.EnemyState.Die } enemy)
        {
            if (CheckEnemy(enemy.Node, m_Info.attackInterval))
                return false;
            OnEnemy(enemy);
            return true;
        }
        if (node.Layer != Layer.Box || node.Up<SupplyBox>() is not { } box || CheckEnemy(box.Node, m_Info.attackInterval))
            return false;
        OnBox(box);
        return true;
    }

    protected virtual void OnEnemy(Enemy enemy)
    {
        Hit(enemy, m_Info.attactPower);
        PlayClip();
    }

    protected virtual void OnBox(SupplyBox box)
    {
        box.Drop();
        PlayClip();
    }
}
