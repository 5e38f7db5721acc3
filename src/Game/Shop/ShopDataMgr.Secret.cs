namespace Tovik.Game;

// The merchant who may come after a boss.
public sealed partial class ShopDataMgr
{
    private readonly Dictionary<int, SecrectShopItem> secretShopDic = [];

    public event Action? OnRefreshSecretShopItem;

    /// <summary>Chance in percent that he comes.</summary>
    public float secretShop_showP => AppData.Instance.secretShop_showP;

    public void SecretShop_ShowPercent(float percent)
    {
        AppData.Instance.secretShop_showP = percent;
        AppData.SaveData();
    }

    public void LoadingSecrectShopData(SecretShopReply reply)
    {
        secretShopDic.Clear();
        foreach (var entry in reply.shopList)
            secretShopDic[entry.pos] = SecrectShopItem.Of(entry);
        OnRefreshSecretShopItem.Raise();
    }

    public SecrectShopItem? GetSecrectShopItem(int gId) => secretShopDic.GetValueOrDefault(gId);

    /// <summary>Nothing of an earlier list is shown while a new one is on its way.</summary>
    public void ForgetSecretShop()
    {
        secretShopDic.Clear();
        OnRefreshSecretShopItem.Raise();
    }

    public void BuySecrectShopItem(int gId)
    {
        if (GetSecrectShopItem(gId) is { } goods)
            goods.buyTimes--;
        OnRefreshSecretShopItem.Raise();
    }
}
