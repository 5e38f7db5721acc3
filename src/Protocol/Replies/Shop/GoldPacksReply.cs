namespace Tovik.Protocol;

/// <summary>The packs of gold for the stage that the player has reached.</summary>
public sealed record GoldPacksReply(List<GoldPackEntry> buyGoldList) : Reply;
