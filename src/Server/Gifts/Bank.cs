/*
 * Sells plans on two pages and pays their daily rewards. Buy and GiveOut both end in Open, which
 * records a plan with nothing claimed, and NewDay moves a page on once it has a plan. Claim then
 * pays the days between the last one claimed and the one asked for. The day count belongs to the
 * page and is shared by its plans, while each plan keeps its own last claimed day.
 */
namespace Tovik.Server;

/// <summary>The bank's plans cost once and pay out on each day on which the account is played. For how long they are sold, the game keeps by itself.</summary>
public sealed class Bank : IDaily, ISeller
{
    public Dictionary<int, BankPage> pages = new() { [1] = new(), [2] = new() };

    public void NewDay(Turn turn, Day last)
    {
        foreach (var page in pages.Values.Where(page => page.plans.Count > 0))
            page.days++;
    }

    [Operation(Op.GetInvestBankData)]
    public BankReply Tell(Turn turn) => new(pages[1].ToEntry(), pages[2].ToEntry());

    /// <summary>Buys a plan with diamonds.</summary>
    /// <param name="type">The page.</param>
    [Operation(Op.BuyInvestBank_Diamond)]
    public PaidReply Buy(Turn turn, int type, int investId)
    {
        // The row of day 1 stands for the whole plan and carries its payment type and price.
        var plan = turn.Tables._InvestConfig.GetInfo(type, investId, 1) ?? throw new Refusal(Code.UnknownId);
        turn.Need(plan.payType == InvestInfo.ForDiamonds, Code.ConditionNotMet);
        // This must come before Open, which would set the last claimed day back to 0.
        turn.Need(!IsBought(plan), Code.AlreadyTaken);
        var paid = turn.Ledger.Pay(Ledger.Diamond, plan.price);
        Open(plan);
        return new([paid]);
    }

    /// <summary>Pays out all days since the last claim.</summary>
    /// <param name="days">The last of them.</param>
    [Operation(Op.GetInvestBankReward)]
    public ItemsReply Claim(Turn turn, int days, int type, int investId)
    {
        var plans = turn.Tables._InvestConfig;
        // The row for the asked day must exist, which also keeps days within the plan's length.
        // The page is read only after that, so an unknown page is refused here.
        turn.Need(plans.GetInfo(type, investId, days) is { } last && IsBought(last) && days <= pages[type].days, Code.ConditionNotMet);
        var claimed = pages[type].plans[investId];
        turn.Need(days > claimed, Code.AlreadyTaken);
        pages[type].plans[investId] = days;
        // With 2 claimed and 5 asked for, the range starts at 3 and has 3 entries: days 3, 4 and
        // 5. The table must have a row for each of them.
        return new(turn.Ledger.Grant(Enumerable.Range(claimed + 1, days - claimed).SelectMany(day => plans.GetInfo(type, investId, day)!.awardList)
            .GroupBy(award => award.itemId).Select(same => new Item(same.Key, same.Sum(award => award.number)))));
    }

    public bool IsOwned(Turn turn, PayInfo product) => turn.Tables._InvestConfig.SoldBy(product.id) is { } plan && IsBought(plan);

    public void Allow(Turn turn, PayInfo product) =>
        turn.Need(turn.Tables._InvestConfig.SoldBy(product.id) == null || turn.Of<Stages>().IsPassed(GameParam.UnLockChapter_InverstBank), Code.ConditionNotMet);

    public void GiveOut(Turn turn, PayInfo product, List<Item> items)
    {
        if (turn.Tables._InvestConfig.SoldBy(product.id) is { } plan)
            Open(plan);
    }

    /// <summary>
    /// The key alone tells that a plan is bought, since a value of 0 only means that nothing was
    /// claimed yet.
    /// </summary>
    private bool IsBought(InvestInfo plan) => pages[plan.pageId].plans.ContainsKey(plan.blockId);

    private void Open(InvestInfo plan)
    {
        var page = pages[plan.pageId];
        page.plans[plan.blockId] = 0;
        // The first plan starts its page at day 1, so it can be claimed at once. A later plan on a
        // page at day 6 keeps that count and can claim days 1 to 6.
        page.days = Math.Max(1, page.days);
    }
}
