namespace Tovik.Protocol;

/// <summary>The stamina of this moment, and the seconds to its next point.</summary>
public sealed record StaminaReply(int maxStrength, int strength, int strengthSeconds) : Reply;
