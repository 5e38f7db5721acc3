namespace Tovik.Game;

/// <summary>A goal of a chain.</summary>
/// <param name="TextId">Says what to do, with a place for the target.</param>
public readonly record struct GoalStep(int Id, int TextId, long Target, AwardClassInfo Award);
