using System.Reflection;

namespace Tovik.Tests.Core.Screens;

/// <summary>A world with every screen of the game, closed, and its log.</summary>
public abstract class ScreenWorld : IDisposable
{
    protected ScreenWorld()
    {
        Library.Open(Assembly.Load("Tovik.Game"));
        World = new World();
        World.Log.Line += (failed, text) =>
        {
            if (failed)
                Errors.Add(text);
        };
        LanguageMgr.Instance.SetLanguageById(Enums.LanguageType.English);
        World.Show(new Scene("Test"));
        AddRun(World.Scene.Add(new Node("Run")));
        Library.Template("Overlay").Make();
        Library.Template("Screens").Make();
    }

    protected World World { get; }
    protected List<string> Errors { get; } = [];

    protected static UIMgr UI => UIMgr.Instance;

    /// <summary>Lives on for so many seconds of real time.</summary>
    protected void Live(float seconds)
    {
        for (var left = seconds; left > 0.0001f; left -= 0.02f)
            World.Tick(Math.Min(left, 0.02f));
    }

    /// <summary>What the screens of a run read.</summary>
    private static void AddRun(Node run)
    {
        run.Add<Body>();
        run.Add<Circle>();
        run.Add<GameInsideData>();
        run.Add<EnemySpawnerMgr>();
        run.Add<Player>();
        run.Add<RelicsSkillSys>();
    }

    public void Dispose()
    {
        World.Dispose();
        GC.SuppressFinalize(this);
    }
}
