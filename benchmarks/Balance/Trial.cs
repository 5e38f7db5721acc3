namespace Tovik.Benchmarks;

/// <summary>A stage, how often its players should win it, and a run on it: with which luck, and whether the hero can fall.</summary>
internal sealed record Trial(StageInfo Stage, float Wanted, Func<int, bool, TrialRun> Play)
{
    /// <summary>What makes a challenge hard, and how to make it so many times as hard. A challenge is fought on the waves of a main stage, which stay as they are.</summary>
    public (string Name, Action<float> Multiply)? Handicap { get; init; }
}
