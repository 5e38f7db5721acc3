namespace Tovik.Benchmarks;

/// <summary>Flies back and forth and counts whom it hits.</summary>
internal sealed class Shot(float speed, float edge) : Shuttle(speed, edge)
{
    public int Hits { get; private set; }

    protected override void OnTouch(Shape own, Shape other) => Hits++;
}
