namespace Tovik.Protocol;

/// <summary>The hundred draw.</summary>
/// <param name="picked">There is no day to claim today.</param>
/// <param name="times">Draws made.</param>
/// <param name="timesPicked">The milestones that were claimed.</param>
/// <param name="pickedList">The days that were claimed.</param>
/// <param name="taken">How often each prize came that runs out.</param>
public sealed record HundredDrawReply(bool picked, int times, List<int> timesPicked, List<int> pickedList, IReadOnlyDictionary<int, int> taken) : Reply;
