namespace Tovik.Game;

// The one entry for purchases. The server decides what is granted; each order keeps its own product and screen.
public sealed partial class WindowNodeControl
{
    private const int OrderSeconds = 15;

    /// <summary>Then the payment line is taken for dead.</summary>
    private const float LineSeconds = 4;
    private const string None = "None";

    private OrderData? newOredrData;

    /// <summary>
    /// Sells a product for money or store credit. What it brings is booked by itself, items and all else, whether or not anybody waits for it.
    /// </summary>
    /// <param name="tag">Tells the analytics where it was bought.</param>
    /// <param name="won">Gets what has come, to celebrate it in its own way.</param>
    public void Buy(int payId, string tag, Action<List<PropItem>>? won = null)
    {
        newOredrData = new(ConfigAssetsMgr.Instance._payConfig[payId], tag, won ?? Claims.Bought);
        if (CurrencyMgr.Instance.GetTokensById(PayInfo.Token) < newOredrData.Product.Cents)
            NewCreateOrder(PayWith.Money);
        else
            UIMgr.Instance.ShowTip(UITipId.TokensBuy, payId);
    }

    /// <summary>Orders the purchase that was begun, once.</summary>
    public void NewCreateOrder(PayWith payType)
    {
        if (newOredrData is not { } order)
            return;
        newOredrData = null;
        WaitingTip.ShowFor(OrderSeconds);
        ServerSystem.CreatePayOrder(order.Product.id, (int)payType).Ask(reply =>
        {
            var (product, isFirst) = (order.Product, ShopDataMgr.Instance.payNumber <= 0);
            TAStatisticsControl.Instance.DoStatistics_OrderStart(reply.orderId, None, product.Dollars, product.id, isFirst, payType.ToString());
            if (payType == PayWith.Tokens)
                PayWithTokens(order, reply.orderId);
            else
                PayWithMoney(order, reply.orderId, isFirst);
        }).Else(_ => WaitingTip.Close());
    }

    /// <summary>Fetches what was paid while no socket listened, or a dead one.</summary>
    public void RepairOrder() => ServerSystem.RepairOrder().Ask(reply =>
    {
        foreach (var order in reply.result)
        {
            Debugger.Log($"补单 ： {Wire.Write(order.items)}");
            SocketClientControl.Instance.Deliver(order);
        }
    });

    /// <summary>Books what a paid order changes besides its items.</summary>
    internal static void Book(OrderPush order)
    {
        if (ConfigAssetsMgr.Instance._payConfig.GetInfo(order.payId) is not { } product)
            return;
        if (order.isReturned != true)
        {
            ShopDataMgr.Instance.AddPay(product.id);
            PlayerDataMgr.Instance.ChangeDifficult_Pay();
            foreach (var buyer in Mirror.All<IBuyer>())
                buyer.Bought(product, order);
        }
        EventManager.Instance.OnMainRedPointRefreshEvent.Raise();
    }

    private static void PayWithTokens(OrderData order, string orderId) => ServerSystem.FinishOrder(orderId).Tagged(order.Tag).Ask(paid =>
    {
        Book(paid);
        order.Won.Raise(Claims.Listed(paid.items));
    }).Finally(WaitingTip.Close);

    private void PayWithMoney(OrderData order, string orderId, bool isFirst)
    {
        var (product, method, analytics) = (order.Product, nameof(PayWith.Money), TAStatisticsControl.Instance);
        SocketClientControl.Instance.CreateOrderClick(orderId, order.Tag, won =>
        {
            Debugger.Log("充值成功...");
            analytics.DoStatistics_OrderSuccess(orderId, None, product.Dollars, product.id, isFirst, method, AppData.Instance.purchaseOrderId);
            AppData.Instance.purchaseOrderId = "";
            order.Won.Raise(won);
        });
        SDKControl.Instance.Buy(product.Alias, orderId, isPaid =>
        {
            if (!isPaid)
                analytics.DoStatistics_OrderFail(orderId, None, product.Dollars, product.id, isFirst, method, None);
            else if (!SocketClientControl.Instance.isClientSocket)
                RepairOrder();
            else
                Delay.DelayInvoke(this, () => FetchMissed(orderId), LineSeconds, timeScale: false);
        });
    }

    private void FetchMissed(string orderId)
    {
        if (SocketClientControl.Instance.Awaits(orderId))
            RepairOrder();
    }

    private sealed record OrderData(PayInfo Product, string Tag, Action<List<PropItem>> Won);
}
