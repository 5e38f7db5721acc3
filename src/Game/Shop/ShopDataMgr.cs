namespace Tovik.Game;

/// <summary>The shops' state.</summary>
public sealed partial class ShopDataMgr
{
    /// <summary>The points of the limited activity.</summary>
    public int activitySecore;

    /// <summary>An offer leads to the panel that it advertises.</summary>
    public Action<int>? OnShowPropAction;

    public static ShopDataMgr Instance => Mirror.Of<ShopDataMgr>();

    /// <summary>Runs lost in a row since the login.</summary>
    public int M_ContinueTimes { get; set; }

    /// <summary>Chance in percent that the secret shop opens after a boss.</summary>
    public float secretShop_showP => AppData.Instance.secretShop_showP;

    /// <summary>No card is for sale yet, so none is owned.</summary>
    public MonthCardRecord GetMonthCardRecord(int payId) => new();

    public void AddActivitySecore(int num) => activitySecore = Balances.Add(activitySecore, num);

    public void SecretShop_ShowPercent(float percent)
    {
        AppData.Instance.secretShop_showP = percent;
        AppData.SaveData();
    }
}
