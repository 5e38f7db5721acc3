using System.Numerics;
using Tovik.Benchmarks;
using Tovik.Runtime.Device;

namespace Tovik.Tests.Game.Battle;

/// <summary>The whole game without a window, played by touch and faster than real time.</summary>
internal sealed class BattleWorld : IDisposable
{
    public const float Frame = 1 / 30f;

    /// <summary>Opens the game for a player who has reached a stage; 0 for one whose storage says it.</summary>
    public BattleWorld(int reached = 1, Storage? storage = null, ulong seed = 1, string scene = "Game")
    {
        Library.Open(typeof(Player).Assembly);
        World = new World(seed, storage);
        World.Log.Line += (failed, text) =>
        {
            if (failed)
                Errors.Add(text);
        };
        if (reached > 0)
        {
            PlayerDataMgr.Instance.LoadingData(new LoginReply { id = AppData.Instance.roleID, adLevel = 0, stage = new(reached, reached, []) });
            PlayerDataMgr.Instance.SaveChapterData();
        }
        World.Load(scene);
        Play(0.2f);
    }

    public World World { get; }
    public List<string> Errors { get; } = [];

    public static Player Hero => Player.Instance;
    public static EnemySpawnerMgr Waves => EnemySpawnerMgr.Instance;
    public static GameInsideData Run => GameInsideData.Instance;

    public void Dispose() => World.Dispose();

    public void Play(float seconds)
    {
        for (var time = 0f; time < seconds; time += Frame)
            World.Tick(Frame);
    }

    /// <summary>Lives on until something is so; fails when that takes longer.</summary>
    public void Until(Func<bool> so, float seconds = 10, Action? each = null)
    {
        for (var time = 0f; !so(); time += Frame)
        {
            Assert.True(time < seconds, $"not within {seconds} s; {UIMgr.Instance.ReturnWindowsShowInfo()}, under the finger {World.Pointer.Top(World.Input.Point)?.Node.Path} {string.Join("\n", Errors)}");
            each?.Invoke();
            World.Tick(Frame);
        }
    }

    /// <summary>Puts the finger on the field and drags it that way.</summary>
    public void Walk(Vector2 way)
    {
        World.Input.Press(new(0, -500));
        World.Tick(Frame);
        World.Input.Move(new Vector2(0, -500) + way * 200);
        World.Tick(Frame);
    }

    public void Stand()
    {
        World.Input.Release();
        World.Tick(Frame);
    }

    /// <summary>Taps a widget that can be seen, in the middle.</summary>
    public void Tap(string name)
    {
        var node = World.Scene.Components().Select(c => c.Node).FirstOrDefault(n => n.Name == name && n.Active) ?? World.Scene.Find(name);
        Assert.True(node is { Active: true }, $"{name} can't be seen");
        Tap(node!);
    }

    public void Tap(Node node)
    {
        World.Input.Press(node.Area!.Place + (node.Area.Low + node.Area.High) / 2);
        World.Tick(Frame);
        World.Input.Release();
        World.Tick(Frame);
    }

    /// <summary>Runs to the nearest gem, as players do.</summary>
    public void Roam()
    {
        var from = Hero.Node.Position;
        var gem = EnemyDropSpawner.Instance.ExpList.MinBy(g => Vector3.DistanceSquared(g.Position, from));
        var way = gem == null ? Vector3.UnitX : Vector3.Normalize(gem.Position - from + new Vector3(0.01f, 0, 0));
        if (World.Input.Down)
            World.Input.Move(new Vector2(0, -500) + new Vector2(way.X, way.Z) * 200);
        else
            World.Input.Press(new(0, -500));
    }

    /// <summary>Plays on unhurt until the run's clock shows a time, and takes whatever card is dealt.</summary>
    public void PlayTo(float second)
    {
        Until(() => Waves.timer >= second, second * 3, Play);
        Stand();
    }

    /// <summary>Plays on unhurt until the result is shown.</summary>
    public void PlayToTheEnd(float seconds)
    {
        Until(() => UIMgr.Instance.IsShowByDlg(UIDlgId.Result), seconds, Play);
        Stand();
    }

    private void Play()
    {
        Hero.StartInvincible(1);
        if (!GetPast())
            Roam();
    }

    /// <summary>Taps through whatever holds the run: cards, a chest's wheel, an offer. False when nothing does.</summary>
    public bool GetPast()
    {
        if (!Interruptions.Any)
            return false;
        Stand();
        Until(() => !Interruptions.Any, 60, () =>
        {
            if (Interruptions.Next() is { } button)
                Tap(button.Node);
        });
        return true;
    }

    /// <summary>Waits until cards are dealt and takes the first.</summary>
    public void PickCard()
    {
        Stand();
        Until(() => UIMgr.Instance.IsShowByDlg(UIDlgId.TovikOptions), 5);
        Play(1.5f);
        Tap("itemList");
        Until(() => !UIMgr.Instance.IsShowByDlg(UIDlgId.TovikOptions), 5);
    }
}
