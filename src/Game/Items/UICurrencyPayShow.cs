namespace Tovik.Game;

/// <summary>What something costs, beside what the player has of it.</summary>
public sealed class UICurrencyPayShow : Component
{
    public Image iconImage = null!;
    public Text numText = null!;

    public void Show(int itemId, int targetNum)
    {
        iconImage.picture = ItemFace.IconOf(itemId);
        numText.text = Common.CurrencyShow(CurrencyMgr.Instance.GetTokensById(itemId), targetNum);
    }
}
