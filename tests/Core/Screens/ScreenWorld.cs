namespace Tovik.Tests.Core.Screens;

/// <summary>A world with every screen of the game, closed.</summary>
public abstract class ScreenWorld : GameWorld
{
    protected ScreenWorld() : base(frame: 0.02f)
    {
        LanguageMgr.Instance.SetLanguageById(Enums.LanguageType.English);
        Show();
        AddRun(World.Scene.Add(new Node("Run")));
        Library.Template("Overlay").Make();
        Library.Template("Screens").Make();
    }

    protected static UIMgr UI => UIMgr.Instance;

    /// <summary>What the screens of a run read.</summary>
    private static void AddRun(Node run)
    {
        run.Add<Body>();
        run.Add<Circle>();
        run.Add<GameInsideData>();
        run.Add<EnemySpawnerMgr>();
        run.Add<EnemyBulletSpawner>();
        run.Add<Player>();
        run.Add<RelicsSkillSys>();
    }
}
