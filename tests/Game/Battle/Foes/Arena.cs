namespace Tovik.Tests.Game.Battle.Foes;

/// <summary>An empty field with a hero who stands still, and the services that enemies talk to.</summary>
internal sealed class Arena : GameWorld
{
    public new const float Frame = 1 / 50f;

    public Arena() : base(frame: Frame)
    {
        Add<GameInsideData>("Run");
        Add<EnemySpawnerMgr>("Waves");
        Add<EnemyDropSpawner>("Drops");
        Add<EnemyBulletSpawner>("Bullets");
        Add<Camera>("Camera");
        Library.Template("Overlay").Make();
        var hero = new Node("Hero") { Layer = Layer.Player };
        hero.Add(new Circle { radius = 1.6f });
        hero.Add(new Body());
        hero.Add(new Player());
        World.Scene.Add(hero);
        Library.Template("RelicSkills").Make(hero);
        RoundOff();
        Hero.InitStruct();
        GameManager.Instance.IsPlaying = true;
    }

    public static Player Hero => Player.Instance;
    public static float HeroHp => Hero.m_Struct.curHp;

    /// <summary>Whatever he owns, the hero has 100 attack and 500 HP, so that every share of them is a round number.</summary>
    public static void RoundOff()
    {
        var profile = PlayerDataMgr.Instance;
        profile.playerBaseAttack += 100 - profile.GetPlayerPower();
        profile.playerBaseHp += 500 - profile.GetPlayerHp();
    }

    /// <summary>Puts an enemy on the field as a wave would.</summary>
    public static Enemy Spawn(string name, float x, float z, float hp = 1, Enums.StageType stage = Enums.StageType.Normal)
    {
        var info = ConfigAssetsMgr.Instance._enemyConfig.Rows.Single(r => r.name == name);
        var node = PoolManager.Instance.GetObject(Library.Template(name));
        node.Position = new(x, 0, z);
        var enemy = node.Get<Enemy>()!;
        enemy.InitData(hp, 1, 1, info.index, EnemySpawnerMgr.SpawnerType.Normal, stage);
        EnemySpawnerMgr.Instance.m_enemyList.Add(node);
        return enemy;
    }

    /// <summary>Lives on for so many seconds, or until something is so.</summary>
    public float Live(float seconds, Func<bool>? until = null)
    {
        var time = 0f;
        for (; time < seconds - Frame / 2 && until?.Invoke() != true; time += Frame)
            World.Tick(Frame);
        return time;
    }

    private void Add<T>(string name) where T : Component, new() => World.Scene.Add(new Node(name)).Add<T>();
}
