namespace Tovik.Protocol;

/// <summary>The shop of a call box.</summary>
public sealed record CallBoxEntry(int callId, List<CallGiftEntry> shop, List<CallCardEntry> buy);
