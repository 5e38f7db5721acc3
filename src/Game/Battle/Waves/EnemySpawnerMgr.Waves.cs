using System.Numerics;

namespace Tovik.Game;

// One wave after the other: its warning, its first enemies, its special ones, and the gaps that are filled until it ends.
public sealed partial class EnemySpawnerMgr
{
    private const int BigWaveText = 1022019;
    private const int BossText = 1022020;

    private Vector2 spawnVector2 = new(50, 60);
    private float spawnSize = 1;
    private float nextWaveTime;
    private double checkTimer;
    private double curPullEnemyTime;

    private IEnumerator<Wait> RunWave()
    {
        var wave = Wave;
        if (wave.HasBosses)
            wave = wave with { specialEnemyIdList = BossesOf(wave) };
        if (wave is { HasBosses: true, specialEnemyIdList.Count: 0 })
            wave = wave with { warningId = 0 };
        Warn(wave.warningId);
        PlayWindow.Instance?.OnShowBossBar(wave.warningId == 2);
        // Several share one bar, and it bears the name of the grandest.
        if (wave.warningId == 2 && wave.specialEnemyIdList.Select(TemplateOf).MaxBy(boss => boss.Model.Get<Enemy>()!.mode.size) is { } grandest)
            PlayWindow.Instance?.Introduce(grandest);
        spawnVector2 = wave.spawnerVector2;
        if (wave.cameraParamId > 0)
            cameraParamId = wave.cameraParamId;
        yield return Wait.Seconds(wave.interval);

        EventManager.Instance.OnWaveExpSpawnerEvent.Raise(wave.expCreateList, wave.expUpdateList);
        spawnSize = CameraFollow.Instance.SetCameraSize(wave.cameraParamId);
        KeepAway();
        for (var i = 0; i < wave.ListEnemyId.Count; i++)
            Spawn(wave.ListEnemyId[i], wave.ListEnemyNum[i]);
        if (!StartPattern(wave))
            spawnerState = SpawnerState.Keeping;
        nextWaveTime = listWaveEnemyInfo[Math.Min(curWave, listWaveEnemyInfo.Count - 1)].startRunTime;
    }

    private static void Warn(int warningId)
    {
        if (warningId is not (1 or 2))
            return;
        UIDynamicEffectMgr.Instance.CreateEnemyWarning(LanguageMgr.GetMessageByTextId(warningId == 1 ? BigWaveText : BossText));
        SoundSys.Instance?.PlaySoundByType(warningId == 1 ? SoundType.Warning_BigWave : SoundType.Warning_Boss);
    }

    /// <summary>Fills the gaps that the hero's weapons tore.</summary>
    private void KeepCounts()
    {
        if (isBossTime || spawnerState != SpawnerState.Keeping)
            return;
        if (timer >= nextWaveTime)
            EndMaintain();
        if (GameTime.Now < checkTimer || curWave > maxWave)
            return;
        KeepAway();
        var wave = Wave;
        for (var i = 0; i < wave.ListEnemyId.Count; i++)
            Spawn(wave.ListEnemyId[i], wave.ListEnemyNum[i] + Extra(wave.ListEnemyNum[i]) - crowd.Count(wave.ListEnemyId[i], m_enemyList));
        checkTimer = GameTime.Now + wave.checkInterval;
    }

    private int Extra(int count) => (int)MathF.Round(TestEnemyMul * count) + (int)MathF.Round((More?.param_x ?? 0) * count / 100f);

    private void EndMaintain()
    {
        spawnerState = SpawnerState.Rest;
        curWave++;
        if (curWave <= maxWave)
            Run(RunWave());
        else if (m_enemyList.Count == 0)
            Win("结束_001");
        else if (m_StageType == Enums.StageType.SeasonRank)
        {
            Debugger.Log("结束_001_1");
            ResultClick(true);
        }
    }

    /// <summary>The last boss is gone, or all waves are over and nobody is left: a story may still be told before the result.</summary>
    private void Win(string path)
    {
        if (!Player.Instance.IsDie && GameInsideData.Instance.CheckStroy(Enums.StoryType.LastBoss_Die))
        {
            Player.Instance.MoveToBossAround(bossCenterPos, null, DeadBossDistance);
            return;
        }
        Debugger.Log(path);
        ResultClick(true);
    }

    /// <summary>Whoever fell too far behind comes back in the hero's way.</summary>
    private void PullBack()
    {
        if (spawnerState != SpawnerState.Keeping || GameTime.Now < curPullEnemyTime)
            return;
        var wave = Wave;
        curPullEnemyTime = GameTime.Now + wave.pullEnemyIntervial;
        if (bounds.IsClosed)
            return;
        var hero = m_PlayerTrans.Position;
        var far = wave.pullEnemyDistance * spawnSize;
        for (var i = m_enemyList.Count - 1; i >= 0; i--)
            if (Vector3.DistanceSquared(m_enemyList[i].Position, hero) >= far * far)
                Pull(m_enemyList[i], hero);
        crowd.Forget();
    }

    private void Pull(Node node, Vector3 hero)
    {
        var enemy = node.Get<Enemy>()!;
        if (enemy.m_Type == Enums.EnemyType.Special)
            node.Position = RandomPlace();
        else if (enemy.m_Type == Enums.EnemyType.Boss)
            return;
        else if (enemy.spawnerType == SpawnerType.Special)
        {
            m_enemyList.Remove(node);
            PoolManager.Instance.RecycleObject(node);
        }
        else
            node.Position = Ahead(node.Position, hero);
    }

    /// <summary>A place on the far side of the hero.</summary>
    private Vector3 Ahead(Vector3 at, Vector3 hero)
    {
        var away = Rand.Float(spawnVector2.X, spawnVector2.Y) * spawnSize;
        if (bounds.IsAlongX)
            return at with { X = hero.X + (at.X < hero.X ? away : -away) };
        if (bounds.IsAlongZ)
            return at with { Z = hero.Z + (at.Z < hero.Z ? away : -away) };
        var way = Vector3.Normalize(hero - at);
        return hero + way with { Y = 0 } * away;
    }
}
