using Tovik.Protocol;
using Tovik.Samples;
using Tovik.Server;

namespace Tovik.Benchmarks;

/// <summary>One run of the average player, and what came of it.</summary>
internal sealed class TrialRun
{
    private const float Frame = 1 / 30f;
    private const float Longest = 1800;

    /// <summary>A hero who may not fall is held here.</summary>
    private const float HeldAt = 0.6f;

    private const float FirstLook = 20;
    private const float SecondLook = 60;

    private RunInfo result = new();
    private float looks;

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

    /// <summary>All that hit him, as a share of his HP.</summary>
    public float Lost { get; private set; }

    /// <summary>What the touch of a common enemy takes of all his HP, early, after a minute and at last.</summary>
    public float EarlyTouch { get; private set; }
    public float MinuteTouch { get; private set; }
    public float LastTouch { get; private set; }

    public BossFights Bosses { get; } = new();

    /// <summary>All damage that he has dealt.</summary>
    public long Score { get; private set; }

    /// <summary>What he has picked up.</summary>
    public int Gold { get; private set; }

    /// <summary>What made this day's challenge hard; 0 elsewhere.</summary>
    public int Handicap { get; private set; }

    /// <summary>A run on his highest stage.</summary>
    /// <param name="live">Lives through so many seconds in place of the world alone.</param>
    public static TrialRun OnStage(Arrival player, int seed, bool isMortal, Action<World, float>? live = null) => Play($"stage {player.Stage}", seed, isMortal, world =>
    {
        player.LogIn(SampleAccount.ForgetStory);
        Launch.Instance.Stage = player.Stage;
        world.Load("Game");
    }, live);

    /// <summary>A run on a daily stage, in the week of that number, and so under its handicap and buff.</summary>
    public static TrialRun OnDaily(Arrival player, StageInfo stage, int seed, bool isMortal)
    {
        var clock = new ServerClock(Life.Begins.AddYears(1).AddDays(7 * seed));
        using var server = new GameServer(new(ConfigAssetsMgr.BuiltIn, Library.Folder) { Clock = clock });
        while (server.Realm.Edit(SampleAccount.Name, turn => DailyChallenge.StageOn(turn, turn.Today)) != stage)
            clock.Move(TimeSpan.FromDays(1));
        var today = server.Realm.Edit(SampleAccount.Name, turn => turn.Of<DailyChallenge>().Tell(turn));
        var run = Play($"daily stage {stage.stageId}", seed, isMortal, world =>
        {
            player.LogIn(server: server);
            world.Load("Game");
            world.Tick(Frame);
            PlayerDataMgr.Instance.LoadingDailyChallengeData(today);
            RunGate.Instance!.EnterAtOnce(new PaidStart(stage.stageId, Enums.StageType.DailyChallenge).Begin);
        });
        run.Handicap = today.deBuffer;
        return run;
    }

    /// <summary>A run on a box stage. What its bosses carry doesn't count here.</summary>
    public static TrialRun OnBoxes(Arrival player, StageInfo stage, int seed, bool isMortal) => Play($"box stage {stage.stageId}", seed, isMortal, world =>
    {
        player.LogIn();
        world.Load("Game");
        world.Tick(Frame);
        RunGate.Instance!.EnterAtOnce(() => GameInsideData.Instance.InitData(stage.stageId, Enums.StageType.BoxStage));
    });

    /// <summary>A run on a difficulty of a challenge.</summary>
    public static TrialRun OnChallenge(Arrival player, StageInfo stage, Enums.StageType difficulty, int seed) => Play($"{difficulty} of stage {stage.stageId}", seed, isMortal: true, world =>
    {
        player.LogIn();
        world.Load("Game");
        world.Tick(Frame);
        RunGate.Instance!.EnterAtOnce(() => GameInsideData.Instance.InitData(stage.stageId, difficulty));
    });

    /// <summary>A run of the season, which is won when he reaches the last box.</summary>
    public static TrialRun OnSeason(Arrival player, StageInfo arena, int seed, bool isMortal) => Play($"arena {arena.stageId}", seed, isMortal, world =>
    {
        player.LogIn(turn => turn.Of<Runs>().Open(turn, RunInfo.Season));
        world.Load("Game");
        world.Tick(Frame);
        RunGate.Instance!.EnterAtOnce(() => GameInsideData.Instance.InitData(arena.stageId, Enums.StageType.SeasonRank));
    });

