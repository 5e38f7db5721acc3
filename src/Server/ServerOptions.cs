namespace Tovik.Server;

/// <summary>What a server is made of.</summary>
/// <param name="Tables">The built-in tables. A newer bundle that the server publishes goes before them.</param>
/// <param name="Content">The content folder, whose "server" holds the bulletin and the tuning file.</param>
/// <param name="Home">The player's folder, in which the server keeps its own; without one nothing touches the disk.</param>
public sealed record ServerOptions(ConfigTables Tables, string Content, string? Home = null)
{
    public ServerClock Clock { get; init; } = new();
    public Chance Chance { get; init; } = new();

    /// <summary>Opens the operations that add items, wipe an account or move the clock, and logs each operation.</summary>
    public bool Developer { get; init; }

    /// <summary>Takes free ports when those of the last start are in use: right where the only game is the one that starts the server.</summary>
    public bool MayChangePorts { get; init; }

    /// <summary>Gets each line and whether it tells of a failure, on any thread.</summary>
    public Action<bool, string> Log { get; init; } = (_, _) => { };
}
