using System.Numerics;

namespace Tovik.Tests.Game.Battle.Waves;

/// <summary>A field with a hero who cannot be hurt and a small stage of its own.</summary>
internal sealed class Field : IDisposable
{
    public const float Frame = 1 / 50f;
    public const int Zombie = 1;
    public const int Pumpkin = 3;
    public const int Elite = 101;
    public const int Boss = 202;

    /// <summary>The game opened as for a player, so that a result can show itself; its run is cleared away.</summary>
    private readonly BattleWorld game;

    public Field(ulong seed = 1)
    {
        game = new(seed: seed);
        GameInsideData.Instance.ClearScene();
    }

    public World World => game.World;
    public List<string> Errors => game.Errors;
    public static EnemySpawnerMgr Waves => EnemySpawnerMgr.Instance;
    public static Node Hero => Player.Instance.Node;
    public static int Alive => Waves.m_enemyList.Count;

    public void Dispose() => game.Dispose();

    /// <summary>Begins a run on a stage with these waves.</summary>
    public static void Begin(Enums.StageType type, int width, int depth, params WaveEnemyInfo[] waves)
    {
        var tables = ConfigAssetsMgr.Instance;
        tables._waveEnemyConfig = new() { lists = [.. waves] };
        for (var i = 0; i < waves.Length; i++)
            waves[i].id = i + 1;
        var stage = new StageInfo
        {
            stageId = 1,
            desId = 3400001,
            iconName = "Chapter_1",
            startWaveId = 1,
            endWaveId = waves.Length,
            hpGrowp = 1,
            powerGrowp = 0,
            templateName = "Ground_Meadow",
            fogColor = "#ffffff",
            bounds_x = width,
            bounds_z = depth,
            boxProbabilityId = 408,
            chapterId = 1,
            unitId = 1,
            challengeInfoList = [new() { param_x = 1, param_y = 100 }, new(), new() { param_x = 100, param_y = 100 }, new() { param_x = 20, param_y = 2 }],
        };
        tables._stageConfig = tables._SeasonStageConfig = tables._boxStageConfig = tables._dailyStageConfig = new() { lists = [stage] };
        GameInsideData.Instance.InitData(1, type);
        Player.Instance.StartInvincible(100000);
    }

    public static WaveEnemyInfo Wave(float start, params (int Id, int Count)[] enemies) => new()
    {
        startRunTime = start,
        ListEnemyId = [.. enemies.Select(e => e.Id)],
        ListEnemyNum = [.. enemies.Select(e => e.Count)],
        hpIncreased = 10000,
        powIncreased = 1,
        speedIncreased = 1,
        spawnerVector2 = new(50, 60),
        checkInterval = 0.5f,
        pullEnemyDistance = 80,
        pullEnemyIntervial = 0.5f,
        expUpdateList = [30, 60, 1000],
    };

    /// <summary>Lives on without levelling up, so that no dialog stops the run.</summary>
    public void Live(float seconds)
    {
        for (var time = 0f; time < seconds - Frame / 2; time += Frame)
            World.Tick(Frame);
    }

    public static Vector3 Place(int enemy) => Waves.m_enemyList[enemy].Position;
}
