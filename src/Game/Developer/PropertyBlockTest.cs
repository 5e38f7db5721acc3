namespace Tovik.Game;

/// <summary>Strews copies of one picture, each in a colour of its own, to see that they are still drawn together.</summary>
public sealed class PropertyBlockTest : Component
{
    public Node template = null!;
    public int count = 100;

    /// <summary>Canvas units for one unit of the patch, which is 16 wide and 8 high.</summary>
    public float unit = 26;

    protected override void OnStart() => GPUInstanceByBlock();

    public void GPUInstanceByBlock()
    {
        for (var i = 0; i < count; i++)
        {
            var copy = template.Copy(template.Parent, true);
            Area.Of(copy).Offset = new(Rand.Float(-8, 8) * unit, Rand.Float(-4, 4) * unit);
            copy.Get<ITinted>()!.Tint = new(Rand.Float(0, 1), Rand.Float(0, 1), Rand.Float(0, 1), 1);
        }
    }
}
