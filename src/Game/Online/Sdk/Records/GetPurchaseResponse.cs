namespace Tovik.Game;

/// <summary>The purchases that the store still holds, as JSON text.</summary>
public sealed class GetPurchaseResponse : SdkResponse
{
    public string? purchaseListJson;
}
