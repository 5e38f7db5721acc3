namespace Tovik.Samples;

/// <summary>A pet of each kind of attack among enemies, just as its spell is at its best.</summary>
internal sealed class CompanionSamples : FeatureSamples
{
    private const int Crowd = 22;
    private const float Tough = 50;
    private const int Lasting = 1_000_000;

    private const float Step = 0.05f;
    private const float Patience = 10;

    /// <summary>The banner of the start has gone.</summary>
    private const float Opening = 4;

    public override IEnumerable<Sample> All =>
    [
        new("Pet-greets", () => Enter(20102), 0.8f),
        Shown("bottle", 20102, "PetFire", 0.55f),
        Shown("fire", 20207, "PetFire", 1.6f),
        Shown("thunder", 20304, "PetThunder", 0.06f),
        Shown("icicle", 20607, "PetIcicle", 0.1f),
        Shown("waves", 20702, "", 0.9f),
        Shown("ray", 20911, "", 0.45f),
    ];

    /// <summary>Enemies come, and its spell leaves it.</summary>
    private static Sample Shown(string name, int petId, string spell, float after) => new("Pet-" + name, () =>
    {
        Enter(petId);
        Tour.Live(World.Current, Opening);
        var (waves, tables) = (EnemySpawnerMgr.Instance, ConfigAssetsMgr.Instance);
        waves.OnBossClear();
        // Its last spell was for them.
        Player.Instance.CreatePet();
        Tour.Live(World.Current, 1);
        for (var i = 0; i < Crowd; i++)
        {
            var kind = i % 2 + 1;
            var place = StageBounds.Direction(i * 360f / Crowd) * Rand.Float(14, 34);
            waves.SpawnEnemy(tables._enemyListConfig.GetObject(tables._enemyConfig[kind].name)!, Tough, 1, 1, kind, place, EnemySpawnerMgr.SpawnerType.Normal);
        }
        for (var left = Patience; spell != "" && left > 0 && !World.Current.Scene.Roots.Any(shot => shot.Name == spell && shot.Active && !PoolManager.IsParked(shot)); left -= Step)
            Tour.Live(World.Current, Step);
    }, after);

    /// <summary>A run in which he neither falls nor rises, and fights with nothing but his pet.</summary>
    private static void Enter(int petId)
    {
        var (run, pets) = (GameInsideData.Instance, PetDataMgr.Instance);
        run.ClearScene();
        pets.petDic[pets.curFightId = 1] = new() { petId = petId };
        run.InitData(1, Enums.StageType.Normal);
        var stats = Player.Instance.m_Struct;
        (stats.totalHp, stats.curHp, stats.exp_skin) = (Lasting, Lasting, -1);
        Delay.DelayInvoke(Player.Instance, WeaponSys.Instance.InitData, 0.5f, true);
    }
}
