namespace Tovik.Game;

// The beginning and the end of a run.
public sealed partial class EnemySpawnerMgr
{
    private const float ResultAfter = 1;
    private const int ResumeEarlier = 5;

    /// <summary>The result is on its way or open: this run has ended.</summary>
    private bool isResultShown;

    /// <summary>The last boss has fallen: nothing makes a defeat of that.</summary>
    public bool IsWon { get; private set; }

    /// <summary>False on the shooting range.</summary>
    public bool HasWaves => listWaveEnemyInfo.Count > 0;

    public void InitData(int stageId, Enums.StageType sType)
    {
        Enter(stageId, sType);
        cameraParamId = 0;
        timer = 0;
        gameDataTime = StoreEvery - FirstStoreAfter;
        Run(RunWave());
        Debugger.Log($"Stage {stageId} ({sType}) begins, run {GetFightId}");
        var (role, gear) = (PlayerDataMgr.Instance, EquipmentDataMgr.Instance);
        TAStatisticsControl.Instance.DoStatistics_MainChapterStart(stageId, $"{role.curHeroId}", GetFightId, role.GetTotalTalentNumber(),
            $"{gear.GetMaxEquipmentQualityLevel(true)}", $"{gear.GetMaxEquipmentLevel(true)}", $"{sType}", $"{role.GetTryId()}", $"{PetDataMgr.Instance.curFightId}");
    }

    /// <summary>Goes on a little before the moment at which the run was stored.</summary>
    public void ParseInsideData(GameInsideData.PlayerInsideData data)
    {
        Enter(data.chapterId, (Enums.StageType)data.chapterType);
        fallen = data.fallen ?? [];
        timer = Math.Max(0, data.seconds - ResumeEarlier);
        gameDataTime = timer % StoreEvery;
        cameraParamId = data.cameraParamId;
        for (var i = 0; i < listWaveEnemyInfo.Count; i++)
            if (timer >= listWaveEnemyInfo[i].startRunTime)
                curWave = i + 1;
        spawnSize = CameraFollow.Instance.SetCameraSize(cameraParamId);
        Run(RunWave());
    }

    public void RecordInsideData(GameInsideData.PlayerInsideData data) =>
        (data.seconds, data.cameraParamId, data.fallen) = ((int)timer, cameraParamId, fallen.Count > 0 ? fallen : null);

    /// <summary>Ends the run. A win within the second after a defeat still counts; once the result is open nothing does.</summary>
    public void ResultClick(bool isPass) => End(isPass || IsWon, () => { });

    /// <summary>Wins the stage at once, with all that it has to give.</summary>
    public void FastPass() => End(true, () =>
    {
        curWave = maxWave;
        timer = GetPlayTargetTime();
        GameInsideData.Instance.FastPassGetBox();
    });

    /// <summary>Clears the field.</summary>
    public void ClearEnemy()
    {
        for (var i = m_enemyList.Count - 1; i >= 0; i--)
            PoolManager.Instance.RecycleObject(m_enemyList[i]);
        m_enemyList.Clear();
        crowd.Forget();
        RemoveArena();
        StopRoutines();
    }

    private void Enter(int stageId, Enums.StageType type)
    {
        StopRoutines();
        paramsX1 = PlayerDataMgr.Instance.ReviseParams_X1();
        m_PlayerTrans = Player.Instance.Node;
        (curStage, m_StageType) = (stageId, type);
        (curWave, spawnerState, spawnSize) = (1, SpawnerState.None, 1);
        isBossTime = false;
        bossFightTime = 0;
        bossNumber = 0;
        fallen = [];
        isResultShown = false;
        IsWon = false;
        GetFightId = Guid.NewGuid().ToString("N");
        curStageInfo = ConfigAssetsMgr.Instance.StagesOf(type).GetInfo(stageId)!;
        listWaveEnemyInfo.Clear();
        listWaveEnemyInfo.AddRange(ConfigAssetsMgr.Instance._waveEnemyConfig.WavesOf(curStageInfo));
        maxWave = listWaveEnemyInfo.Count;
        bounds = new(curStageInfo.bounds_x, curStageInfo.bounds_z);
        rectangleVec2 = new(bounds.X > 0 ? bounds.X : bossWallLimitVec2.X, bounds.Z > 0 ? bounds.Z : bossWallLimitVec2.Y);
        SupplyBoxSpawner.Instance.probabilityId = curStageInfo.boxProbabilityId;
    }

    private void End(bool isPass, Action before)
    {
        if (isResultShown)
            return;
        GameManager.Instance.GameOver();
        if (isPass)
            Player.Instance.StopReviveChain();
        if (!IsWon)
            GameInsideData.Instance.KeepResult(isPass);
        StopRoutines();
        Delay.DelayInvoke(this, () =>
        {
            isResultShown = true;
            before();
            ShowResult(isPass);
        }, ResultAfter, false);
    }

    private void ShowResult(bool isPass)
    {
        switch (m_StageType)
        {
            case Enums.StageType.SeasonRank:
                UIMgr.Instance.ShowTip(UITipId.SeasonResult);
                break;
            case Enums.StageType.Challenge_One or Enums.StageType.Challenge_Two or Enums.StageType.Challenge_Three:
                UIMgr.Instance.ShowDlg(UIDlgId.ChallengeResult, isPass);
                break;
            default:
                UIMgr.Instance.ShowDlg(UIDlgId.Result, isPass);
                break;
        }
    }
}
