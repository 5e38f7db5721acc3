namespace Tovik.Protocol;

/// <summary>What a free box held, and the wait for the next one.</summary>
public sealed record FreeBoxAwardReply(List<Item> items, int continueSeconds, int totalSeconds) : Reply, ISettled
{
    IReadOnlyList<Item> ISettled.Won => items;
}
