namespace Tovik.Protocol;

/// <summary>The one item that an operation gave or took.</summary>
public sealed record ItemReply(Item item) : Reply;
