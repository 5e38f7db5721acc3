namespace Tovik.Benchmarks;

/// <summary>A stage, how often its players should win it, and a run on it: with which luck, and whether the hero can fall.</summary>
internal sealed record Trial(StageInfo Stage, float Wanted, Func<int, bool, TrialRun> Play);
