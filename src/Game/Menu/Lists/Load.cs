namespace Tovik.Game;

/// <summary>When a list is fetched without a press.</summary>
[Flags]
public enum LoadTime
{
    /// <summary>The login tells it, and after that some rewards change it.</summary>
    OnlyAsked = 0,

    /// <summary>When the scene starts, and after a new login.</summary>
    Start = 1,

    /// <summary>Each time that the menu is shown, since a run may have changed it.</summary>
    Menu = 2,
}

/// <summary>A list of the account that the login doesn't tell.</summary>
/// <param name="LeadsTo">The screen for which it is fetched.</param>
/// <param name="Fill">Takes the body of the answer.</param>
/// <param name="ForRun">A run needs it, and waits for it for a while.</param>
public sealed record Load(Op Op, Destination LeadsTo, LoadTime When, Func<Call> Call, Action<string> Fill, bool ForRun = false)
{
    /// <summary>Before that stage is passed nobody asks for it.</summary>
    public int After { get; init; }

    public static Load Of<TReply>(Destination leadsTo, LoadTime when, Func<Call<TReply>> call, Action<TReply> fill, bool forRun = false) where TReply : Reply =>
        new(call().Op, leadsTo, when, call, body => fill(Wire.Read<TReply>(body)), forRun);
}
