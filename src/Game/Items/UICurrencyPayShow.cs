namespace Tovik.Game;

/// <summary>What something costs, beside what the player has of it.</summary>
public sealed class UICurrencyPayShow : Component
{
    private const int NotMetText = 9010010;

    public Image iconImage = null!;
    public Text numText = null!;

    private (int ItemId, int Number) price;

    /// <summary>Whether he can pay all of these that are shown.</summary>
    public static bool Allow(List<UICurrencyPayShow> prices) => prices.TrueForAll(price => !price.Node.On || price.Allows());

    public void Show(int itemId, int targetNum)
    {
        price = (itemId, targetNum);
        iconImage.picture = ItemFace.IconOf(itemId);
        numText.text = Common.CurrencyShow(CurrencyMgr.Instance.GetTokensById(itemId), targetNum);
    }

    /// <summary>Whether he can pay it. If not, he is told, and the red number shakes.</summary>
    public bool Allows()
    {
        if (CurrencyMgr.Instance.GetTokensById(price.ItemId) >= price.Number)
            return true;
        UIDynamicEffectMgr.Instance.ShowCommonTipsEffect_Other(null, LanguageMgr.GetMessageByTextId(NotMetText));
        numText.Node.Shake();
        return false;
    }
}
