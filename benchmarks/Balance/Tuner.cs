namespace Tovik.Benchmarks;

/// <summary>
/// Finds by what the HP of a stage's bosses and the power of all its enemies must be multiplied, for the wanted length of fights
/// and share of wins. It tries them out: each batch of runs is played at the best guess of those before it. Where the power must
/// stay near that of the neighbours, the HP of the common enemies are sought instead; of a challenge only its handicap.
/// </summary>
internal static class Tuner
{
    private const float WantedFight = 40;
    private const int BossRounds = 2;
    private const int Rounds = 5;

    /// <summary>Other runs than those that prove the balance.</summary>
    private const int FirstSeed = 1001;

    /// <summary>What is known before any run: how quickly the chance to win falls with the power, and with the HP.</summary>
    private const float Steepness = 3.5f;
    private const float SteepnessByHp = 2;
    private const float MostStep = 0.7f;

    public static void Tune(Series series, IEnumerable<Trial> trials, bool byHp)
    {
        Console.WriteLine($"stage  wanted  multiply {(byHp ? "   HP" : "power")} by  boss HP by  won at last  in all  median fight  longest");
        foreach (var trial in trials)
            Tune(series, trial, byHp);
    }

    private static void Tune(Series series, Trial trial, bool byHp)
    {
        var waves = ConfigAssetsMgr.BuiltIn._waveEnemyConfig.WavesOf(trial.Stage);
        var seed = FirstSeed;
        TrialRun[] Play(bool isMortal) => series.Play(series.Runs, (seed += series.Runs) - series.Runs, luck => trial.Play(luck, isMortal));

        var bossHp = 1f;
        for (var round = 0; round < BossRounds && trial.Handicap == null && waves.Exists(HoldsTheClock); round++)
        {
            var times = BossFights.Times(Play(isMortal: false));
            var factor = WantedFight / times[times.Count / 2];
            bossHp *= factor;
            foreach (var wave in waves.Where(HoldsTheClock))
                wave.hpIncreased *= factor;
        }
        var (strength, guess) = (1f, 1f);
        var tries = new List<(float Strength, int Won, int Runs)>();
        TrialRun[] runs = [];
        for (var round = 0; round < Rounds; round++)
        {
            trial.Handicap?.Multiply(guess);
            foreach (var wave in trial.Handicap == null ? waves : [])
                if (!byHp)
                    wave.powIncreased *= guess / strength;
                else if (!wave.IsOpening && !wave.HasBosses)
                    wave.hpIncreased *= guess / strength;
            strength = guess;
            runs = Play(isMortal: true);
            tries.Add((strength, runs.Count(run => run.Won), runs.Length));
            guess = strength * Math.Clamp(Guess(tries, trial.Wanted, byHp ? SteepnessByHp : Steepness) / strength, 1 - MostStep / 2, 1 + MostStep);
        }
        trial.Handicap?.Multiply(1);
        var fights = BossFights.Times(runs);
        Console.WriteLine($"{trial.Stage.stageId,5} {trial.Wanted * 100,5:0} % {guess,18:0.000} {bossHp,11:0.000} {tries[^1].Won * 100 / tries[^1].Runs,10} % {string.Join(' ', tries.Select(t => $"{t.Strength:0.00}:{t.Won * 100 / t.Runs}"))}" +
            $" {(fights.Count == 0 ? 0 : fights[fights.Count / 2]),6:0} s {fights.LastOrDefault(),6:0} s  {trial.Handicap?.Name}");
    }

    private static bool HoldsTheClock(WaveEnemyInfo wave) => wave.behaviorId == 4;

    /// <summary>The strength at which the likeliest curve through all tries has the wanted share. The chance to win falls with the
    /// logarithm of the strength; only its place is sought, its slope is known well enough.</summary>
    private static float Guess(List<(float Strength, int Won, int Runs)> tries, float wanted, float steepness)
    {
        var (low, high) = (-4f, 4f);
        while (high - low > 0.001f)
        {
            var middle = (low + high) / 2;
            var missing = tries.Sum(t => t.Won - t.Runs / (1 + MathF.Exp(steepness * (MathF.Log(t.Strength) - middle))));
            (low, high) = missing > 0 ? (middle, high) : (low, middle);
        }
        return MathF.Exp(low - MathF.Log(wanted / (1 - wanted)) / steepness);
    }
}
