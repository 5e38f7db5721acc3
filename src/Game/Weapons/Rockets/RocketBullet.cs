namespace Tovik.Game;

/// <summary>A rocket: it hurts what it passes through and blows up at the next target, or where its fuel ends.</summary>
public sealed class RocketBullet : AbstractBullet
{
    public Template explosionParticles = null!;

    private Action<Node>? ExplsionCallBack;
    private int penerateNumber;
    private float hurtPercent = 1;
    private float timeCount;

    /// <summary>It blew up: nothing meets it any more.</summary>
    private bool isTrigger = true;

    /// <summary>The share goes for what it touches; its blast has the full force. The call comes after a last form's blast.</summary>
    public void InitData(WeaponSkillInfo info, float hurtShare, Action<Node>? exploded)
    {
        (m_Info, hurtPercent, ExplsionCallBack) = (info, hurtShare, exploded);
        (penerateNumber, timeCount, isTrigger) = (info.penetrate, 0, false);
    }

    public override void OnRefreshInfo(Enums.AttributeType type)
    {
        if (!isTrigger)
            m_Info = WeaponSkillManager.Instance.GetCurWeaponInfo(m_Info.type, 5);
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (isTrigger || !GameManager.Instance.IsPlaying)
            return;
        var delta = GameTime.Delta;
        Node.Position += Node.Forward * (m_Info.speed * delta);
        timeCount += delta;
        if (timeCount >= m_Info.duration)
            Explode();
    }

    protected override void OnTouch(Shape own, Shape other)
    {
        var node = other.Node;
        if (isTrigger || node.Layer != Layer.Enemy && node.Layer != Layer.Box)
            return;
        if (--penerateNumber < 0)
        {
            Explode();
            return;
        }
        if (node.Up<Enemy>() is { } enemy)
        {
            if (enemy.m_State != Enemy.EnemyState.Die)
                Hit(enemy, (int)MathF.Round(hurtPercent * m_Info.attactPower));
        }
        else
            node.Up<SupplyBox>()?.Drop();
        PlayClip();
    }

    private void Explode()
    {
        isTrigger = true;
        var blast = PoolManager.Instance.GetObject(explosionParticles);
        (blast.Position, blast.Rotation, blast.Scale) = (Node.Position, System.Numerics.Quaternion.Identity, new(m_Info.size));
        blast.Get<RocketBulletExplosion>()!.InitData(m_Info);
        if (m_Info.IsLastForm)
            ExplsionCallBack?.Invoke(Node);
        Recycle();
    }
}
