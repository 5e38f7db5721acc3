using Tovik.Samples;

namespace Tovik.Tests;

/// <summary>The simulated player as he comes to each stage. His life is lived once for all tests.</summary>
internal static class Grown
{
    private static readonly Lazy<List<Arrival>> Lived = new(() =>
    {
        Library.Open(typeof(Player).Assembly);
        return [.. Life.Arrivals()];
    });

    public static IReadOnlyList<Arrival> All => Lived.Value;

    public static Arrival At(int stage) => All[stage - 1];
}
