namespace Tovik.Game;

/// <summary>The light of a quality, from its darkest shade to its lightest.</summary>
public sealed class RevealLight
{
    public int quality;
    public Color far;
    public Color middle;
    public Color near;
    public Color beams;
    public Color sparks;

    /// <summary>Behind the quality's name.</summary>
    public Picture plate = null!;
    public Clip? clip;
}
