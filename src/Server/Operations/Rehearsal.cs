namespace Tovik.Server;

/// <summary>
/// Plays a login and the first loads on a server of its own, in memory. The first use of each section and reply costs
/// milliseconds; so they are spent while the window opens, not while the player waits.
/// </summary>
internal static class Rehearsal
{
    private static int begun;

    public static void BeginOnce(ServerOptions options)
    {
        if (Interlocked.Exchange(ref begun, 1) == 0)
            Task.Run(() => Play(new ServerOptions(options.Tables, options.Content)));
    }

    private static void Play(ServerOptions options)
    {
        using var server = new GameServer(options);
        var visitor = server.Realm.Visit("rehearsal");
        Wire.Write(new Verdict(visitor.Login).ToAnswer(0, server.Settings.Cipher));
        foreach (var op in Operation.Loads.Append(Op.RedPointCheck))
            Wire.Write(visitor.Try(op).Reply);
    }
}
