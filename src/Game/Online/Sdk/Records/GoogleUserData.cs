namespace Tovik.Game;

/// <summary>An account of the games service.</summary>
public sealed class GoogleUserData : BaseUserData
{
    public string? playerId;
    public string? playerName;
    public string? playerIcon;
}
