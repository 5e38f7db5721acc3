/*
 * Freezes the figures of a finished run when it is constructed, then turns them into everything
 * that has to hear of them. RunEndDlg creates it, takes a RunReport from Report, calls Count for
 * the tallies that do not wait, and then begins the report. The report holds the request from
 * ResultCall and the callbacks Grant and Record or RecordChallenge, which work on the frozen
 * fields. A few values are still read live in Report and TellAnalytics, so both have to run while
 * the ended run is the current one. Season, challenge and box stage runs each take their own
 * branches throughout.
 */
using static Tovik.Tables.Enums;

namespace Tovik.Game;

/// <summary>A copy of the run as it ended. Its report may be answered when another run is on.</summary>
public sealed class RunResult(bool isSuccess)
{
    public readonly int curChapter = Run.GetCurChapterId;
    public readonly StageType chapterType = Run.GetCurStageType;
    /// <summary>
    /// Rounds to the nearest second, and a half goes to the even one: 90.5 gives 90 and 91.5 gives
    /// 92.
    /// </summary>
    public readonly int curSeconds = (int)MathF.Round(EnemySpawnerMgr.Instance.timer);
    public readonly int kilNumber = Run.KillEnemyNumber;
    /// <summary>
    /// The same list feeds the news, Grant and the request, so what is shown, booked and sent
    /// agrees. It is empty for a stage type that does not pay finds.
    /// </summary>
    public readonly List<Reward> propItemList = Run.GetCurStageType.PaysFinds() ? RunRewards.Of(StageOfRun, isSuccess) : [];

    /// <summary>All damage that was dealt, which is a season's score.</summary>
    private readonly long damage = Run.GetDamageStatisticsNum;

    private readonly string fightId = EnemySpawnerMgr.Instance.GetFightId;
    private readonly int wave = EnemySpawnerMgr.Instance.GetWaveId();
    private readonly int killBossNum = Run.KillBossNumber;
    private readonly int gold = Run.GameGold;
    private readonly int rNum = LevelOf(TovikOptionsType.Region);
    private readonly int sgNum = LevelOf(TovikOptionsType.SurroundGuard);
    private readonly int bcNum = LevelOf(TovikOptionsType.BoringCrown);
    private readonly Dictionary<string, int> skillList = Options.GameInsideSkillList();
    /// <summary>
    /// Copies each entry and not just the list, so that setting a property on the live one later
    /// does not change what Record and the news work with.
    /// </summary>
    private readonly List<TovikOptionStr> weapons = [.. Options.GetTovikOptionStrList_Weapon().Select(weapon => weapon with { })];

    public bool IsSuccess => isSuccess;

    /// <summary>
    /// Looked up once at construction. StageOfRun follows the current run and may name another
    /// stage later.
    /// </summary>
    public StageInfo Stage { get; } = StageOfRun;

    /// <summary>The longest run on this stage before this one.</summary>
    public int Best { get; } = Run.GetCurStageType switch
    {
        StageType.DailyChallenge => Profile.GetCurDailyStageData().useTime,
        StageType.SeasonRank => SeasonDataMgr.Instance.snRecord.maxSeconds,
        StageType.BoxStage => BoxStageDataMgr.Instance.GetStageRecord(Run.GetCurChapterId).maxFightSecond,
        _ => Profile.GetMaxChapterLifeTime(Run.GetCurChapterId),
    };

    public bool IsChallenge => chapterType.IsChallenge();

    /// <summary>What its summary counts beside the time.</summary>
    public int Counted => IsSeason ? (int)Math.Min(damage, int.MaxValue) : kilNumber;

    /// <summary>
    /// Whole minutes, the rest dropped: 119 seconds count as 1, and 59 as 0.
    /// </summary>
    private int Minutes => curSeconds / 60;

    private bool IsSeason => chapterType == StageType.SeasonRank;

    private bool IsBoxStage => chapterType == StageType.BoxStage;

