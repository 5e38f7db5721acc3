namespace Tovik.Samples;

/// <summary>What the runs of a stage tell: how often it is won, and what a victory and a defeat bring.</summary>
public sealed record Odds(float Share, IReadOnlyList<RunInfo> Wins, IReadOnlyList<RunInfo> Defeats)
{
    private const int Gold = (int)Enums.CurrencyType.Gold;
    private const int Experience = 7;
    private const int KillsASecond = 10;

    /// <summary>Picked up in a whole run, from crates and chests, as "bench balance" finds it.</summary>
    private const int GoldASecond = 2;

    /// <summary>The same without playing. A defeat comes after two thirds of the way and pays half the award.</summary>
    public static Odds Expected(StageInfo stage, float share, int awardTimes = 1)
    {
        var seconds = (int)ConfigAssetsMgr.BuiltIn._waveEnemyConfig.WavesOf(stage).Last().startRunTime;
        return new(share, [Run(seconds, isWon: true)], [Run(seconds * 2 / 3, isWon: false)]);

        RunInfo Run(int lasted, bool isWon) => new()
        {
            stageId = stage.stageId,
            isPass = isWon ? 1 : 0,
            fightSecond = lasted,
            killCount = lasted * KillsASecond,
            items = [.. stage.passAward.Select(award => new Item(award.itemId, awardTimes * (award.number / (isWon ? 1 : 2)))), new(Gold, lasted * GoldASecond)],
        };
    }

    /// <summary>With what these talents pay for the kills: late in the game that is half of a run's experience.</summary>
    public Odds WithBounties(IEnumerable<TalentInfo> talents)
    {
        return this with { Wins = [.. Wins.Select(Paid)], Defeats = [.. Defeats.Select(Paid)] };

        RunInfo Paid(RunInfo run) => run with
        {
            items = [.. run.items, .. Bounty(Perks.BountyGold, Gold, run.killCount / Player.KillsForGold), .. Bounty(Perks.BountyExp, Experience, run.killCount / Player.KillsForExp)],
        };

        IEnumerable<Item> Bounty(int perk, int item, int times) =>
            talents.Where(talent => talent.attributeType == perk).Select(talent => new Item(item, talent.addValue * times));
    }
}
