namespace Tovik.Game;

/// <summary>What became of a level, for the platform's statistics.</summary>
public enum LevelStatus
{
    Start,
    Success,
    Fail,
}
