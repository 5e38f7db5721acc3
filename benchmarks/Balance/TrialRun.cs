namespace Tovik.Benchmarks;

/// <summary>One run of the average player, and what came of it.</summary>
internal sealed class TrialRun
{
    private const float Frame = 1 / 30f;
    private const float Longest = 1800;

    /// <summary>A hero who may not fall is held here, where hits and healing can both be seen.</summary>
    private const float HeldAt = 0.6f;

    /// <summary>Each loss and gain, as a share of all HP.</summary>
    private readonly List<float> changes = [];

    public bool Won { get; private set; }

    /// <summary>The run's clock at the end, and when the last wave starts.</summary>
    public float Time { get; private set; }
    public float Goal { get; private set; }

    /// <summary>Seconds of play, those against bosses too.</summary>
    public float Lasted { get; private set; }
    public int Level { get; private set; }
    public int Kills { get; private set; }
    public int OpeningKills { get; private set; }

    /// <summary>The run's clock when a weapon first reached its last form, and how many did.</summary>
    public float? FirstEvolved { get; private set; }
    public int Evolved { get; private set; }

    public float Lost => -changes.Where(change => change < 0).Sum();

    public static TrialRun Play(int stage, ulong seed, bool isMortal)
    {
        using var world = new World(seed);
        world.Log.Line += (failed, text) =>
        {
            if (failed)
                Console.Error.WriteLine($"stage {stage}, seed {seed}: {text}");
        };
        Samples.SampleAccount.LogIn(stage);
        Launch.Instance.Stage = stage;
        world.Load("Game");
        world.Tick(Frame);
        var run = new TrialRun();
        run.Watch(world, isMortal);
        return run;
    }

    /// <summary>The greatest factor on all hits with which he would have won.</summary>
    public float Bearable()
    {
        var (lives, dies) = (0f, Won ? 100f : 0);
        while (dies - lives > 0.001f)
        {
            var factor = (lives + dies) / 2;
            (lives, dies) = Survives(factor) ? (factor, dies) : (lives, factor);
        }
        return lives;
    }

    private bool Survives(float factor)
    {
        var health = 1f;
        return changes.All(change => (health = MathF.Min(1, health + (change < 0 ? change * factor : change))) > 0);
    }

    private void Watch(World world, bool isMortal)
    {
        var (waves, hero, player) = (EnemySpawnerMgr.Instance, Player.Instance, new AveragePlayer(world));
        bool? won = null;
        UIMgr.Instance.uiDlgs.Single(d => d.dlg == UIDlgId.Result).onParamChange += p => won = p?.GetBool();
        WeaponSkillManager.Instance.OnLevelUpWeaponAction += NoteLevel;
        for (var time = 0f; won == null && time < Longest; time += Frame)
        {
            if (!isMortal)
                hero.m_Struct.curHp = hero.m_Struct.GetTotalHp() * HeldAt;
            var health = hero.GetHpPercent();
            player.Act();
            world.Tick(Frame);
            if (hero.GetHpPercent() != health)
                changes.Add(hero.GetHpPercent() - health);
            if (GameManager.Instance.IsPlaying)
                Lasted += Frame;
            if (waves.timer <= WaveEnemyInfo.OpeningTime)
                OpeningKills = GameInsideData.Instance.KillEnemyNumber;
        }
        (Won, Time, Goal) = (won == true, waves.timer, waves.GetPlayTargetTime());
        (Level, Kills) = (hero.curLevel, GameInsideData.Instance.KillEnemyNumber);
    }

    private void NoteLevel(Enums.WeaponType weapon)
    {
        if (TovikOptionsMgr.Instance.GetSkillNumByType((int)weapon) != WeaponSkillInfo.RedLevel)
            return;
        Evolved++;
        FirstEvolved ??= EnemySpawnerMgr.Instance.timer;
    }
}
