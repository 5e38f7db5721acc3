namespace Tovik.Game;

/// <summary>The picture that goes with a hero's quality.</summary>
public sealed class HeroQualityLoad
{
    public Enums.HeroQuality qua;
    public Picture sp = null!;

    /// <summary>Without an entry for the quality the image keeps its picture.</summary>
    public static void Paint(Image image, List<HeroQualityLoad> list, Enums.HeroQuality qua) =>
        image.picture = list.Find(entry => entry.qua == qua)?.sp ?? image.picture;
}
