namespace Tovik.Server;

/// <summary>One run of a pass, and how far the player is in it.</summary>
public sealed class PassRun
{
    public const int FreeTrack = 0;
    public const int GoldTrack = 1;
    public const int Boxes = 2;
    private const int LetterTitle = 9621070;
    private const int LetterWords = 9621080;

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

    /// <summary>The level up to which a track can be claimed now.</summary>
    internal int Reached(Turn turn, int track) => track switch
    {
        GoldTrack when !isGold => 0,
        Boxes => level,
        _ => Math.Min(level, turn.Tables._PassConfig.GetMaxLevel(PassInfo.Level)),
    };

    /// <summary>What a track gives up to a level; null when that was claimed already.</summary>
    internal List<AwardClassInfo>? Take(Turn turn, int track, int upTo)
    {
        ref var claimed = ref (track == Boxes ? ref boxLevel : ref (track == GoldTrack ? ref goldLevel : ref freeLevel));
        var before = claimed;
        if (upTo <= before)
            return null;
        claimed = upTo;
        var passes = turn.Tables._PassConfig;
        return track == Boxes ? passes.Boxes(activityId, upTo - before, isGold) : passes.Awards(activityId, before, upTo, track == GoldTrack);
    }

    /// <summary>Sends what is left in it as a letter; false when that is nothing.</summary>
    internal bool SendUnclaimed(Turn turn)
    {
        List<AwardClassInfo> left = [.. ((int[])[FreeTrack, GoldTrack, Boxes]).SelectMany(track => Take(turn, track, Reached(turn, track)) ?? [])];
        turn.Of<Mailbox>().SendUnclaimed(turn, LetterTitle, LetterWords, left);
        return left.Count > 0;
    }

    internal PassReply Tell() => new(new(level, points, isGold, freeLevel, goldLevel, boxLevel));
}
