namespace Tovik.Game;

/// <summary>
/// Holds every manager that mirrors the account, so that one call drops them all and no player sees what the last one had.
/// A manager that has registered itself somewhere is <see cref="IDisposable"/>.
/// </summary>
public sealed class Mirror
{
    private readonly List<Action> drops = [];

    /// <summary>The manager of the present account, made on first use.</summary>
    public static T Of<T>() where T : class, new() => Global<T>.Value ?? Make<T>();

    /// <summary>Forgets them all; whoever asks next gets a new one.</summary>
    public static void Drop()
    {
        var drops = Global.Of<Mirror>().drops;
        Global<Mirror>.Value = null;
        foreach (var drop in drops)
            drop();
    }

    private static T Make<T>() where T : class, new()
    {
        var manager = Global.Of<T>();
        Global.Of<Mirror>().drops.Add(() =>
        {
            (manager as IDisposable)?.Dispose();
            Global<T>.Value = null;
        });
        return manager;
    }
}
