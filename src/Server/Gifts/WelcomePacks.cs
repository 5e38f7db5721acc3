/*
 * Keeps the packs a new player bought and pays their rewards in order, one for each opened day.
 * GiveOut creates a pack with its first day open, NewDay opens one more, and Claim moves the
 * claimed day up behind it. One product may stand for several packs, which SoldBy lists.
 */
namespace Tovik.Server;

/// <summary>Two packs of three days for new players, each alone or both for less.</summary>
public sealed class WelcomePacks : IDaily, ISeller
{
    private static readonly WelcomePackEntry None = new("0", 0, 0);

    public Dictionary<int, WelcomePack> packs = [];

    public void NewDay(Turn turn, Day last)
    {
        // One day opens for each call, however many dates have passed since the last, and never
        // more than the pack has.
        foreach (var pack in packs.Values)
            pack.open = Math.Min(pack.open + 1, DaysGiftInfo.Days);
    }

    [Operation(Op.GetNewRoleDaysGiftData)]
    public WelcomePacksReply Tell(Turn turn) => new(packs.GetValueOrDefault(DaysGiftInfo.First)?.ToEntry() ?? None, packs.GetValueOrDefault(DaysGiftInfo.Second)?.ToEntry() ?? None);

    [Operation(Op.GetNewRoleDaysReward)]
    public ItemsReply Claim(Turn turn, int days, int type)
    {
        var pack = packs.GetValueOrDefault(type) ?? throw new Refusal(Code.UnknownId);
        turn.Need(days > pack.claimed, Code.AlreadyTaken);
        // Days are claimed without gaps. With 1 claimed and 2 open, day 1 is already taken, day 2
        // is paid and day 3 is refused.
        turn.Need(days == pack.claimed + 1 && days <= pack.open, Code.ConditionNotMet);
        pack.claimed++;
        return new(turn.Ledger.Grant(turn.Tables._DaysGiftConfig.GetInfo(type, days)!.awardList));
    }

    /// <summary>
    /// One pack of a product is enough, so the product for both counts as owned once either is
    /// there.
    /// </summary>
    public bool IsOwned(Turn turn, PayInfo product) => DaysGiftInfo.SoldBy(product.id).Any(packs.ContainsKey);

    public void Allow(Turn turn, PayInfo product)
    {
        turn.Need(product.id != DaysGiftInfo.Compared, Code.UnknownId);
        // Products of other sellers leave here, before the chapter and the time limit since
        // registration are checked.
        if (DaysGiftInfo.SoldBy(product.id).Count == 0)
            return;
        turn.Need(turn.Of<Stages>().IsPassed(GameParam.UnLockChapter_DaysGift), Code.ConditionNotMet);
        turn.Need(turn.Now < turn.Of<RoleCard>().registered.AddHours(turn.Constants.DaysGiftDuration), Code.Over);
    }

    public void GiveOut(Turn turn, PayInfo product, List<Item> items)
    {
        foreach (var pack in DaysGiftInfo.SoldBy(product.id))
            packs[pack] = new();
    }
}
