namespace Tovik.Protocol;

/// <summary>The weapon that is on trial now.</summary>
public sealed record TrialReply(int eqtId) : Reply;
