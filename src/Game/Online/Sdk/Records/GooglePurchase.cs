namespace Tovik.Game;

/// <summary>A purchase with its signed receipt.</summary>
public sealed class GooglePurchase : BasePurchase
{
    public string? signature;
    public string? purchaseData;
}
