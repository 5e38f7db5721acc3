namespace Tovik.Protocol;

/// <summary>The missions of an event raffle.</summary>
public sealed record EventRaffleTasksReply(List<EventRaffleMission> items) : Reply;