    /// <summary>
    /// Goes into the general request alone; ResultCall has sent season and box stage runs elsewhere
    /// before this is read.
    /// </summary>
    private int FightType => IsChallenge ? RunInfo.Challenge : chapterType == StageType.DailyChallenge ? RunInfo.Daily : RunInfo.Normal;

    private static GameInsideData Run => GameInsideData.Instance;

    private static TovikOptionsMgr Options => TovikOptionsMgr.Instance;

    private static PlayerDataMgr Profile => PlayerDataMgr.Instance;

    private static TAStatisticsControl Analytics => TAStatisticsControl.Instance;

    /// <summary>
    /// The row must exist for the current stage type and chapter, as the result is used without a
    /// null check.
    /// </summary>
    private static StageInfo StageOfRun => ConfigAssetsMgr.Instance.StagesOf(Run.GetCurStageType).GetInfo(Run.GetCurChapterId)!;

    /// <summary>
    /// Builds the request at once but hands over Grant and Record as callbacks, null where nothing
    /// is to be granted. The first pass is asked for here, before Record can enter this run in the
    /// profile. Challenges and seasons leave both isWon and isLost false and bring no news of
    /// skills; a season also reports 0 minutes.
    /// </summary>
    public RunReport Report(Action draw) => new(ResultCall())
    {
        Chests = IsBoxStage ? ServerSystem.ResultBoxStageFight(Run.CurBoxStageChestNum, isSuccess, curChapter) : null,
        Grant = IsChallenge || IsSeason ? null : Grant,
        Record = IsChallenge ? RecordChallenge : Record,
        Draw = draw,
        News = new()
        {
            isWon = isSuccess && !IsChallenge && !IsSeason,
            isFirstPass = isSuccess && chapterType == StageType.Normal && Profile.WouldBeFirstPass(curChapter),
            skills = IsChallenge || IsSeason ? [] : TovikOptionsMgr.NewForms(weapons),
            minutes = IsSeason ? 0 : Minutes,
            isLost = !isSuccess && !IsChallenge && !IsSeason,
            items = propItemList.ConvertAll(reward => reward.Item),
        },
    };

    /// <summary>Tells all who count runs without waiting for the server.</summary>
    public void Count()
    {
        TellAnalytics();
        var tasks = TaskRecordControl.Instance;
        if (chapterType == StageType.Normal)
            tasks.TaskStatistics(TaskOverAllType.Result_Main, 1);
        else if (IsChallenge)
            tasks.TaskStatistics(TaskOverAllType.Result_Challenge, 1);
        // A season counts the damage, not who was defeated.
        new RunDeeds(isSuccess, IsSeason ? 0 : kilNumber, IsSeason ? 0 : killBossNum, rNum, sgNum, bcNum).Tell(tasks.TaskStatistics);
        // A season adds nothing to the piggy bank and leaves the continue and defeat counters
        // alone.
        if (IsSeason)
            return;
        ShopDataMgr.Instance.CalculatePiggBankAdd(Minutes);
        // A challenge has added its minutes above, but neither clears M_ContinueTimes nor counts
        // as a defeat.
        if (IsChallenge)
            return;
        if (isSuccess)
            ShopDataMgr.Instance.M_ContinueTimes = 0;
        else
            CountDefeat();
    }

    /// <summary>
    /// Mixes frozen figures with live ones, such as the hero's level and the skill list, so it
    /// belongs to the moment the run ends.
    /// </summary>
    private void TellAnalytics()
    {
        var hero = Player.Instance;
        Analytics.DoStatistics_MainChapterEnd(curChapter, $"{Profile.CurHeroId}", fightId, $"{isSuccess}", curSeconds, $"{hero.IsNormalRevive()}", $"{hero.curLevel}",
            Profile.GetTotalTalentNumber(), kilNumber, $"{chapterType}", $"{Profile.GetTryId()}", $"{PetDataMgr.Instance.curFightId}", $"{Run.GetDamageStatisticsNum}");
        Analytics.DoStatistics_SkillSelect_Result(curChapter, fightId, $"{hero.curLevel}", Run.InsideSkillList, $"{chapterType}");
    }

