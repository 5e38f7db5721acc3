namespace Tovik.Server;

/// <summary>A surprise box that follows a purchase. It waits until it is taken.</summary>
public sealed class FollowingBox
{
    public int boxId;

    /// <summary>From that day on.</summary>
    public Day ready;
    public bool isTaken;
}
