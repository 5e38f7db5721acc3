namespace Tovik.Game;

// What the player has paid and watched. The counts lie on the device; nothing is granted here.
public sealed partial class ShopDataMgr
{
    public int payNumber => AppData.Instance.payNumber;

    /// <summary>What a buy button says; with a factor, the price that it is compared to.</summary>
    public string GetShopPopupPrice(int payId, int mul = 1) => string.Create(LanguageMgr.Numbers, $"$ {ConfigAssetsMgr.Instance._payConfig[payId].Cents * mul / 100m:0.00}");

    /// <summary>Books a purchase that the server has settled.</summary>
    public void AddPay(int payId)
    {
        var (product, save, analytics) = (ConfigAssetsMgr.Instance._payConfig[payId], AppData.Instance, TAStatisticsControl.Instance);
        save.payAddUp += product.Dollars;
        save.payNumber++;
        firstRechargeState = Math.Max(firstRechargeState, 1);
        AppData.SaveData();
        analytics.SetSuperProperties();
        FireBaseTrigger.Instance.Trigger_Pay(product.price);
        if (save.payNumber == 1)
            analytics.UserSet(TAStatisticsControl.UserSetType.UserSetOnce, "first_pay_time", TAStatisticsControl.Now);
        analytics.UserSet(TAStatisticsControl.UserSetType.UserSet, "last_pay_time", TAStatisticsControl.Now);
        analytics.UserSet(TAStatisticsControl.UserSetType.UserSet, "total_pay_amount", save.payAddUp);
        analytics.UserSet(TAStatisticsControl.UserSetType.UserSet, "total_pay_num", save.payNumber);
        TaskRecordControl.Instance.TaskStatistics(Enums.TaskOverAllType.PayTimes, 1);
        TaskRecordControl.Instance.TaskStatistics(Enums.TaskOverAllType.PayAmount, (int)MathF.Round(product.Dollars));
        SevenDayDataMgr.Instance.AddAccumulatedRecharge((int)MathF.Round(product.Dollars));
    }

    public void AddVideoNum()
    {
        AppData.Instance.videoNumber++;
        AppData.SaveData();
        TAStatisticsControl.Instance.SetSuperProperties();
    }
}
