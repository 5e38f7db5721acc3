namespace Tovik.Protocol;

/// <summary>A round of the growth fund.</summary>
/// <param name="buySilver">1 once that track is bought.</param>
/// <param name="userLevel">Everything below this role level can be claimed.</param>
/// <param name="pickedFree">The role levels whose reward was claimed.</param>
public sealed record FundReply(int buySilver, int buyGold, int userLevel, List<int> pickedFree, List<int> pickedSilver, List<int> pickedGold) : Reply;
