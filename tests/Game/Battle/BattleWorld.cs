using System.Numerics;
using Tovik.Benchmarks;
using Tovik.Runtime.Device;

namespace Tovik.Tests.Game.Battle;

/// <summary>A run, and the hands that play it.</summary>
internal sealed class BattleWorld : GameWorld
{
    /// <summary>Begins the run of a player's highest stage; with 0 the game opens as it does by itself, for one whose storage says how far he is.</summary>
    /// <param name="isGrown">He owns what a player has by then; otherwise only his first hero and the knife.</param>
    public BattleWorld(int reached = 1, Storage? storage = null, ulong seed = 1, string scene = "Game", bool isGrown = false, Action<Tovik.Server.Turn>? has = null) : base(seed, storage)
    {
        Launch.Instance.Stage = reached;
        if (isGrown)
            has = Grown.At(reached).Equip + has;
        Enter(scene, reached > 0 ? reached : AppData.Instance.curChapterId, has);
        PlayerDataMgr.Instance.SaveChapterData();
    }

    public static Player Hero => Player.Instance;
    public static EnemySpawnerMgr Waves => EnemySpawnerMgr.Instance;
    public static GameInsideData Run => GameInsideData.Instance;

    public void Play(float seconds) => Live(seconds);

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

    /// <summary>Runs to a boss, else to the nearest gem, as players do.</summary>
    public void Roam()
    {
        var from = Hero.Node.Position;
        var goal = Waves.m_enemyList.FirstOrDefault(node => node.Get<Enemy>() is { IsLivingBoss: true }) ?? EnemyDropSpawner.Instance.ExpList.MinBy(g => Vector3.DistanceSquared(g.Position, from));
        var way = goal == null ? Vector3.UnitX : Vector3.Normalize(goal.Position - from + new Vector3(0.01f, 0, 0));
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
