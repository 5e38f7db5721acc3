namespace Tovik.Samples;

/// <summary>Every chapter with a boss, a crowd and some last forms in it: here the hero and every danger must be seen at a glance.</summary>
internal sealed class FieldSamples : FeatureSamples
{
    private const int StagesInChapter = 3;
    private const float Opening = 3;
    private const int Crowd = 30;
    private const int Lasting = 1_000_000;

    private static readonly (int Boss, int[] Weapons)[] Scenes =
    [
        (201, [1, 6]), (203, [7, 20]), (205, [8, 3]), (207, [16, 5]), (206, [17, 2]),
        (202, [11, 21]), (204, [10, 15]), (208, [22, 24]), (207, [23, 9]), (209, [12, 13]),
    ];

    public override IEnumerable<Sample> All => Scenes.Select((scene, i) => new Sample($"Field-{i + 1}", () => Fight(i * StagesInChapter + 1, scene.Boss, scene.Weapons), After: Opening));

    private static void Fight(int stage, int boss, int[] weapons)
    {
        var (run, waves, tables) = (GameInsideData.Instance, EnemySpawnerMgr.Instance, ConfigAssetsMgr.Instance);
        run.ClearScene();
        run.InitData(stage, Enums.StageType.Normal);
        // He neither falls nor is called away to the cards, and the fight waits until the banner of the start has gone.
        var stats = Player.Instance.m_Struct;
        (stats.totalHp, stats.curHp, stats.exp_skin) = (Lasting, Lasting, -1);
        Tour.Live(World.Current, Opening + 1);
        waves.OnBossClear();
        foreach (var weapon in weapons)
            for (var level = 0; level < WeaponSkillInfo.RedLevel; level++)
                TovikOptionsMgr.Instance.ChooseTovikOption(weapon);
        var row = tables._stageConfig.GetInfo(stage)!;
        var kinds = Enumerable.Range(row.startWaveId, row.endWaveId - row.startWaveId).SelectMany(id => tables._waveEnemyConfig[id].ListEnemyId).Distinct().ToList();
        for (var i = 0; i < Crowd; i++)
            waves.SpawnEnemyOutSide(kinds[i % kinds.Count], StageBounds.Direction(i * 360f / Crowd) * Rand.Float(24, 55));
        waves.SpawnBoss(boss, new(7, 0, 26), 0);
        PlayWindow.Instance!.OnShowBossBar(true);
        PlayWindow.Instance.Introduce(Library.Template(tables._enemyConfig[boss].name));
    }
}
