namespace Tovik.Game;

/// <summary>The farther away the nearest enemy, the slower he walks.</summary>
internal sealed class Loneliness(float maxAloneCutPercent) : RepeatingPerk("AloneSlownDown", 0.1f)
{
    private const float Near = 10;
    private const float Far = 40;

    protected override void Act()
    {
        var distance = Math.Clamp(EnemySpawnerMgr.Instance.CaulateMinDistanceEnemy(Hero.Node.Position), Near, Far);
        Stats.speedDown_AloneSlown = 1 - maxAloneCutPercent * (distance - Near) / (Far - Near);
    }
}
