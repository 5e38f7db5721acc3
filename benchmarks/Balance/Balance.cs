/*
 * Checks the game's balance by simulated play, with one method for each mode, which prints a table
 * and returns false if a limit was broken, but only after measuring everything. On the main stages
 * the players' present state feeds the runs, and the odds from these runs feed the lives that go
 * on to the next stage, so the order of stages matters. The daily, box, season and challenge modes
 * take ready trials from Series instead, and MeasureLife plays no runs at all.
 */
using Tovik.Samples;

namespace Tovik.Benchmarks;

/// <summary>
/// Lets players of average skill live through the game, each with a luck of his own. They play each stage many times by turns with
/// what they own by then, and go on with what these runs tell. The shares of wins should fall smoothly, and their strength follow
/// growth.csv on average.
/// </summary>
internal static class Balance
{
    private const string StrengthHeading = "battles  role  attack    of         HP     of          N";
    private const string WinsHeading = "  won  wanted  median time";
    private const string HarmHeading = "HP lost  a touch at 0:20, 1:00, the end";

    private const float LeastSpent = 1 / 3f;
    private const int MostShards = 200_000;

    /// <summary>Under each handicap of the daily challenge he wins at least this much of what he wins under the others.</summary>
    private const float LeastOfOthers = 0.5f;

    /// <summary>Days. The last two lie a week apart.</summary>
    private static readonly int[] LooksIntoPurse = [10, 20, 30, 40, 50, 60, 70, 83, 90];

    /// <summary>False when they meet a wall or leave the band.</summary>
    public static bool Measure(Series series)
    {
        Console.WriteLine($"stage  {StrengthHeading} {WinsHeading} {Series.CourseHeading}  {HarmHeading}");
        var lives = Enumerable.Range(1, Series.Lives).Select(luck => new Life(luck: luck)).ToList();
        lives.ForEach(life => life.Reach(series.First));
        var isKept = true;
        foreach (var stage in series.Stages(ConfigAssetsMgr.BuiltIn._stageConfig))
        {
            var players = lives.ConvertAll(life => life.Now);
            // Seeds start at 1, so with ten lives seed 1 plays the second of them and seed 10 the
            // first, and 100 runs give each life ten.
            var runs = series.Play(seed => TrialRun.OnStage(players[seed % players.Count], seed, isMortal: true));
            var odds = TrialRun.Tell(runs);
            // A wall is where less than one win is to be expected in MostBattles tries: were that
            // 20, a share of 4 % would give 0.8 and be a wall.
            var (standing, isWall) = (Average(players), odds.Share * Pace.MostBattles < 1);
            Console.WriteLine($"{Series.Name(stage)}   {Strength(players[0], standing)} {Wins(runs, Series.Wanted(stage))}{Remark(standing)}{(isWall ? "   A WALL" : "")}");
            isKept &= standing.IsAsExpected && !isWall;
            // The lives move on only after the row is printed, since it tells how strong they were
            // in these runs. All get the same pooled odds; at a wall, odds made from one win in
            // MostBattles replace the measured ones, whose share may be 0.
            lives.ForEach(life => life.Pass(isWall ? Odds.Expected(stage, 1f / Pace.MostBattles) : odds));
        }
        lives.ForEach(life => life.Dispose());
        return isKept;
    }

    /// <summary>The same life at the wanted shares of wins, without playing a run: for tuning prices and chests.</summary>
    public static bool MeasureLife(int luck = Life.OrdinaryLuck)
    {
        Console.WriteLine($"stage  {StrengthHeading}");
        var isKept = true;
        foreach (var player in Life.Arrivals(luck: luck))
        {
            var standing = player.Measure();
            Console.WriteLine($"{Series.Name(ConfigAssetsMgr.BuiltIn._stageConfig[player.Stage])}   {Strength(player, standing)}{Remark(standing)}");
            isKept &= standing.IsAsExpected;
        }
        // The single & runs MeasureWorth even after a failure, so its table is printed in either
        // case.
        return isKept & MeasureWorth(luck);
    }

    /// <summary>Each handicap is told by itself too, on one stage after the other: none may make a day a lost one.</summary>
    public static bool MeasureDaily(Series series)
    {
        var stages = new List<TrialRun[]>();
        // This has to come first, as it fills the list of runs from which the second table is
        // made.
        var isKept = Measure("daily", series, series.Daily(), stages);
        var all = stages.SelectMany(runs => runs).ToList();
        Console.WriteLine("\n  won  on each stage, when");
        foreach (var handicap in all.Select(run => run.Handicap).Distinct().Order())
        {
            // With 30 % won under this handicap and 70 % under the others, 30 < 35 marks it as too
            // hard. If no other handicap came up, the others count as 0 and nothing is marked.
            var isTooHard = Won(all, IsIt) < LeastOfOthers * Won(all, run => !IsIt(run));
            Console.WriteLine($"{Won(all, IsIt),3:0} %  {string.Concat(stages.Select(runs => $"{Won(runs, IsIt),3:0} "))} {ConfigAssetsMgr.BuiltIn._entryConfig[handicap].destribe}{(isTooHard ? "   TOO HARD" : "")}");
            isKept &= !isTooHard;

            bool IsIt(TrialRun run) => run.Handicap == handicap;
        }
        return isKept;

        // Without a matching run this gives 0 instead of throwing, so a 0 in the table can also
        // mean that the handicap didn't come up on that stage.
        static float Won(IEnumerable<TrialRun> runs, Func<TrialRun, bool> which) => runs.Where(which).Select(run => run.Won ? 100f : 0).DefaultIfEmpty().Average();
    }

    public static bool MeasureBoxes(Series series) => Measure("boxes", series, series.Boxes());

