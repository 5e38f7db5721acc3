namespace Tovik.Server;

/// <summary>One run of a pass, and how far the player is in it.</summary>
public sealed class PassRun
{
    public int index;
    public int activityId;
    public DateTimeOffset ends;
    public int level = 1;
    public int points;
    public bool isGold;

    /// <summary>The product that made it golden.</summary>
    public int paid;

    /// <summary>The level up to which each was claimed.</summary>
    public int freeLevel;
    public int goldLevel;
    public int boxLevel;

    internal static PassRun Begin(Turn turn, ActivityRun run) =>
        new() { index = run.Index, activityId = run.ActivityId, ends = run.Ends, boxLevel = turn.Tables._PassConfig.GetMaxLevel(PassInfo.Level) };

    internal bool IsOn(Turn turn) => turn.Now < ends;

    internal void Add(Turn turn, int number) => PassInfo.AddPoints(ref level, ref points, number, turn.Constants.PassLvExp);

    internal void Buy(Turn turn, PassPayInfo offer)
    {
        (isGold, paid) = (true, offer.payId);
        if (offer.payDan == PassPayInfo.WithLevels)
            level += turn.Constants.SuperPassLvUp;
    }

    internal PassReply Tell() => new(new(level, points, isGold, freeLevel, goldLevel, boxLevel));
}
