namespace Tovik.Protocol;

/// <summary>What an operation gave, or what it took.</summary>
public sealed record ItemsReply(List<Item> items) : Reply;
