namespace Tovik.Game;

/// <summary>How something that bursts open looks: shut, and with its lid up behind and before what comes out.</summary>
public sealed class RevealBox
{
    /// <summary>The chest of the shop, the time box or whatever else it is.</summary>
    public int id;
    public Picture shut = null!;
    public Picture back = null!;
    public Picture front = null!;
    public Clip? clip;
}
