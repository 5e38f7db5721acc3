namespace Tovik.Game;

// The one entry for purchases. The server decides what is granted; each order keeps its own product and callback.
public sealed partial class WindowNodeControl
{
    private const int OrderSeconds = 15;
    private const string None = "None";

    private OrderData? newOredrData;

    /// <summary>Begins a purchase. Once it is paid, <paramref name="cb"/> gets the server's body and grants its "items".</summary>
    public void CreateOrder(int payId, Action<string> cb)
    {
        newOredrData = new(ConfigAssetsMgr.Instance._payConfig[payId], cb);
        if (CurrencyMgr.Instance.GetTokensById(PayInfo.Token) < newOredrData.Product.Cents)
            NewCreateOrder(PayWith.Money);
        else
            UIMgr.Instance.ShowTip(UITipId.TokensBuy, Params.Factory.Create(payId));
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

    /// <summary>Fetches what was paid while no socket listened.</summary>
    public void RepairOrder() => ServerSystem.RepairOrder().Ask(reply =>
    {
        foreach (var order in reply.result)
        {
            Debugger.Log($"补单 ： {Wire.Write(order.items)}");
            SocketClientControl.Instance.Deliver(Wire.Write(order));
        }
    });

    private static void PayWithTokens(OrderData order, string orderId) => Requests.Instance.Change(ServerSystem.FinishOrder(orderId), body =>
    {
        order.Grant.Raise(body ?? "");
        ProbabilityDropMgr.Instance.Charge([new(PayInfo.Token, order.Product.Cents)], $"Buy_{order.Product.id}");
        Book(order.Product);
    }).Finally(WaitingTip.Close);

    private void PayWithMoney(OrderData order, string orderId, bool isFirst)
    {
        var (product, method, analytics) = (order.Product, nameof(PayWith.Money), TAStatisticsControl.Instance);
        SocketClientControl.Instance.CreateOrderClick(orderId, order.Grant, () =>
        {
            Debugger.Log("充值成功...");
            analytics.DoStatistics_OrderSuccess(orderId, None, product.Dollars, product.id, isFirst, method, AppData.Instance.purchaseOrderId);
            AppData.Instance.purchaseOrderId = "";
            Book(product);
        });
        SDKControl.Instance.Buy(product.Alias, orderId, isPaid =>
        {
            if (!isPaid)
                analytics.DoStatistics_OrderFail(orderId, None, product.Dollars, product.id, isFirst, method, None);
            else if (!SocketClient.Instance.IsOffered)
                RepairOrder();
        });
    }

    internal static void Book(PayInfo product)
    {
        ShopDataMgr.Instance.AddPay(product.id);
        PlayerDataMgr.Instance.ChangeDifficult_Pay();
        if (ConfigAssetsMgr.Instance._TryEpqtConfig.OfProduct(product.id) is { } trial)
            PlayerDataMgr.Instance.BuyTryEquipment(trial.equipId);
    }

    private sealed record OrderData(PayInfo Product, Action<string> Grant);
}
