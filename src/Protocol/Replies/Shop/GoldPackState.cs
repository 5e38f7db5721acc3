namespace Tovik.Protocol;

/// <summary>What a pack of gold costs now.</summary>
public enum GoldPackState
{
    Free = 1,
    Video,
    Diamonds,
}
