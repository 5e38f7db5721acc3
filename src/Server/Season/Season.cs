using static Tovik.Tables.SeasonTaskInfo;

namespace Tovik.Server;

/// <summary>A player's week in the season: his league, his runs, and what they have brought him so far.</summary>
public sealed partial class Season : IDaily
{
    private static readonly TimeSpan SameStart = TimeSpan.FromMinutes(1);

    public int week;

    /// <summary>From 1. Each has an arena of its own.</summary>
    public int league = 1;

    /// <summary>The highest score of a run; 0 before the first one has ended, and once the week is paid.</summary>
    [Passing]
    public long best;

    /// <summary>Seconds of the longest one.</summary>
    [Passing]
    public int longest;

    /// <summary>He has reached the last box, so he may mop up.</summary>
    [Passing]
    public bool isPassed;

    /// <summary>Today's runs and mop-ups.</summary>
    public int plays;

    /// <summary>Asked for again soon after it, a run is the same one.</summary>
    public DateTimeOffset started;

    /// <summary>The league in whose arena it fights.</summary>
    public int arena;

    /// <summary>What the last result has brought, for a repeat after a lost answer.</summary>
    public List<Item> won = [];

    public SeasonGoals today = new();

    [Passing]
    public SeasonGoals whole = new();

    /// <summary>How often each good was bought.</summary>
    [Passing]
    public Dictionary<int, int> bought = [];

    public void Begin(Turn turn) => week = turn.Today.Week;

    public void NewDay(Turn turn, Day last)
    {
        (plays, today) = (0, new());
        foreach (var good in turn.Tables._SeasonShopConfig.Rows.Where(good => good.IsDaily))
            bought.Remove(good.index);
        // What was over before that day is history.
        turn.Of<Bygones>().Revisit(this, earlier =>
        {
            if (earlier >= last.Week)
                Close(turn, earlier);
        });
        Close(turn, week);
        EnterWeek(turn);
    }

    public void SetBack(Turn turn, Day last) => EnterWeek(turn);

    [Operation(Op.GetSeasonData)]
    public SeasonReply Tell(Turn turn) => new(
        week, (int)Math.Ceiling((turn.EndOfWeek - turn.Now).TotalSeconds), turn.SecondsToMidnight, league, SeasonList.PlaceOf(turn, league), plays, league,
        isPassed ? "1" : "0", turn.Tables._SeasonShopConfig.Rows.ToDictionary(good => good.index, BoughtOf), longest);

    /// <param name="item">1 for a mop-up.</param>
    [Operation(Op.SeasonStartGame)]
    public SeasonStartReply Start(Turn turn, int item)
    {
        turn.Need(item is 0 or 1, Code.NotUnderstood);
        NeedOpen(turn);
        var isMopUp = item == 1;
        if (!isMopUp && turn.Of<Runs>().open?.FightType == RunInfo.Season && (turn.Now - started).Duration() < SameStart)
            return new(plays, best, [], []);
        turn.Need(!isMopUp || isPassed, Code.ConditionNotMet);
        var price = turn.Ledger.Pay([new Item(SeasonPrice.Ticket, SeasonPrice.Tickets(plays)), new Item(SeasonPrice.MopUpTicket, item)]);
        CountPlay(turn);
        if (isMopUp)
        {
            Add(Damage, best);
            return new(plays, best, price, OpenBoxes(turn, turn.Tables._SeasonBoxConfig.Rows));
        }
        (started, arena) = (turn.Now, league);
        turn.Of<Runs>().Open(turn, RunInfo.Season);
        return new(plays, best, price, []);
    }

