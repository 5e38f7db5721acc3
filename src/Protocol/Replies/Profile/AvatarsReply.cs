namespace Tovik.Protocol;

/// <summary>The avatars and frames that a role owns.</summary>
public sealed record AvatarsReply(List<int> avatars) : Reply;
