namespace Tovik.Game;

/// <summary>A step in the life of a video.</summary>
public sealed class AdStatusResponse
{
    public AdStatus status;
    public string? adInfo;
}
