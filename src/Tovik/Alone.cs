/*
 * Runs the game server by itself and blocks the calling thread until SIGINT or SIGTERM arrives.
 * The handler only sets an event; the waiting thread then wakes and disposes the server on its way
 * out.
 */
using System.Runtime.InteropServices;
using Tovik.Server;

namespace Tovik;

/// <summary>The server without a game.</summary>
internal static class Alone
{
    /// <summary>Serves until the program is told to end.</summary>
    public static void Serve(bool developer)
    {
        using var told = new ManualResetEventSlim();
        using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, End);
        using var terminate = PosixSignalRegistration.Create(PosixSignal.SIGTERM, End);
        using var server = GameServer.Open(new ServerOptions(ConfigAssetsMgr.BuiltIn, Library.Folder, Home.Folder)
        {
            Developer = developer,
            Log = Terminal.Write,
        });
        Terminal.Write(false, $"Serving at {server.Settings.httpServer} until Ctrl+C. To play here: ./play --join \"{ServerFolder.SettingsIn(Home.Folder)}\"");
        told.Wait();

        void End(PosixSignalContext signal)
        {
            // Without this the signal's default handling would end the process before the server
            // is disposed.
            signal.Cancel = true;
            told.Set();
        }
    }
}
