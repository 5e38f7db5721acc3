namespace Tovik.Server;

/// <summary>A card that pays every day.</summary>
public sealed class CallCard
{
    /// <summary>Its last day.</summary>
    public Day until;

    /// <summary>Today's award was taken.</summary>
    public bool isPicked;
}
