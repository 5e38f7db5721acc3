using Tovik.Samples;
using Tovik.Server;
using Turn = Tovik.Server.Turn;

namespace Tovik;

/// <summary>The server inside the program. It starts on a thread of its own while the window opens.</summary>
internal sealed class OwnServer : IDisposable
{
    private readonly Options options;
    private readonly string? account;
    private Task<GameServer> starting;
    private bool asked;

    public OwnServer(Options options)
    {
        this.options = options;
        account = options.Stage > 0 ? DesktopAccounts.Present() : null;
        starting = Start();
    }

    /// <summary>Its settings, once it listens. Whoever asks again after a failure gets a new attempt.</summary>
    public Task<ServerSettings> Settings()
    {
        if (asked && starting.IsFaulted)
            starting = Start();
        asked = true;
        return starting.ContinueWith(started => started.Result.Settings, TaskContinuationOptions.ExecuteSynchronously);
    }

    /// <summary>Returns after the operation at work.</summary>
    public void Dispose()
    {
        Task.WaitAny(starting);
        if (starting.IsCompletedSuccessfully)
            starting.Result.Dispose();
    }

    private Task<GameServer> Start() => Task.Factory.StartNew(Open, TaskCreationOptions.LongRunning);

    private GameServer Open()
    {
        var server = GameServer.Open(new(ConfigAssetsMgr.BuiltIn, Library.Folder, Home.Folder)
        {
            Developer = options.Developer,
            MayChangePorts = true,
            Log = Terminal.Write,
        });
        Http.Rehearse(server.Settings.httpServer + Addresses.Bulletin);
        try
        {
            if (account != null)
                server.Realm.Edit(account, Prepare);
            return server;
        }
        catch
        {
            // The next attempt needs its folder.
            server.Dispose();
            throw;
        }
    }

    private void Prepare(Turn turn)
    {
        // Who has played keeps what he owns. A new account would stand no chance without the strength of its stage.
        if (options.Stage > 1 && !turn.Of<Runs>().hasPlayed && turn.Of<Stages>().highest < options.Stage)
        {
            Life.At(options.Stage).Equip(turn);
            // The guide would point at talents that are learned already. What is still ahead is announced in its time.
            turn.Of<Guide>().progress = NoviceGuideDataMgr.ProgressAt(options.Stage);
        }
        turn.Of<Stages>().Reach(turn, options.Stage);
        turn.Ledger.Grant(Stamina.Id, Math.Max(0, turn.Constants.maxStrength - turn.Ledger.Held(Stamina.Id)));
    }
}
