namespace Tovik.Game;

/// <summary>A card that sells something a few times a day, such as stamina. It is grey once it is used up for today.</summary>
public sealed class PowCard : Component
{
    private const int LeftText = 1014002;

    public Text amountText = null!;
    public Text timesText = null!;
    public Text priceText = null!;
    public Button button = null!;

    public void Show(StaminaOffer offer, int left, string price) => Show($"+{offer.Amount}", left, price);

    public void Show(string amount, int left, string price)
    {
        amountText.text = amount;
        timesText.text = LanguageMgr.Format(LeftText, left);
        priceText.text = price;
        Tint(Node, left <= 0);
    }

    private static void Tint(Node node, bool isGrey)
    {
        node.Get<Image>()?.grey = isGrey;
        foreach (var child in node.Children)
            Tint(child, isGrey);
    }
}
