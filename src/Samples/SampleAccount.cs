using Tovik.Server;
using Turn = Tovik.Server.Turn;

namespace Tovik.Samples;

/// <summary>
/// An account for samples, tests and simulated players. It lies on a server in the same process, without disk or network,
/// which answers every request of this world; the game gets to know it as it does any account, by the login.
/// </summary>
public sealed class SampleAccount : Component
{
    public const string Name = "sample";

    private GameServer server = null!;
    private bool ownsServer;

    public static GameServer Server => Own.server;

    private static SampleAccount Own => Global.Lasting<SampleAccount>(nameof(SampleAccount));

    /// <summary>Logs this world in, before its scene is loaded. Intro, guide, story and the day's sign-in are behind the player, so the game opens on the menu.</summary>
    /// <param name="stage">The highest one that the account has reached.</param>
    /// <param name="has">What else it has.</param>
    /// <param name="server">One that outlives the world; without it a new one, and so a new account. That is a developer's, who may pass a run at once.</param>
    public static void LogIn(int stage = 1, Action<Turn>? has = null, GameServer? server = null)
    {
        Own.Release();
        Action<bool, string> log = (failed, line) => (failed ? (Action<object>)Debugger.LogError : Debugger.Log)(line);
        (Own.server, Own.ownsServer) = (server ?? new(new(ConfigAssetsMgr.BuiltIn, Library.Folder) { Chance = new(1), Developer = true, Log = log }), server == null);
        Http.Use(Server.Desk.Handler());
        ServerSystem.Instance.Use(Server.Settings);
        ServerSystem.Instance.SetUserName(Name);
        Fill(LoadingDataMgr.Instance.Begin, turn =>
        {
            turn.Of<Stages>().Reach(turn, stage);
            if (turn.Of<Guide>().progress == "")
            {
                (turn.Of<Guide>().progress, turn.Of<Story>().highest) = (NoviceGuideDataMgr.OldUser, turn.Tables._storyConfig.Keys.Max());
                turn.Of<SignIn>().isClaimed = true;
            }
            has?.Invoke(turn);
        });
        AppData.Instance.isFirstPlayPPT = true;
    }

    /// <summary>The account has heard nothing of the story yet.</summary>
    public static void ForgetStory(Turn turn) => turn.Of<Story>().highest = 0;

    /// <summary>Changes the account on the server, and lets the game know by a new login.</summary>
    public static void Change(Action<Turn> change) => Fill(LoadingDataMgr.Instance.LogIn, change);

    public static void Reach(int stage) => Change(turn =>
    {
        turn.Of<Stages>().Reach(turn, stage);
        // The day's deals were drawn for the stage before.
        turn.Of<DailyShop>().deals.Clear();
    });

    /// <summary>Raises the account to a VIP level, or takes it away.</summary>
    public static void Vip(int level) => Change(turn => turn.Of<Vip>().points = turn.Tables.vipLevelConfig.GetInfo(level)?.f_exp ?? 0);

    /// <summary>Anything that can be won: tokens, heroes, equipment, relics.</summary>
    public static void Give(params (int Id, int Number)[] items) => Change(turn =>
    {
        foreach (var (id, number) in items)
            turn.Ledger.Grant(id, number);
    });

    /// <summary>What the server has stored.</summary>
    public static T Look<T>(Func<Turn, T> look) => Server.Realm.Edit(Name, look);

    protected override void OnDestroy() => Release();

    private static void Fill(Action<LoginReply> logIn, Action<Turn> change)
    {
        Server.Realm.Edit(Name, change);
        var visitor = Server.Realm.Visit(Name);
        // Without the network there is no payment socket; the game then fetches what it has paid.
        logIn(visitor.Login with { socketServer = "" });
        foreach (var load in Loads.All)
            if (load.Call() is var call && visitor.Ask(call.Op, call.Text) is var list && list != Reply.None)
                Loads.Instance.Take(load, Wire.Write(list));
    }

    private void Release()
    {
        if (ownsServer)
            server.Dispose();
        ownsServer = false;
    }
}
