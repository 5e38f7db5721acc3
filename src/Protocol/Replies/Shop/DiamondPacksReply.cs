namespace Tovik.Protocol;

/// <summary>The packs of diamonds.</summary>
public sealed record DiamondPacksReply(List<DiamondPackEntry> payList) : Reply;
