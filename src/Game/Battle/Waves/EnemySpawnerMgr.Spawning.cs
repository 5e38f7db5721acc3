using System.Numerics;

namespace Tovik.Game;

// How enemies come into the run and leave it.
public sealed partial class EnemySpawnerMgr
{
    private const int BossProp = 1;
    private const int ShopFromChapter = 3;
    private const float ShopAfter = 1;
    private const float ShopShare = 0.5f;
    private const float SafeAfterWin = 2;
    private const float FarewellTime = 1.3f;
    private static readonly Vector2 ChestDistance = new(5, 10);

    /// <summary>The ground behind his chest, as the camera sees it.</summary>
    private static readonly Vector3 BossMiddle = new(0, 0, 5);

    private int bossNumber;
    private Dictionary<int, List<int>> fallen = [];

    /// <summary>The last boss of the last wave fights, or dies.</summary>
    public bool IsLastWaveAndLastBoss() => curWave >= maxWave && bossNumber <= 1;

    /// <summary>A boss has fallen, and his halves are there. He counts at once. If nobody follows him the run is won, whatever befalls the hero.</summary>
    public void OnBossFell(Enemy boss)
    {
        var place = boss.Node.Position;
        GameInsideData.Instance.AddKillEnemyNumber();
        GameInsideData.Instance.AddKillBossNumber();
        if (HasWaves)
            NoteFallen(boss.m_EnemyId);
        if (m_enemyList.Exists(static node => node.Get<Enemy>()!.IsLivingBoss))
        {
            // The first of two may have fallen at the wall, and thrown his chest over it.
            if (isBossTime)
                BringChestsInside();
            return;
        }
        DropBossChest(place);
        if (curWave < maxWave || isResultShown)
            return;
        IsWon = true;
        GameInsideData.Instance.KeepResult(true);
        Player.Instance.StopReviveChain();
        Player.Instance.StartInvincible(SafeAfterWin);
        CameraFollow.Instance?.HoldBreath();
        CameraFollow.Instance?.Glance(place + BossMiddle, FarewellTime, true);
    }

    /// <summary>An elite has fallen and left his chest: neither comes again when the run goes on from before that.</summary>
    public void OnEliteFell(Enemy elite)
    {
        if (HasWaves)
            NoteFallen(elite.WaveId, elite.m_EnemyId);
    }

    /// <summary>One enemy anywhere around the hero.</summary>
    public void SpawnEnemy(Template template, float hpHost, float powHost, float speedHost, int enemyId)
    {
        if (m_PlayerTrans.Exists())
            SpawnEnemy(template, hpHost, powHost, speedHost, enemyId, RandomPlace(), SpawnerType.Normal);
    }

    public Node SpawnEnemy(Template template, float hpHost, float powHost, float speedHost, int enemyId, Vector3 pos, SpawnerType type)
    {
        var stages = ConfigAssetsMgr.Instance;
        var growth = m_StageType switch
        {
            Enums.StageType.SeasonRank or Enums.StageType.BoxStage => curStageInfo,
            Enums.StageType.DailyChallenge => stages._stageConfig.GetInfo(PlayerDataMgr.Instance.curChapterId)!,
            _ => stages._stageConfig.GetInfo(curStage)!,
        };
        var node = PoolManager.Instance.GetObject(template);
        node.Position = pos;
        node.Scale = Vector3.One;
        node.Get<Enemy>()!.InitData(growth.hpGrowp * paramsX1 * hpHost, paramsX1 * growth.powerGrowp * powHost, speedHost, enemyId, type, m_StageType);
        m_enemyList.Add(node);
        crowd.Forget();
        return node;
    }

    /// <summary>One more enemy of the current wave at a place: bosses call them.</summary>
    public void SpawnEnemyOutSide(int enemyId, Vector3 spawnPos) => Spawn(Wave, enemyId, spawnPos, SpawnerType.Normal);

    /// <summary>A boss, or one of the halves into which he fell: each generation has half the HP of the last.</summary>
    public void SpawnBoss(int enemyId, Vector3 spawnPos, int divideNum)
    {
        var wave = Wave;
        var boss = SpawnEnemy(TemplateOf(enemyId), wave.hpIncreased / (1 << divideNum), wave.powIncreased, wave.speedIncreased, enemyId, spawnPos, SpawnerType.Special).Get<BossBehavior>()!;
        boss.InitData();
        boss.SetCurDivideNum(divideNum);
        bossNumber++;
        Debugger.Log($"bossNumber = {bossNumber}");
    }

    /// <summary>What lies in the arena when a story is told there: the boss himself, or an item.</summary>
    public void CreateStoryProp(int id)
    {
        var boss = listWaveEnemyInfo[^1].specialEnemyIdList.FirstOrDefault(BossProp);
        var template = id == BossProp ? TemplateOf(boss) : ItemTemplate(id);
        if (template == null)
            return;
        var prop = PoolManager.Instance.GetObject(template);
        prop.Position = bossCenterPos;
        if (id == BossProp)
            prop.Get<Enemy>()!.InitData(0, 0, 0, boss, SpawnerType.Normal, Enums.StageType.Normal);
        prop.Rotation = Turn.Look(m_PlayerTrans.Position with { Y = bossCenterPos.Y } - bossCenterPos);
    }

