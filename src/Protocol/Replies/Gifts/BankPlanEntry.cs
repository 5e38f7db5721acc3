namespace Tovik.Protocol;

/// <param name="days">Claimed up to this day.</param>
/// <param name="buy">"1" once it is bought.</param>
public sealed record BankPlanEntry(int days, string buy);
