namespace Tovik.Server;

/// <summary>What a player has done on one stage.</summary>
public sealed class StageRecord
{
    public int maxWave;
    public int maxSeconds;
    public int maxKills;
    public List<int> chests = [];

    /// <summary>How many difficulties of its challenge are passed.</summary>
    public int challenge;
    public List<int> challengeChests = [];
    public bool giftBought;

    /// <summary>Only on the last stage, above which nobody gets.</summary>
    public bool markedPassed;

    public void Improve(RunInfo run) =>
        (maxWave, maxSeconds, maxKills) = (Math.Max(maxWave, run.maxWave), Math.Max(maxSeconds, run.fightSecond), Math.Max(maxKills, run.killCount));

    public StageEntry ToEntry(int stageId) => new(stageId, maxWave, maxSeconds, maxKills, chests, challenge, challengeChests, giftBought, markedPassed);
}
