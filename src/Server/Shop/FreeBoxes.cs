namespace Tovik.Server;

/// <summary>The boxes of a day that cost nothing but a wait, each longer than the one before.</summary>
public sealed class FreeBoxes : IDaily
{
    public int taken;
    public bool isWaiting;
    public Pause pause = new();

    /// <summary>One for which he has waited, if only for a while, is still his.</summary>
    public void NewDay(Turn turn, Day last)
    {
        if (!isWaiting || Next(turn) == null)
            (taken, isWaiting) = (0, false);
    }

    /// <summary>The first wait of a day begins when the player first asks.</summary>
    [Operation(Op.GetFreeBoxData)]
    public FreeBoxReply Tell(Turn turn)
    {
        if (Next(turn) is not { } box)
            return new(0, FreeBoxReply.UsedUp);
        if (!isWaiting)
            pause.Begin(turn, box.seconds);
        isWaiting = true;
        return new(pause.Left(turn, box.seconds), box.seconds);
    }

    [Operation(Op.GetFreeBoxAward)]
    public FreeBoxAwardReply Open(Turn turn)
    {
        var box = Next(turn) ?? throw new Refusal(Code.UsedUpToday);
        turn.Need(isWaiting && pause.Left(turn, box.seconds) == 0, Code.ConditionNotMet);
        // One of an earlier day is none of today's.
        (taken, isWaiting) = (Day.Of(pause.until.AddSeconds(-box.seconds)) == turn.Today ? taken + 1 : 0, false);
        var number = box.goldPercent > 0 ? turn.Tables._stageConfig[turn.Of<Stages>().highest].VictoryGold * box.goldPercent / 100 : box.number;
        var won = turn.Ledger.Grant(turn.Chance.Choose(box.awardList), number);
        var next = Tell(turn);
        return new([won], next.continueSeconds, next.totalSeconds);
    }

    private FreeBoxInfo? Next(Turn turn) => turn.Tables._freeBoxConfig.GetInfo(taken + 1);
}
