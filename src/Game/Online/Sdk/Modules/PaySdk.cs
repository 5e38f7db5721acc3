/*
 * Sends payments, purchase queries and consumption to the store, each with one callback that waits
 * for the next answer only. A second request of the same kind takes the place of a callback still
 * waiting.
 */
namespace Tovik.Game;

/// <summary>The platform's store.</summary>
public sealed class PaySdk() : BaseSdk("com.qim.sdk.SDKPay")
{
    public void Pay<TPurchase>(PayParams payParams, Action<TPurchase?, string?> payCallBack) where TPurchase : BasePurchase
    {
        // The purchase is null when its text is empty or unreadable, so the error text has to be
        // looked at separately.
        Replace<PayResponse>(SdkEvent.Pay, answer => payCallBack(SdkFormat.Read<TPurchase>(answer.purchaseData, "Pay Error:"), answer.err), true);
        Call("pay", SdkFormat.Write(payParams));
    }

    public void Pay<TPurchase>(string payAlias, Action<TPurchase?, string?> payCallBack) where TPurchase : BasePurchase =>
        Pay(new PayParams { alias = payAlias }, payCallBack);

    public void GetPurchaseList<TPurchase>(Action<List<TPurchase>?> responseCallBack) where TPurchase : BasePurchase
    {
        Replace<GetPurchaseResponse>(SdkEvent.GetPurchase, answer => responseCallBack(SdkFormat.Read<List<TPurchase>>(answer.purchaseListJson, "e:")), true);
        Call("getPurchaseList");
    }

    public void Consume<TPurchase>(List<TPurchase> purchases, Action<ConsumeResponse>? callBack) where TPurchase : BasePurchase
    {
        Replace(SdkEvent.Consume, callBack, true);
        // Write goes by the runtime type, so the list's type must be registered in SdkFormat, as
        // List<ZelPurchase> is.
        Call("consume", SdkFormat.Write(purchases));
    }
}
