namespace Tovik.Game;

/// <summary>Whether a video has earned its reward.</summary>
public sealed class AdResultResponse
{
    public bool isSuccess;
    public string? adInfo;
}
