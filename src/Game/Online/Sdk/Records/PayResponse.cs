namespace Tovik.Game;

/// <summary>The end of a payment, with the purchase as JSON text.</summary>
public sealed class PayResponse : SdkResponse
{
    public bool isSuccess;
    public string? alias;
    public string? purchaseData;
}
