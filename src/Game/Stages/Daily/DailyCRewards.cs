namespace Tovik.Game;

/// <summary>A box of today's challenge.</summary>
public sealed class DailyCRewards
{
    public int id;

    /// <summary>A <see cref="DailyBoxState"/>.</summary>
    public int state;
}