    public static Odds Tell(TrialRun[] runs) => new(
        (float)runs.Count(run => run.Won) / runs.Length, [.. runs.Where(run => run.Won).Select(run => run.result)], [.. runs.Where(run => !run.Won).Select(run => run.result)]);

    private static TrialRun Play(string where, int seed, bool isMortal, Action<World> begin, Action<World, float>? live = null)
    {
        using var world = new World((ulong)seed);
        world.Log.Line += (failed, text) =>
        {
            if (failed)
                Console.Error.WriteLine($"{where}, seed {seed}: {text}");
        };
        begin(world);
        world.Tick(Frame);
        var run = new TrialRun();
        run.Watch(world, isMortal, live ?? (static (world, seconds) => world.Tick(seconds)));
        if (run.result.fightType == RunInfo.Season)
            return run;
        var limits = new RunLimits(ConfigAssetsMgr.BuiltIn, run.result);
        _ = limits.Cut();
        if (limits.Cuts != "")
            Console.Error.WriteLine($"{where}, seed {seed}: the server would cut {limits.Cuts}");
        return run;
    }

    private void Watch(World world, bool isMortal, Action<World, float> live)
    {
        var (waves, hero, player) = (EnemySpawnerMgr.Instance, Player.Instance, new AveragePlayer(world));
        bool? won = null;
        foreach (var screen in UIMgr.Instance.uiDlgs.Where(d => d.dlg is UIDlgId.Result or UIDlgId.ChallengeResult))
            screen.onParamChange += p => won = p?.GetBool();
        bool HasSeasonEnded() => UIMgr.Instance.IsShowByTip(UITipId.SeasonResult);
        WeaponSkillManager.Instance.OnLevelUpWeaponAction += NoteLevel;
        for (var time = 0f; won == null && time < Longest; time += Frame)
        {
            if (!isMortal)
                hero.m_Struct.curHp = hero.m_Struct.GetTotalHp() * HeldAt;
            var health = hero.GetHpPercent();
            player.Act();
            live(world, Frame);
            Lost += MathF.Max(0, health - hero.GetHpPercent());
            if (GameManager.Instance.IsPlaying)
            {
                Lasted += Frame;
                Bosses.Look(Frame);
            }
            if (waves.timer <= WaveEnemyInfo.OpeningTime)
                OpeningKills = GameInsideData.Instance.KillEnemyNumber;
            NoteTouch(waves, hero.m_Struct.GetTotalHp());
            if (HasSeasonEnded())
                won = ConfigAssetsMgr.Instance._SeasonBoxConfig.IsPassedAt((int)MathF.Round(waves.timer));
        }
        (Won, Time, Goal) = (won == true, waves.timer, waves.GetPlayTargetTime());
        Score = GameInsideData.Instance.GetDamageStatisticsNum;
        (Level, Kills, Gold) = (hero.curLevel, GameInsideData.Instance.KillEnemyNumber, GameInsideData.Instance.GameGold);
        var end = new RunResult(Won);
        result = new()
        {
            fightType = end.chapterType switch { Enums.StageType.DailyChallenge => RunInfo.Daily, Enums.StageType.BoxStage => RunInfo.Box, Enums.StageType.SeasonRank => RunInfo.Season, _ => RunInfo.Normal },
            stageId = end.curChapter,
            isPass = Won ? 1 : 0,
            fightSecond = end.curSeconds,
            killCount = Kills,
            killBossCount = GameInsideData.Instance.KillBossNumber,
            maxWave = waves.GetWaveId(),
            items = end.propItemList.ConvertAll(reward => new Item(reward.ItemId, reward.Item.number)),
        };
    }

    private void NoteTouch(EnemySpawnerMgr waves, float hp)
    {
        if (waves.timer < looks)
            return;
        looks = waves.timer + 1;
        var commons = waves.m_enemyList.Select(node => node.Get<Enemy>()!).Where(enemy => enemy.m_Type < Enums.EnemyType.Special).ToList();
        if (commons.Count == 0)
            return;
        LastTouch = (float)commons.Average(enemy => enemy.attackPower) / hp;
        if (waves.timer <= FirstLook)
            EarlyTouch = LastTouch;
        if (waves.timer <= SecondLook)
            MinuteTouch = LastTouch;
    }

    private void NoteLevel(Enums.WeaponType weapon)
    {
        if (TovikOptionsMgr.Instance.GetSkillNumByType((int)weapon) != WeaponSkillInfo.RedLevel)
            return;
        Evolved++;
        FirstEvolved ??= EnemySpawnerMgr.Instance.timer;
    }
}
