using System.Numerics;

namespace Tovik.Game;

/// <summary>The store's dialog. It takes no money, but tells the server that an order is paid just as a store would.</summary>
public sealed class PaymentScreen : PlatformScreen
{
    private const int NoConnectionText = 9010046;
    private const int RefusedText = 9503008;

    /// <summary>Half the height of the buttons' row with the frame below it, and by how much the dialog makes way.</summary>
    private const float Row = 95;
    private const float Way = 250;

    public Image productImage = null!;
    public Text nameText = null!;
    public Text priceText = null!;
    public Text failureText = null!;

    private PayParams payment = null!;
    private bool isPaying;

    public static void Ask(PayParams payment)
    {
        var tables = ConfigAssetsMgr.Instance;
        if (tables._payConfig.OfAlias(payment.alias) is not { } product)
        {
            DesktopPlatform.Answer(SdkEvent.Pay, new PayResponse { alias = payment.alias, err = "unknown product" });
            return;
        }
        var screen = Open<PaymentScreen>(nameof(PaymentScreen));
        screen.payment = payment;
        // Whoever goes on pressing the price finds nothing there, and "Pay" least of all.
        if (MathF.Abs(World.Current.Pointer.Point.Y - screen.Node.Find("pay")!.Area!.Offset.Y) < Row)
            screen.Get<DlgAction>()!.target.Area!.Offset += new Vector2(0, Way);
        screen.nameText.text = LanguageMgr.GetMessageByTextId(product.desLanguageId);
        screen.priceText.text = ShopDataMgr.Instance.GetShopPopupPrice(product.id);
        if (product.awardList is [var first, ..] && tables._itemConfig.GetInfo(first.itemId) is { } item)
            screen.productImage.picture = tables.itemSpriteConfig.GetSprite(item.iconName);
    }

    public void Btn_OnPayClick()
    {
        if (!isPaying && !IsLeaving)
            Run(Pay());
    }

    public void Btn_OnCloseClick()
    {
        if (!isPaying)
            End(new() { err = "cancelled" });
    }

    /// <summary>A failure leaves the dialog open, so that the same order can be paid at the next press.</summary>
    private IEnumerator<Wait> Pay()
    {
        isPaying = true;
        failureText.text = "";
        var settings = ServerSystem.Instance.Settings;
        var notice = PayNotice.Signed(payment.orderId ?? "", payment.alias ?? "", payment.roleId ?? "", settings.paymentKey);
        var request = Http.Begin(payment.payFinishUrl ?? "", Http.Json(Wire.Write(notice)));
        yield return Wait.Until(request);
        isPaying = false;
        var outcome = Outcome.Of(request, settings.Cipher);
        // An order that is paid already was paid by an earlier press, whose answer was lost.
        if (outcome.IsAccepted || outcome.Refusal == Code.AlreadyTaken)
            End(new() { isSuccess = true, purchaseData = SdkFormat.Write(new ZelPurchase { cpOrderId = payment.orderId, payType = "desktop" }) });
        else
            failureText.text = LanguageMgr.GetMessageByTextId(outcome.Refusal == null ? NoConnectionText : RefusedText);
    }

    private void End(PayResponse response)
    {
        response.alias = payment.alias;
        Leave(() => DesktopPlatform.Answer(SdkEvent.Pay, response));
    }
}