    [Operation(Op.SeasonResult)]
    public ItemsReply End(Turn turn, [AllArguments] SeasonRunInfo run)
    {
        turn.Need(run is { score: >= 0, time: >= 0 }, Code.NotUnderstood);
        if (turn.Of<Runs>().EndSeason(turn, run) is not var (began, seconds))
            return new(won);
        // The next start is another one, however soon it comes and whatever run was left open.
        started = default;
        var hasPassed = turn.Tables._SeasonBoxConfig.IsPassedAt(seconds);
        // One that the week's end has met counts for the new week, unless he has risen to another arena.
        if (began.Week == week || turn.Today.Number - began.Number == 1 && arena == league)
            Record(turn, Credible(turn, run.score, seconds), seconds);
        new RunDeeds(hasPassed, 0, 0, Level(run.qiDaoCnt), Level(run.fuShiCnt), Level(run.yinBiShouCnt)).Tell(turn.Count);
        return new(won = OpenBoxes(turn, turn.Tables._SeasonBoxConfig.Earned(seconds)));
    }

    private static void NeedOpen(Turn turn) => turn.Need(turn.Of<Stages>().IsPassed(GameParam.UnLockChapter_SeasonRank), Code.ConditionNotMet);

    private static int Level(int level) => Math.Min(level, WeaponSkillInfo.RedLevel);

    private static List<Item> OpenBoxes(Turn turn, IEnumerable<SeasonBoxInfo> boxes) =>
        turn.Ledger.Grant(boxes.Select(box => turn.Chance.Roll(turn.Tables._probabilityConfig[box.probabilityId].content)));

    /// <summary>A score is played in the game, so it counts up to what a very good run could bring.</summary>
    private static long Credible(Turn turn, long score, int seconds)
    {
        var most = SeasonLimit.Of(turn, seconds);
        if (score > most)
            turn.Complain($"The score of a season's run was cut from {score} to {most}.");
        return Math.Clamp(score, 1, most);
    }

    private void EnterWeek(Turn turn)
    {
        if (week == turn.Today.Week)
            return;
        if (!turn.Of<Bygones>().Change(this, week, turn.Today.Week))
            (best, longest, isPassed, whole, bought) = (0, 0, false, new(), []);
        week = turn.Today.Week;
    }

    private void Record(Turn turn, long score, int seconds)
    {
        isPassed |= turn.Tables._SeasonBoxConfig.IsPassedAt(seconds);
        longest = Math.Max(longest, seconds);
        Add(Damage, score);
        if (score <= best)
            return;
        best = score;
        turn.Score(SeasonList.NameOf(week, league), best);
    }

    private void CountPlay(Turn turn)
    {
        plays++;
        Add(Plays, 1);
        if (plays == 1)
            Add(Days, 1);
        turn.Count(Enums.TaskOverAllType.SeasonGameTimes);
    }

    private void Add(int mission, long number)
    {
        today.Add(mission, number);
        whole.Add(mission, number);
    }

    /// <summary>Once a week is over, he gets what he has reached and not taken. Whoever has played in it gets the reward of his league and of his place as well, and the first ten rise.</summary>
    private void Close(Turn turn, int ended)
    {
        if (ended >= turn.Today.Week)
            return;
        var left = turn.Tables._SeasonTaskConfig.GetInfoList(WholeSeason).FindAll(task => !whole.claimed.Contains(task.taskId) && whole.DoneOf(task.missionId) >= task.value);
        whole.claimed.AddRange(left.Select(task => task.taskId));
        List<AwardClassInfo> reached = [.. left.SelectMany(task => task.awardList)];
        if (best == 0)
        {
            turn.Of<Mailbox>().SendUnclaimed(turn, 9650009, 9645029, reached);
            return;
        }
        var (row, place) = (turn.Tables._SeasonRewardConfig[league], SeasonList.PlaceAtEnd(turn, ended, league));
        var rises = place <= SeasonRewardConfig.Rising && turn.Tables._SeasonRewardConfig.CanRise(league);
        best = 0;
        var items = row.awardList.Concat(turn.Tables._SeasonRoundRewardConfig.Of(league, place)?.awardList ?? []).Concat(reached);
        league += rises ? 1 : 0;
        var words = new LetterText { textId = rises ? 9650011 : 9650010, numbers = [place], names = [row.desId, turn.Tables._SeasonRewardConfig[league].desId] };
        turn.Of<Mailbox>().Send(turn, LetterText.Of(9650009), words, items.GroupBy(item => item.itemId, (id, same) => new Item(id, same.Sum(item => item.number))));
    }
}
