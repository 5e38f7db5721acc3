namespace Tovik.Protocol;

/// <summary>A mission of an event raffle.</summary>
/// <param name="pickedList">The steps that were claimed.</param>
public sealed record EventRaffleMission(int mission, int currentValue, List<int> pickedList);
