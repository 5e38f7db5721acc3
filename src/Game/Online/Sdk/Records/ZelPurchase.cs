namespace Tovik.Game;

/// <summary>A purchase in the publisher's own store.</summary>
public sealed class ZelPurchase : BasePurchase
{
    public string? cpOrderId;
    public string? sdkOrderId;
    public string? payType;
}