    public static bool MeasureSeason(Series series) => Measure("season", series, series.Season());

    /// <summary>What three months bring him, and whether he still has a use for it.</summary>
    private static bool MeasureWorth(int luck)
    {
        Console.WriteLine("\n day  role  gold earned     spent      held  pet shards  lesser arcana  greater");
        using var life = new Life(luck: luck);
        var purses = new List<Purse>();
        foreach (var day in LooksIntoPurse)
        {
            life.LiveTo(day);
            var purse = life.Purse;
            purses.Add(purse);
            Console.WriteLine($"{life.Day,4} {purse.Level,5} {purse.GoldEarned,12} {purse.GoldSpent,9} {purse.Gold,9} {purse.PetShards,11} {purse.LesserArcana,14} {purse.GreaterArcana,8}");
        }
        var (first, weekAgo, last) = (purses[0], purses[^2], purses[^1]);
        // Only what came and went after the first look counts: earned from 10,000 to 70,000 and
        // spent from 5,000 to 35,000 gives 30,000 / 60,000 = 50 %. The cast keeps the fraction.
        var spent = (float)(last.GoldSpent - first.GoldSpent) / (last.GoldEarned - first.GoldEarned);
        Console.WriteLine($"From day {LooksIntoPurse[0]} on he spends {spent * 100:0} % of the gold that he earns.");
        return Holds(spent >= LeastSpent, "Gold has lost its worth") & Holds(last.Level > weekAgo.Level, "His experience is useless") & Holds(last.PetShards < MostShards, "Pet shards lie idle");

        static bool Holds(bool isKept, string otherwise)
        {
            if (!isKept)
                Console.WriteLine(otherwise);
            return isKept;
        }
    }

    /// <summary>
    /// Only a wall makes this fail; the wanted share is printed for comparison. A caller who wants
    /// to sum up the runs further passes a list, which gets one array for each trial, in their
    /// order.
    /// </summary>
    private static bool Measure(string mode, Series series, IEnumerable<Trial> trials, List<TrialRun[]>? played = null)
    {
        Console.WriteLine($"{mode} {WinsHeading} {Series.CourseHeading}  {HarmHeading}  median damage");
        var isKept = true;
        foreach (var trial in trials)
        {
            var runs = series.Play(seed => trial.Play(seed, true));
            played?.Add(runs);
            var isWall = TrialRun.Tell(runs).Share * Pace.MostBattles < 1;
            Console.WriteLine($"{trial.Stage.stageId,5} {Wins(runs, trial.Wanted)}{runs.Select(run => run.Score).Order().ElementAt(runs.Length / 2),15:N0}{(isWall ? "   A WALL" : "")}");
            isKept &= !isWall;
        }
        return isKept;
    }

    public static bool MeasureChallenges(Series series)
    {
        Console.WriteLine($"challenge {WinsHeading} {Series.CourseHeading}  {HarmHeading}");
        var isKept = true;
        foreach (var (difficulty, trial) in series.Challenges())
        {
            var runs = series.Play(seed => trial.Play(seed, true));
            // The share is exactly 1 only if all runs were won, so a single loss is enough to
            // avoid the second remark.
            var (share, remark) = (TrialRun.Tell(runs).Share, "");
            if (share * Pace.MostBattles < 1)
                remark = "   A WALL";
            else if (share == 1)
                remark = "   NO CHALLENGE";
            Console.WriteLine($"{Series.Name(trial.Stage)} {(int)difficulty}  {Wins(runs, trial.Wanted)}{remark}");
            isKept &= remark == "";
        }
        return isKept;
    }

    private static Standing Average(List<Arrival> players)
    {
        var all = players.ConvertAll(player => player.Measure());
        // The copy keeps the first player's values for whatever isn't set here, so those are no
        // averages.
        return all[0] with
        {
            Level = Of(his => his.Level),
            Power = Of(his => his.Power),
            Hp = Of(his => his.Hp),
            Difficulty = all.Average(his => his.Difficulty),
        };

        // Halves go to the even neighbour: levels 12 and 13 average 12.5 and show as 12.
        int Of(Func<Standing, int> value) => (int)MathF.Round((float)all.Average(value));
    }

    /// <summary>
    /// The battles are those of the one player passed in, even where his standing is an average
    /// over all lives.
    /// </summary>
    private static string Strength(Arrival player, Standing his) =>
        $"{player.Battles,7} {his.Level,5} {his.Power,7} {his.ExpectedPower,5} {his.PowerShare,4:0.00} {his.Hp,5} {his.ExpectedHp,6} {his.HpShare,4:0.00} {his.Difficulty,5:0.00}";

    private static string Remark(Standing standing) => standing.IsAsExpected ? "" : $"   NOT WITHIN {Pace.Weakest} TO {Pace.Strongest}";

    /// <summary>
    /// The share of wins is cut, not rounded: 199 of 200 shows as 99 %, so 100 % means that no run
    /// was lost.
    /// </summary>
    private static string Wins(TrialRun[] runs, float wanted) =>
        $"{runs.Count(run => run.Won) * 100 / runs.Length,3} % {wanted * 100,5:0} % {Series.Median(runs, run => run.Time),10:0} s {Series.Course(runs)} {Series.Median(runs, run => run.Lost) * 100,6:0} %" +
        $"{Percent(runs, run => run.EarlyTouch),10}{Percent(runs, run => run.MinuteTouch),8}{Percent(runs, run => run.LastTouch),8}";

    /// <summary>
    /// A run that ends before a look keeps its last touch up to then: one lost at 0:40 still counts
    /// in the column for 1:00, with what it met by 0:40.
    /// </summary>
    private static string Percent(TrialRun[] runs, Func<TrialRun, float> share) => $"{Series.Median(runs, share) * 100:0.0} %";
}
