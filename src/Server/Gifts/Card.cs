namespace Tovik.Server;

/// <summary>A card that was bought.</summary>
public sealed class Card
{
    /// <summary>The first day without it.</summary>
    public Day ends;

    /// <summary>The last day whose diamonds were taken.</summary>
    public Day taken;
}
