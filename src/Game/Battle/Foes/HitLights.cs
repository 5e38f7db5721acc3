namespace Tovik.Game;

/// <summary>How many hits light up at a time. In a crowd nobody could tell more of them apart, and they cost more to draw than the crowd.</summary>
internal sealed class HitLights
{
    private const int Most = 40;

    /// <summary>Seconds for which one is seen.</summary>
    private const float Lasting = 0.35f;

    private readonly double[] ends = new double[Most];
    private int oldest;

    /// <summary>Whether one more may light up.</summary>
    public bool Take()
    {
        if (GameTime.Now < ends[oldest])
            return false;
        ends[oldest] = GameTime.Now + Lasting;
        oldest = (oldest + 1) % Most;
        return true;
    }
}
