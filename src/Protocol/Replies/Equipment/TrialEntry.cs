namespace Tovik.Protocol;

/// <summary>The weapon on trial or 0, 1 or 0 for whether it was used, and those bought.</summary>
public sealed record TrialEntry(int eqtId, int isUse, List<int> eqtList);
