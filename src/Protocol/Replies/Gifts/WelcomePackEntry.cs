namespace Tovik.Protocol;

/// <param name="buy">"1" once it is bought.</param>
/// <param name="days">Days that were claimed.</param>
/// <param name="totalDays">Days that can be claimed by now.</param>
public sealed record WelcomePackEntry(string buy, int days, int totalDays);
