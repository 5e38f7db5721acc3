namespace Tovik.Game;

/// <summary>Where a message was shared to.</summary>
public sealed class ShareResponse
{
    public int result;
    public string? shareTarget;
}
