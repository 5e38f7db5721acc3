using System.Numerics;

namespace Tovik.Game.Battle;

/// <summary>
/// Directs a run: its waves on the run's clock, the boss arenas, its end. It owns the list of all living enemies and tells
/// weapons whom they can reach.
/// </summary>
public sealed partial class EnemySpawnerMgr : Component
{
    public enum SpawnerState { None, Keeping, Rest }

    /// <summary>How an enemy came into the run.</summary>
    public enum SpawnerType { Normal, Special }

    /// <summary>Every enemy from its arrival until its death has been shown.</summary>
    public readonly List<Node> m_enemyList = [];

    public static EnemySpawnerMgr Instance
    {
        get => Global<EnemySpawnerMgr>.Value!;
        private set => Global<EnemySpawnerMgr>.Value = value;
    }

    public float TestEnemyMul { get; set; }
    public int curWave { get; private set; } = 1;
    public int maxWave { get; private set; } = 1;
    public int curStage { get; private set; } = 1;
    public Enums.StageType m_StageType { get; private set; }
    public float timer { get; private set; }
    public string GetFightId { get; private set; } = "";
    public bool isBossTime { get; private set; }
    public Vector2 rectangleVec2 { get; private set; } = new(100, 140);

    /// <summary>An enemy left the list: whoever aims at it forgets it.</summary>
    public event Action<Node>? OnEnemyDieAction;

    /// <summary>An enemy's touch hurt the hero.</summary>
    public Action<Component>? OnEnemyThomsAction;

    protected override void OnWake() => Instance = this;

    public float GetPlayTime() => timer;
    public float GetPlayTargetTime() => 0;
    public int GetWaveId() => 0;
    public void InitData(int stageId, Enums.StageType sType) { }
    public void ParseInsideData(GameInsideData.PlayerInsideData data) { }
    public void RecordInsideData(GameInsideData.PlayerInsideData data) { }
    public void ResultClick(bool isPass) { }
    public void FastPass() { }
    public void ClearEnemy() { }
    public bool IsLastWaveAndLastBoss() => false;
    public Vector3 GetBossWallCenterPos() => default;
    public void BossTimePositionLimit(out float leftX, out float rightX, out float upZ, out float downZ) => leftX = rightX = upZ = downZ = 0;
    public Node? SpawnEnemy(Template template, float hpHost, float powHost, float speedHost, int enemyId, Vector3 pos, SpawnerType type) => null;
    public void SpawnEnemyOutSide(int enemyId, Vector3 spawnPos) { }
    public void SpawnBoss(int enemyId, Vector3 spawnPos, int divideNum) { }
    public void CreateStoryProp(int id) { }
    public void RemoveEnemyList(Node node) => OnEnemyDieAction?.Invoke(node);
    public List<Node> GetAllEnemyList() => m_enemyList;
    public List<Node> GetRadiusEnemyList(Vector3 center, float radius) => [];
    public Node? GetRadiusRecentlyEnemy(Vector3 center, float radius) => null;
    public Node? GetLightningRecentlyEnemy(Vector3 center, float radius, List<Node> removeList) => null;
    public Node? GetRandomEnemyByDistance(Vector3 center, float radius) => null;
    public List<Node> GetScreenEnemy(float percent) => [];
    public float CaulateMinDistanceEnemy(Vector3 center) => 0;
    public float GetBossHpFillAmount() => 0;
    public void OnBombClear(int hurtNum) { }
    public void OnBossClear() { }
    public void OnReviveClear() { }
    public void OnIceBlock(Template? effect) { }
    public void OnIceBlock(Template? effect, int hurtNum, float time, float radius, Vector3 center) { }
    public void OnDizzyAll(float time) { }
}
