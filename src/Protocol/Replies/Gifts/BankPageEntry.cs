namespace Tovik.Protocol;

/// <param name="totalDays">Days on which the account was played since the page's first plan; 0 before it.</param>
/// <param name="investList">Its plans by their number.</param>
public sealed record BankPageEntry(int totalDays, Dictionary<int, BankPlanEntry> investList);
