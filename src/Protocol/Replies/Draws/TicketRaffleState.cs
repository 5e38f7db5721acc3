namespace Tovik.Protocol;

/// <summary>How far a player is in the ticket raffle.</summary>
/// <param name="nowTime">In Unix milliseconds, like the end. It has ended when both are the same.</param>
/// <param name="pickedTimes">Prizes drawn in all rounds.</param>
/// <param name="page">The round.</param>
/// <param name="finish">1 once the last jackpot is won.</param>
/// <param name="picked">How often each cell of the round was drawn.</param>
public sealed record TicketRaffleState(string nowTime, string endTime, int curTicketNum, int pickedTimes, int page, int finish, Dictionary<int, int> picked);
