/*
 * Shows one product's price both in store credit and in money, and passes the player's choice on
 * to WindowNodeControl as the way to pay.
 */
namespace Tovik.Game;

/// <summary>Asks who holds enough store credit whether he pays with it or with money.</summary>
public sealed class TokensBuyTip : UIScreen<int>
{
    private const int HeldText = 9503022;

    public Text nameText = null!;
    public Text heldText = null!;
    public Text buyPrice = null!;
    public Text moneyPrice = null!;

    protected override void SetParams(int payId)
    {
        var product = ConfigAssetsMgr.Instance._payConfig[payId];
        nameText.text = LanguageMgr.GetMessageByTextId(product.desLanguageId);
        heldText.text = LanguageMgr.Format(HeldText, CurrencyMgr.Instance.GetTokensById(PayInfo.Token));
        // Credit is counted in cents: a product of 499 cents reads "499" here and "$ 4.99" on the
        // money button.
        buyPrice.text = $"{product.Cents}";
        moneyPrice.text = ShopDataMgr.Instance.GetShopPopupPrice(payId);
    }

    public void Btn_OnTokensBuyClick() => Order(PayWith.Tokens);

    public void Btn_OnPayClick() => Order(PayWith.Money);

    private void Order(PayWith payType)
    {
        // Only the way to pay is handed on, not the product.
        WindowNodeControl.Instance?.NewCreateOrder(payType);
        Hide();
    }
}
