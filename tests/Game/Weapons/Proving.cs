using System.Numerics;
using Tovik.Tests.Game.Battle;
using Tovik.Tests.Game.Battle.Foes;

namespace Tovik.Tests.Game.Weapons;

/// <summary>An empty field, a hero who can take up any weapon, and enemies who neither move nor fall.</summary>
internal sealed class Proving : IDisposable
{
    private readonly Arena arena = new();

    public Proving(params int[] runes)
    {
        var scene = World.Current.Scene;
        scene.Add(new Node("Crates")).Add(new SupplyBoxSpawner { interval = float.MaxValue });
        // From above, so that the edges of the screen run along the axes.
        scene.Add(new Node("Camera") { Position = new(0, 97, 0), Rotation = Turn.Degrees(new(90, 0, 0)) }).Add<Camera>();
        Hero.m_AttackQueues = [.. Enumerable.Repeat(new AttackQueue { m_attackRadius = 45 }, 3)];
        Hero.Node.Add(new Node("Weapons")).Add<WeaponSys>();
        Outfit.OwnRunes(runes);
        Arena.RoundOff();
        WeaponSkillManager.Instance.Loading();
        AttributeSkillMgr.Instance.LoadingData();
        TovikOptionsMgr.Instance.LoadingData();
        Hero.InitData();
        // His own weapon would come of itself.
        Hero.PlayerClear();
    }

    public static Player Hero => Player.Instance;

    public List<string> Errors => arena.Errors;

    public void Dispose() => arena.Dispose();

    public float Live(float seconds, Func<bool>? until = null) => arena.Live(seconds, until);

    public static void Pick(Enums.TovikOptionsType option, int times = 1)
    {
        for (var i = 0; i < times; i++)
            TovikOptionsMgr.Instance.ChooseTovikOption((int)option);
    }

    /// <summary>Stands as long as a dialog would; what happens in it happens halfway.</summary>
    public void Dialog(float seconds, Action picks)
    {
        GameManager.Instance.PauseGame();
        GameManager.Instance.SetTimeScale_Force(0);
        Live(seconds / 2);
        picks();
        Live(seconds / 2);
        GameManager.Instance.SetTimeScale_Recover();
        GameManager.Instance.ContinueGame();
    }

    /// <summary>The usual one can't be pushed or drawn either.</summary>
    public static Enemy Dummy(float x, float z, string name = "StoneHead")
    {
        var enemy = Arena.Spawn(name, x, z, 1000);
        enemy.StartDizzy(0, 1000, 1);
        return enemy;
    }

    public static int Loss(Enemy enemy) => enemy.totalHp - enemy.realHp;

    /// <summary>The same in hits of a weapon at that level.</summary>
    public static float Hits(Enemy enemy, Enums.WeaponType weapon, int level = 1) =>
        (float)Loss(enemy) / WeaponSkillManager.Instance.GetWeaponInfo(weapon, level)!.attactPower;

    /// <summary>What is on the field of a template, the parked ones aside.</summary>
    public static List<Node> Field(string template) =>
        [.. World.Current.Scene.Roots.Where(n => n.Name == template && n.Active && n.Position.Y > -1000)];

    public static float Far(Node a, Node b) => Vector2.Distance(new(a.Position.X, a.Position.Z), new(b.Position.X, b.Position.Z));
}
