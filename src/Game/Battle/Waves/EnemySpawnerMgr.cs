namespace Tovik.Game;

/// <summary>
/// Directs a run: its waves on the run's clock, the boss arenas, its end. It owns the list of all living enemies and tells
/// weapons whom they can reach.
/// </summary>
public sealed partial class EnemySpawnerMgr : Component
{
    /// <summary>Between waves and during a boss fight nothing is topped up.</summary>
    public enum SpawnerState { None, Keeping, Rest }

    /// <summary>How an enemy came into the run.</summary>
    public enum SpawnerType { Normal, Special }

    private const float StoreEvery = 60;
    private const float FirstStoreAfter = 10;

    /// <summary>Every enemy from its arrival until its death has been shown.</summary>
    public readonly List<Node> m_enemyList = [];

    private readonly List<WaveEnemyInfo> listWaveEnemyInfo = [];
    private StageInfo curStageInfo = new();
    private StageBounds bounds = new(0, 0);
    private SpawnerState spawnerState;
    private Node m_PlayerTrans = null!;
    private float paramsX1 = 1;
    private float gameDataTime;
    private int cameraParamId;

    public static EnemySpawnerMgr Instance
    {
        get => Global<EnemySpawnerMgr>.Value!;
        private set => Global<EnemySpawnerMgr>.Value = value;
    }

    /// <summary>For testers: so many times more enemies.</summary>
    public float TestEnemyMul { get; set; }

    /// <summary>The wave in progress, counted from 1; above the last one when all are over.</summary>
    public int curWave { get; private set; } = 1;
    public int maxWave { get; private set; } = 1;
    public int curStage { get; private set; } = 1;
    public Enums.StageType m_StageType { get; private set; }

    /// <summary>The run's clock. It stands still during a boss fight.</summary>
    public float timer { get; set; }
    public string GetFightId { get; private set; } = "";

    /// <summary>An enemy left the list: whoever aims at it forgets it.</summary>
    public event Action<Node>? OnEnemyDieAction;

    /// <summary>An enemy's touch hurt the hero.</summary>
    public Action<Enemy>? OnEnemyThomsAction;

    public float GetPlayTime() => timer;

    /// <summary>When the last wave starts.</summary>
    public float GetPlayTargetTime() => listWaveEnemyInfo.Count == 0 ? 0 : listWaveEnemyInfo[^1].startRunTime;
    public int GetWaveId() => Wave.id;

    /// <summary>The current wave; after the last one that one.</summary>
    private WaveEnemyInfo Wave => listWaveEnemyInfo[Math.Min(curWave, listWaveEnemyInfo.Count) - 1];

    /// <summary>How many more enemies the last difficulty of a challenge brings.</summary>
    private ChallengeParam? More => m_StageType == Enums.StageType.Challenge_Three ? curStageInfo.challengeInfoList[StageInfo.EnemyNumber] : null;

    protected override void OnWake() => Instance = this;

    protected override void OnFrame()
    {
        if (!GameManager.Instance.IsPlaying)
            return;
        KeepCounts();
        PullBack();
        var delta = GameTime.Delta;
        gameDataTime += delta;
        if (gameDataTime >= StoreEvery)
        {
            gameDataTime = 0;
            GameInsideData.Instance.RecordGameInsideData();
        }
        if (isBossTime)
            bossFightTime += delta;
        else
            timer += delta;
    }
}
