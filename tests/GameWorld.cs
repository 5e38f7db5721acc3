using System.Numerics;
using System.Runtime.CompilerServices;
using Tovik.Runtime.Device;
using Tovik.Samples;
using Tovik.Tests.Server;
using Turn = Tovik.Server.Turn;

namespace Tovik.Tests;

/// <summary>
/// The game without a window, played by touch and faster than real time. It stands still while a request is in flight.
/// The device's clock shows another day than the server's, and moves only when a test moves it.
/// Its server is a developer's, who may pass a run at once.
/// Its end demands a clean log: a test names the complaints that it expects. In every frame a reward that is shown is to be seen.
/// </summary>
public class GameWorld : IDisposable
{
    public const float Frame = 1 / 30f;

    private static readonly DateTime Noon = new DateTime(2026, 6, 17, 12, 0, 0, DateTimeKind.Local).ToUniversalTime();

    /// <summary>What may lie over a reward, besides a tip that is just closing: the pages that its cells open.</summary>
    private static readonly UITipId[] OverRewards = [UITipId.HeroShow, UITipId.ShowEquipment, UITipId.PetShow, UITipId.ShowRune, UITipId.RelicsShow];

    private readonly float frame;
    private TestServer? ownServer;

    protected GameWorld(ulong seed = 1, Storage? storage = null, float frame = Frame)
    {
        Library.Open(typeof(Player).Assembly);
        this.frame = frame;
        World = new World(seed, storage);
        World.Clock.Utc = () => Noon;
        World.Log.Line += (failed, text) => (failed ? Errors : Notes).Add(text);
    }

    public World World { get; }
    public List<string> Errors { get; } = [];
    public List<string> Notes { get; } = [];

    internal TestServer Server { get; private set; } = null!;

    /// <summary>Off for a test that holds answers back.</summary>
    public bool WaitsForAnswers { get; set; } = true;

    /// <summary>Rewards come as they do for a player, not as a sample over a battle that goes on.</summary>
    public bool HasRealRewards { get; set; } = true;

    /// <summary>Every text on the display.</summary>
    public List<string> Words
    {
        get
        {
            var words = new List<string>();
            foreach (ref readonly var seen in World.Canvases.Walk())
                if (seen.Widget is Text text)
                    words.Add(text.ToString());
            return words;
        }
    }

    /// <summary>The scene "Game" in English, as it opens on the menu with its popups, logged in to a server of its own. <see cref="SampleAccount"/> changes the account and looks at it.</summary>
    /// <param name="stage">The highest one that the account has reached.</param>
    /// <param name="has">What else it has.</param>
    internal static GameWorld Open(int stage = 1, Action<Turn>? has = null, Storage? storage = null, TestServer? server = null)
    {
        var game = new GameWorld(storage: storage);
        LanguageMgr.Instance.SetLanguageById(Enums.LanguageType.English);
        game.Enter("Game", stage, has, server);
        return game;
    }

    /// <summary>The same, standing in the menu on a tab, with no popup due.</summary>
    internal static GameWorld Menu(int stage = 1, UIMenuBar.MenuType tab = UIMenuBar.MenuType.Level, Action<Turn>? has = null, TestServer? server = null, Storage? storage = null)
    {
        var game = new GameWorld(storage: storage);
        LanguageMgr.Instance.SetLanguageById(Enums.LanguageType.English);
        // Before the popups of the login have their turn.
        game.Enter("Game", stage, has, server, Frame);
        SampleMenu.Open(tab);
        game.Live(0.4f);
        return game;
    }

    /// <summary>The start as the program makes it: the loading screen, and the network to a server with open doors.</summary>
    internal static GameWorld Boot(TestServer server, Storage? storage = null, bool withIntro = false)
    {
        var game = Boot(() => server.Settings, storage, withIntro);
        game.Server = server;
        return game;
    }

    /// <summary>The same on a server elsewhere.</summary>
    internal static GameWorld Boot(Func<ServerSettings> settings, Storage? storage = null, bool withIntro = false)
    {
        var game = new GameWorld(storage: storage);
        AppData.Instance.isFirstPlayPPT |= !withIntro;
        game.World.Storage.SetSecret(DesktopAccounts.Key, game.World.Storage.Secret(DesktopAccounts.Key) ?? SampleAccount.Name);
        Launch.Instance.Server = () => Task.FromResult(settings());
        game.World.Load("Loading");
        return game;
    }

    /// <summary>A stage with these objects only, in English, without a server.</summary>
    public static GameWorld Empty(params string[] templates)
    {
        var game = new GameWorld();
        LanguageMgr.Instance.SetLanguageById(Enums.LanguageType.English);
        game.Show(templates);
        return game;
    }

    /// <summary>Lives on for so many seconds of real time.</summary>
    public void Live(float seconds, Action? each = null)
    {
        for (var left = seconds; left > 0.0001f; left -= frame)
        {
            each?.Invoke();
            Tick(Math.Min(left, frame));
        }
    }

