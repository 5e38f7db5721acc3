namespace Tovik.Server;

/// <summary>The lucky wheel. A spin that is paid stays until it is taken, also when the wheel has closed.</summary>
public sealed class LuckyWheel : IScheduled, ISeller
{
    private const int Product = 801;
    private const int Limit = 1;
    private const int MoreFromVip = 3;

    /// <summary>Spins bought in this run.</summary>
    [Passing]
    public int bought;
    public int paidTimes;

    /// <summary>How often it has opened. The prizes take turns.</summary>
    [Passing]
    public int openings;

    public ActivityKind Kind => ActivityKind.Wheel;

    public void Begin(Turn turn, ActivityRun run) => (bought, openings) = (0, openings + 1);

    [Operation(Op.GetLuckyTurntableData)]
    public WheelReply Tell(Turn turn)
    {
        var (begins, ends) = Window(turn);
        var basis = PrizeOf(turn);
        return new(Limit, basis.itemId, Used(turn), basis.number, VipLevel(turn), 1, begins, ends, paidTimes);
    }

    [Operation(Op.BuyLuckyTurntable)]
    public SpinReply Spin(Turn turn)
    {
        turn.Need(paidTimes > 0, Code.ConditionNotMet);
        paidTimes--;
        var basis = PrizeOf(turn);
        var multiple = turn.Chance.Pick(turn.Tables._turntableConfig.GetInfoList(), row => row.f_probability).f_multiple;
        turn.Ledger.Grant(basis.itemId, basis.number * multiple);
        return new(Used(turn), multiple, [new(basis.itemId, basis.number)]);
    }

    public void Allow(Turn turn, PayInfo product)
    {
        if (product.id != Product)
            return;
        turn.Need(turn.Of<Schedule>().Current(turn, ActivityKind.Wheel) != null, Code.Over);
        turn.Need(bought < Limit + (VipLevel(turn) >= MoreFromVip ? 1 : 0), Code.AlreadyTaken);
    }

    public void GiveOut(Turn turn, PayInfo product, List<Item> items)
    {
        if (product.id == Product)
            (bought, paidTimes) = (bought + 1, paidTimes + 1);
    }

    /// <summary>A wheel that has closed, and is only there for a spin that was paid, has no other to sell.</summary>
    private int Used(Turn turn) => turn.Of<Schedule>().Current(turn, ActivityKind.Wheel) == null ? Limit + 1 : bought;

    private static int VipLevel(Turn turn) => turn.All<IStanding>().Select(standing => standing.VipLevel(turn)).DefaultIfEmpty().Max();

    private AwardClassInfo PrizeOf(Turn turn) => turn.Tables._turntableConfig.PrizeOf(openings);

    /// <summary>When it is open, or opens next; 0 while that is out of sight. With a spin left it is open today, so that its button stays.</summary>
    private (long Begins, long Ends) Window(Turn turn)
    {
        var schedule = turn.Of<Schedule>();
        if (schedule.Current(turn, ActivityKind.Wheel) is not { } run)
        {
            if (paidTimes > 0)
                return turn.WholeToday;
            if (schedule.Next(turn, ActivityKind.Wheel) is not { } next)
                return default;
            run = next;
        }
        return (run.Begins.ToUnixTimeMilliseconds(), run.Ends.ToUnixTimeMilliseconds());
    }
}
