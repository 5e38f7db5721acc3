namespace Tovik.Game;

/// <summary>One of the four discount boxes on its shelf. A tap shows what is in it.</summary>
public sealed class THBoxTipItem : Component
{
    private static readonly Color Dim = new(0.64f, 0.67f, 0.78f);

    public int index;
    public Text priceText = null!;
    public BoxBurst burst = null!;

    /// <summary>It is the next one; it was bought; it comes later.</summary>
    public Node offerGo = null!;
    public Node boughtGo = null!;
    public Node lockGo = null!;

    private BoxTip? boxTip;

    public bool IsBought => boughtGo.On;

    public void Init(int state, BoxTip tip)
    {
        boxTip = tip;
        (offerGo.On, boughtGo.On, lockGo.On) = (state == SurpriseBoxEntry.Ready, state == SurpriseBoxEntry.Taken, state == SurpriseBoxEntry.Closed);
        burst.boxImage!.color = state == SurpriseBoxEntry.Ready ? Color.White : Dim;
        priceText.text = ShopDataMgr.Instance.GetShopPopupPrice(index);
    }

    public void BtnOnClick() => boxTip?.Show(Node, ConfigAssetsMgr.Instance._surprisedBoxConfig[index].Contents, withChance: true);
}
