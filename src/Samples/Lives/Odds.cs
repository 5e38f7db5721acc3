namespace Tovik.Samples;

/// <summary>What the runs of a stage tell: how often it is won, and what a victory and a defeat bring.</summary>
public sealed record Odds(float Share, IReadOnlyList<RunInfo> Wins, IReadOnlyList<RunInfo> Defeats)
{
    private const int Gold = (int)Enums.CurrencyType.Gold;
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
}