    /// <summary>
    /// Reads the state and the clicks as they are when the player leaves, not when the report
    /// began.
    /// </summary>
    public void TellLeaving(RunReport report) => Analytics.DoStatistics_ResultReport(fightId, $"{(int)report.resultState}", $"{report.clickNum}", $"{chapterType}");

    /// <summary>Whoever loses often has it easier, and is offered help.</summary>
    public static void CountDefeat()
    {
        ShopDataMgr.Instance.M_ContinueTimes++;
        AppData.Instance.normalChapterDefeateTimes++;
        Analytics.SetSuperProperties();
        Profile.ChangeDifficult_Defealt();
    }

    private static int LevelOf(TovikOptionsType type) => Options.GetSkillNumByType((int)type);

    /// <summary>
    /// Chooses one of three requests by stage type. A season sends damage and time without kills or
    /// items, a box stage sends its gold as a number, and the others send the whole reward list
    /// with the bonus added into each number.
    /// </summary>
    private Call ResultCall()
    {
        // The damage goes out as the full long; the cap in Counted limits just the figure on the
        // summary.
        if (IsSeason)
            return ServerSystem.SeasonResult(damage, curSeconds, isSuccess, rNum, sgNum, bcNum);
        // The keys are numbers in text form. Two that parse to the same number would make
        // ToDictionary throw.
        var skills = skillList.ToDictionary(skill => Common.ParseInt(skill.Key), skill => skill.Value);
        return IsBoxStage
            ? ServerSystem.BoxResult(new()
            {
                fightSecond = curSeconds,
                killCount = kilNumber,
                maxWave = wave,
                stageId = curChapter,
                isPass = isSuccess ? 1 : 0,
                goldNum = gold,
                useSkill = skills,
                killBossCount = killBossNum,
                qiDaoCnt = rNum,
                fuShiCnt = sgNum,
                yinBiShouCnt = bcNum,
            })
            : ServerSystem.Result(new()
            {
                fightType = FightType,
                fightSecond = curSeconds,
                killCount = kilNumber,
                maxWave = wave,
                stageId = curChapter,
                items = [.. propItemList.Select(reward => new Item(reward.Item.itemId, reward.Item.number))],
                useSkill = skills,
                isPass = isSuccess ? 1 : 0,
                maxChallenge = IsChallenge ? (int)chapterType : 0,
                killBossCount = killBossNum,
                qiDaoCnt = rNum,
                fuShiCnt = sgNum,
                yinBiShouCnt = bcNum,
            });
    }

    private void RecordChallenge()
    {
        // A lost challenge leaves no record.
        if (isSuccess)
            Profile.SetChallengeRecord(curChapter, (int)chapterType);
    }

    /// <summary>
    /// A box stage books just its gold entries here, while other stages book the whole list. The
    /// number booked is base plus bonus.
    /// </summary>
    private void Grant()
    {
        // The chests of a box stage come with their own answer.
        foreach (var reward in propItemList.Where(reward => !IsBoxStage || reward.ItemId == RunRewards.Gold))
            ProbabilityDropMgr.Instance.ItemObtain(reward.Item, $"Result_{chapterType}");
    }

    private void Record()
    {
        // The order matters little between the named types, but the last branch takes whatever is
        // left. Challenges do not come here, since Report gives them RecordChallenge.
        if (IsSeason)
            SeasonDataMgr.Instance.Result(isSuccess, damage, curSeconds);
        else if (IsBoxStage)
            BoxStageDataMgr.Instance.BoxStageResult(curChapter, wave, curSeconds, kilNumber, isSuccess);
        else if (chapterType == StageType.DailyChallenge)
        {
            // Yesterday's, continued today, earns none of today's chests.
            if (curChapter == Profile.GetCurDailyStageData().id)
                Profile.DailyResultRecord(curSeconds, isSuccess);
        }
        else
            Profile.ChapterResult(curChapter, wave, curSeconds, kilNumber, isSuccess);
        // The server adds nothing to the collection after a season's run.
        if (!IsSeason)
            TovikOptionsMgr.UnlockedSkillList(weapons);
    }
}
