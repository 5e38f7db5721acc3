namespace Tovik.Game;

/// <summary>How the cell of a hero or of a skin looks.</summary>
public sealed class UIHeroCell : ItemFace
{
    public Node selectGo = null!;
    public Node lockedGo = null!;
    public Node redPointGo = null!;

    // At most one of these stands on its lower edge.
    public Node usedGo = null!;
    public Node useBtnGo = null!;
    public UICurrencyPayShow price = null!;

    /// <summary>Chosen with keys, the next press uses it.</summary>
    public void LeadKeys()
    {
        if (useBtnGo.On)
            World.Current.Keys.LeadTo(useBtnGo);
    }

    public void ShowOwned(bool isOwned) => iconImage.grey = lockedGo.On = price.Node.On = !isOwned;
}
