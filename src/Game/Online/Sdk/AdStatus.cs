namespace Tovik.Game;

/// <summary>The steps in the life of a video.</summary>
public enum AdStatus
{
    None,
    StartLoad,
    Attempt,
    LoadFail,
    LoadSuccess,
    Showed,
    Clicked,
    Closed,
    ShowedFail,
}
