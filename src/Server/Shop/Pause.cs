namespace Tovik.Server;

/// <summary>A wait that goes on while nobody plays.</summary>
public sealed class Pause
{
    public DateTimeOffset until;

    public void Begin(Turn turn, int seconds) => until = turn.Now.AddSeconds(seconds);

    /// <summary>The seconds left, rounded up, so that the game is never ready before the server.</summary>
    /// <param name="whole">No pause lasts longer, also after the clock was set back.</param>
    public int Left(Turn turn, int whole)
    {
        if (until > turn.Now.AddSeconds(whole))
            Begin(turn, whole);
        return Math.Max(0, (int)Math.Ceiling((until - turn.Now).TotalSeconds));
    }
}
