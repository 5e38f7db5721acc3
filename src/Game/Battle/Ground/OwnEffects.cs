namespace Tovik.Game;

/// <summary>The hero's effects are fainter than what can hurt him, and fainter still while a boss lives.</summary>
public sealed class OwnEffects : Component
{
    private const float PerSecond = 0.5f;

    public float usual = 0.85f;
    public float withBoss = 0.5f;

    protected override void OnFrame()
    {
        var drawn = World.Current.Drawn;
        var step = PerSecond * RealTime.Delta;
        drawn.Faintness += Math.Clamp((EnemySpawnerMgr.Instance.isBossTime ? withBoss : usual) - drawn.Faintness, -step, step);
    }
}
