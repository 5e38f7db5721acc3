namespace Tovik.Game;

/// <summary>
/// A mace whose lightning strikes a target at once and jumps from it to others, nobody twice. The mace itself stays for a
/// moment, and whoever runs into it is hit too.
/// </summary>
public sealed class LightningMace : StraightBullet
{
    public Template bigChain = null!;
    public Template smallChain = null!;

    /// <summary>Seconds for which a bolt is seen.</summary>
    public float lightningKeepTime = 0.2f;

    /// <summary>How far a jump reaches at size 1, and what it deals as a share of the strike.</summary>
    public float lightRadius = 15;
    public float hurtPercent = 0.6f;

    private readonly List<Node> removeList = [];

    public void InitData(WeaponSkillInfo info, Node targetEnemy)
    {
        Launch(info);
        removeList.Clear();
        var (from, reach) = (Player.Instance.Node.Position, lightRadius * info.size);
        from = Strike(targetEnemy, bigChain, from, bulletPower);
        for (var jumps = Player.Instance.m_WeaponStruct.lightningChain_num + info.penetrate - 1; jumps > 0; jumps--)
        {
            var enemy = EnemySpawnerMgr.Instance.GetLightningRecentlyEnemy(from, reach, removeList);
            if (SupplyBoxSpawner.Instance.GetMoreNearBox(from, reach, enemy) is not { } next)
                return;
            from = Strike(next, smallChain, from, (int)MathF.Round(hurtPercent * bulletPower));
            PlayClip();
        }
    }

    protected override void Fly(float delta) { }

    /// <summary>Returns where the next jump begins.</summary>
    private System.Numerics.Vector3 Strike(Node target, Template bolt, System.Numerics.Vector3 from, int damage)
    {
        var start = removeList.Count > 0 ? removeList[^1] : Player.Instance.Node;
        removeList.Add(target);
        var at = target.Position;
        PoolManager.Instance.GetObject(bolt).Get<LightningChain>()!.InitData(lightningKeepTime, start, from, target);
        if (target.Get<Enemy>() is { } enemy)
        {
            Hit(enemy, damage);
            enemy.EnterLightningChain((int)m_Info.type);
        }
        else
            target.Get<SupplyBox>()?.Drop();
        return at;
    }
}
