namespace Tovik.Benchmarks;

/// <summary>Measures rivals in turns and keeps the best round of each, so that a busy machine spoils no ratio.</summary>
internal static class Turns
{
    private const int Rounds = 4;

    public static (double Milliseconds, long Bytes)[] Best(params Func<(double Milliseconds, long Bytes)>[] rivals)
    {
        var rounds = Enumerable.Range(0, Rounds).Select(_ => Array.ConvertAll(rivals, rival => rival())).ToList();
        return [.. rivals.Select((_, i) => rounds.Min(round => round[i]))];
    }
}
