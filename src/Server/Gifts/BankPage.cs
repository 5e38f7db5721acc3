namespace Tovik.Server;

/// <summary>A page of the bank.</summary>
public sealed class BankPage
{
    /// <summary>Days on which the account was played since the first plan.</summary>
    public int days;

    /// <summary>The plans that were bought, each with its last claimed day.</summary>
    public Dictionary<int, int> plans = [];

    public BankPageEntry ToEntry() => new(days, Enumerable.Range(1, InvestInfo.Blocks).ToDictionary(plan => plan, plan => plans.TryGetValue(plan, out var claimed) ? new BankPlanEntry(claimed, "1") : new(0, "0")));
}
