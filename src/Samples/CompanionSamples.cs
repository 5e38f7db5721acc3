namespace Tovik.Samples;

/// <summary>A pet of each kind of attack among enemies, just as its spell is at its best.</summary>
internal sealed class CompanionSamples : FeatureSamples
{
    private const int Crowd = 26;
    private const float Tough = 50;
    private const int Lasting = 1_000_000;
    private const float Opening = 4;

    public override IEnumerable<Sample> All =>
    [
        Shown("greets", 20102, 0.7f, 0),
        Shown("bottle", 20102, 6),
        Shown("fire", 20207, 9.8f),
        Shown("thunder", 20304, 3.62f),
        Shown("icicle", 20607, 2.3f),
        Shown("waves", 20702, 3.6f),
        Shown("ray", 20911, 2.4f),
    ];

    private static Sample Shown(string name, int petId, float after, int crowd = Crowd) => new("Pet-" + name, () =>
    {
        var (run, waves) = (GameInsideData.Instance, EnemySpawnerMgr.Instance);
        run.ClearScene();
        run.InitData(1, Enums.StageType.Normal);
        var stats = Player.Instance.m_Struct;
        (stats.totalHp, stats.curHp, stats.exp_skin) = (Lasting, Lasting, -1);
        Tour.Live(World.Current, Opening);
        waves.OnBossClear();
        WeaponSys.Instance.InitData();
        var tables = ConfigAssetsMgr.Instance;
        for (var i = 0; i < crowd; i++)
        {
            var kind = i % 2 + 1;
            var place = StageBounds.Direction(i * 360f / crowd) * Rand.Float(15, 45);
            waves.SpawnEnemy(tables._enemyListConfig.GetObject(tables._enemyConfig[kind].name)!, Tough, 1, 1, kind, place, EnemySpawnerMgr.SpawnerType.Normal);
        }
        var pets = PetDataMgr.Instance;
        pets.petDic[pets.curFightId = 1] = new() { petId = petId, lv = 1 };
        Player.Instance.CreatePet();
    }, after);
}