    /// <summary>Lives on until something is so; fails when that takes longer.</summary>
    public void Until(Func<bool> so, float seconds = 10, Action? each = null, [CallerArgumentExpression(nameof(so))] string what = "")
    {
        for (var time = 0f; !so(); time += frame)
        {
            if (time >= seconds)
                Assert.Fail($"not within {seconds} s: {what}; {World.Scene.Name} {UIMgr.Instance?.ReturnWindowsShowInfo()}, under the finger {World.Pointer.Top(World.Input.Point)?.Node.Path} {string.Join("\n", Errors)}");
            each?.Invoke();
            Tick(frame);
        }
    }

    public bool Sees(string name) => Visible(name) != null;

    /// <summary>Taps a widget that can be seen, in the middle.</summary>
    public void Tap(string name) => Tap(Visible(name) ?? throw new InvalidOperationException($"{name} can't be seen; {World.Scene.Name} {UIMgr.Instance?.ReturnWindowsShowInfo()}"));

    public void Tap(Node node) => Tap(node.Area!.Place + (node.Area.Low + node.Area.High) / 2);

    public void Tap(Vector2 at)
    {
        World.Input.Press(at);
        Tick(frame);
        World.Input.Release();
        Tick(frame);
    }

    /// <summary>Presses a button that leads into a run or out of it, and waits until the picture has opened again and what was won has landed.</summary>
    public void Through(string button)
    {
        // The piggy bank has its coins first.
        Until(() => Sees(button));
        Tap(button);
        Assert.True(RunGate.Instance!.IsBusy, $"{button} leads nowhere");
        Until(() => !RunGate.Instance.IsBusy && !UIDynamicEffectMgr.Instance.AreIconsWatched);
    }

    /// <summary>Lives until what has just come under the finger takes a press.</summary>
    public void Notice() => Live(0.7f);

    /// <summary>Pays in the store, once its page could be read.</summary>
    public void Pay()
    {
        Until(() => Sees("pay"));
        Live(1);
        Tap("pay");
    }

    /// <summary>Waits for a tip that any tap closes, and taps it away.</summary>
    public void Dismiss(UITipId tip)
    {
        Until(() => UIMgr.Instance.IsShowByTip(tip));
        Until(() => !UIMgr.Instance.IsShowByTip(tip), each: () => Tap(new Vector2(0, -700)));
        Notice();
    }

    /// <summary>The log has complained with each of these words, and that is right.</summary>
    public void Expect(params string[] complaints)
    {
        foreach (var complaint in complaints)
            Assert.Contains(Errors, line => line.Contains(complaint));
        Errors.RemoveAll(line => complaints.Any(line.Contains));
    }

    public virtual void Dispose()
    {
        World.Dispose();
        ownServer?.Dispose();
        GC.SuppressFinalize(this);
        Assert.True(Errors.Count == 0, $"The log has complaints that the test does not expect:\n{string.Join('\n', Errors.Distinct().Take(5))}");
    }

    private protected void Enter(string scene, int stage, Action<Turn>? has = null, TestServer? server = null, float seconds = 0.2f)
    {
        Server = server ?? (ownServer = TestServer.InMemory(developer: true, ConfigAssetsMgr.BuiltIn));
        SampleAccount.LogIn(stage, has, Server.Server);
        World.Load(scene);
        Live(seconds);
    }

    protected void Show(params string[] templates)
    {
        World.Show(new Scene("Test"));
        foreach (var name in templates)
            Library.Template(name).Make();
    }

    protected void Tick(float seconds)
    {
        if (WaitsForAnswers)
        {
            Http.Settle();
            SocketClient.Instance.Settle();
        }
        World.Tick(seconds);
        LookAtReward();
    }

    /// <summary>No other tip lies over it, and no fight goes on below it.</summary>
    private void LookAtReward()
    {
        if (!HasRealRewards || UIMgr.Instance is not { Running: true } screens || !screens.IsShowByTip(UITipId.Award))
            return;
        foreach (var tip in screens.uiTips.SkipWhile(tip => tip.tip != UITipId.Award).Skip(1))
            if (tip.Node.On && tip.Get<DlgAction>() is not { Closing: true } && !OverRewards.Contains(tip.tip))
                Errors.Add($"{tip.tip} covers a reward");
        if (GameManager.Instance is { IsPlaying: true })
            Errors.Add("A fight goes on below a reward");
    }

    /// <summary>The platform's screens outlive the scenes, and the last of them lies on top.</summary>
    private Node? Visible(string name) => World.Lasting.Roots.Reverse().Concat(World.Scene.Roots).Select(root => Visible(root, name)).FirstOrDefault(found => found != null);

    private static Node? Visible(Node node, string name) =>
        !node.Active ? null : node.Name == name ? node : node.Children.Select(child => Visible(child, name)).FirstOrDefault(found => found != null);
}
