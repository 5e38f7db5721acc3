/*
 * Drops one meteorite per interval at a random place within the radius, moving on a quarter of the
 * circle each time, and hands the stone to MeteoriteBullet for its fall and blast.
 */
namespace Tovik.Game;

/// <summary>A shower of meteorites around its place, one quarter after the other.</summary>
public sealed class Prop_Meteorite : Component
{
    private const float FallHeight = 100;

    public float radius = 60;
    public float intervalTime = 0.2f;
    public Template? smallMeteoritePrefab;

    private float cd;
    private int quadrantIndex;

    protected override void OnFrame()
    {
        if (!GameManager.Instance.IsPlaying || (cd += GameTime.Delta) < intervalTime)
            return;
        cd = 0;
        if (smallMeteoritePrefab != null)
        {
            // Index 0 covers -180 to -90 degrees, 1 covers 90 to 180, 2 covers 0 to 90 and 3
            // covers -90 to 0.
            var least = quadrantIndex switch { 0 => -180, 1 => 90, 2 => 0, _ => -90 };
            var stone = PoolManager.Instance.GetObject(smallMeteoritePrefab);
            var place = Node.Position + StageBounds.Direction(Rand.Float(least, least + 90)) * Rand.Float(0, radius);
            stone.Position = place with { Y = FallHeight };
            stone.Get<MeteoriteBullet>()!.InitData();
        }
        quadrantIndex = (quadrantIndex + 1) % 4;
    }
}