    /// <summary>An enemy has died and was seen dying.</summary>
    public void RemoveEnemyList(Node node)
    {
        var enemy = node.Get<Enemy>()!;
        m_enemyList.Remove(node);
        crowd.Forget();
        OnEnemyDieAction.Raise(node);
        GetBossBehaviorState(enemy);
        PoolManager.Instance.RecycleObject(node);
        if (enemy.m_Type == Enums.EnemyType.Boss)
        {
            EnemyBulletSpawner.Instance.Clear();
            OnReviveClear();
        }
        else
            GameInsideData.Instance.AddKillEnemyNumber();
        if (!IsWon && curWave > maxWave && m_enemyList.Count == 0 && spawnerState == SpawnerState.Rest)
            Win("结束_002");
    }

    /// <summary>Counts the bosses; the arena opens when the last one is gone.</summary>
    public void GetBossBehaviorState(Enemy enemy)
    {
        if (enemy.m_Type != Enums.EnemyType.Boss)
            return;
        bossNumber--;
        Debugger.Log($"bossNumber22 = {bossNumber}");
        if (bossNumber > 0)
        {
            if (m_enemyList.Find(static node => node.Get<Enemy>()!.IsLivingBoss) is { } other)
                PlayWindow.Instance?.Introduce(TemplateOf(other.Get<Enemy>()!.m_EnemyId));
            return;
        }
        isBossTime = false;
        spawnerState = IsWon ? SpawnerState.Rest : SpawnerState.Keeping;
        RemoveArena();
        PlayWindow.Instance?.OnShowBossBar(false);
        SceneMapControl.Instance.ShowHidSceneObstacle(true);
        if (IsWon)
            Win("结束_003");
        Delay.DelayInvoke(this, OfferSecretShop, ShopAfter, true);
    }

    /// <summary>A merchant comes while the hero still catches his breath.</summary>
    private void OfferSecretShop()
    {
        if (PlayerDataMgr.Instance.curChapterId < ShopFromChapter || m_StageType != Enums.StageType.Normal || !GameManager.Instance.IsPlaying || Player.Instance.IsDie)
            return;
        var chance = ShopDataMgr.Instance.secretShop_showP;
        if (chance <= Rand.Int(0, 100) || curWave >= maxWave - 1)
            return;
        UIMgr.Instance.ShowDlg(UIDlgId.SecretShop, curStage);
        ShopDataMgr.Instance.SecretShop_ShowPercent(chance * ShopShare);
    }

    /// <summary>A group of bosses leaves a chest, when the stage has one more to give.</summary>
    private void DropBossChest(Vector3 place)
    {
        var run = GameInsideData.Instance;
        var before = run.CurBoxStageChestNum;
        run.AddBoxStageChest();
        if (run.CurBoxStageChestNum == before || ItemTemplate(run.GetNextBoxId()) is not { } template)
            return;
        var chest = PoolManager.Instance.GetObject(template);
        chest.Position = bounds.Keep(place + StageBounds.Direction(Rand.Int(-180, 180)) * Rand.Float(ChestDistance.X, ChestDistance.Y));
        chest.Get<StageBoxFly>()!.InitData(run.CurBoxStageChestNum - 1);
    }

    private void Spawn(int enemyId, int count)
    {
        for (var i = 0; i < count; i++)
            Spawn(Wave, enemyId, RandomPlace(), SpawnerType.Normal);
    }

    private void Spawn(WaveEnemyInfo wave, int enemyId, Vector3 place, SpawnerType type) =>
        SpawnEnemy(TemplateOf(enemyId), wave.hpIncreased, wave.powIncreased, wave.speedIncreased, enemyId, place, type).Get<Enemy>()!.WaveId = wave.id;

    private void KeepAway() => bounds.KeepAway(m_PlayerTrans.Position, spawnVector2.X * spawnSize, RingSlack);

    private Vector3 RandomPlace() => bounds.Around(m_PlayerTrans.Position, spawnVector2 * spawnSize, Indent, m_PlayerTrans.Get<Body>()!.velocity);

    private static Template TemplateOf(int enemyId)
    {
        var tables = ConfigAssetsMgr.Instance;
        return tables._enemyListConfig.GetObject(tables._enemyConfig[enemyId].name)!;
    }

    private static Template? ItemTemplate(int itemId)
    {
        var tables = ConfigAssetsMgr.Instance;
        return tables._itemConfig.GetInfo(itemId) is { } item ? tables.itemTemplateConfig.GetObject(item.templateName) : null;
    }
}
