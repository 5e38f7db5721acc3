namespace Tovik.Protocol;

/// <summary>How many power-ups the account has taken.</summary>
public sealed record PowerUpReply(int times) : Reply;
