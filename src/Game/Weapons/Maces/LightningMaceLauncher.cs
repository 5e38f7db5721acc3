namespace Tovik.Game;

/// <summary>Strikes the nearest target with a mace from which lightning jumps on.</summary>
public sealed class LightningMaceLauncher : VolleyLauncher
{
    private static readonly List<Node> Nobody = [];

    /// <summary>How far the first strike reaches.</summary>
    public int attackRadius = 50;

    protected override void OnStep() => Tick(Clock.Step);

    protected override int Shoot()
    {
        var enemy = EnemySpawnerMgr.Instance.GetLightningRecentlyEnemy(Node.Position, attackRadius, Nobody);
        if (SupplyBoxSpawner.Instance.GetMoreNearBox(Node.Position, attackRadius, enemy) is not { } target)
            return 0;
        Take<LightningMace>(Node.Position, Node.Rotation).InitData(info, target);
        PlayShot();
        return 1;
    }
}
