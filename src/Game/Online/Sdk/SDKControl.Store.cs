namespace Tovik.Game;

public sealed partial class SDKControl
{
    /// <summary>Lets the store take the money for an order. The goods come from the server, on the payment socket.</summary>
    public void Buy(string ipaId, string customId, Action<bool> callBack)
    {
        var payment = new PayParams
        {
            alias = ipaId,
            orderId = customId,
            payFinishUrl = ServerSystem.Instance.GetServerPayFinish(),
            serverId = ServerId,
            roleId = PlayerDataMgr.Instance.roleId,
        };
        KorvexControl.Pay<ZelPurchase>(payment, (_, err) =>
        {
            var isPaid = string.IsNullOrEmpty(err);
            Debugger.Log(isPaid ? $"支付成功:{ipaId}" : "支付失败");
            if (!isPaid)
                WaitingTip.Close();
            callBack(isPaid);
        });
    }
}
