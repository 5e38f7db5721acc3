namespace Tovik.Game;

/// <summary>The wallet: how many the player holds of each currency and token.</summary>
public sealed class CurrencyMgr
{
    /// <summary>Until a server keeps the balances, the device does.</summary>
    private const string Key = "Wallet";

    private readonly Dictionary<int, int> tokens = [];

    public CurrencyMgr()
    {
        foreach (var held in Common.ParseMoreCommonString(World.Current.Storage.Text(Key) ?? "", '/', ','))
            if (held.Count == 2)
                tokens[held[0]] = held[1];
    }

    public static CurrencyMgr Instance => Global.Of<CurrencyMgr>();

    public event Action? OnRefreshCurrencyAction;

    public int GetCurrencyByType(Enums.CurrencyType type) => GetTokensById((int)type);

    public int GetTokensById(int itemId) => tokens.GetValueOrDefault(itemId);

    public void SetTokensById(int itemId, int num) => tokens[itemId] = num;

    public void AddCurrency(Enums.CurrencyType type, int num) => AddTokens((int)type, num);

    /// <summary>Adds a number, or takes away a negative one; never below 0.</summary>
    public void AddTokens(int itemId, int num)
    {
        if (tokens.TryGetValue(itemId, out var held))
            tokens[itemId] = Math.Max(held + num, 0);
        else
            tokens[itemId] = num = Math.Max(num, 0);
        if (itemId == (int)Enums.CurrencyType.Diamond && num > 0)
            AppData.Instance.totalDiamondNum += num;
        if (itemId == (int)Enums.CurrencyType.Gold && num > 0)
            AppData.Instance.totalGoldNum += num;
        if (itemId == (int)Enums.CurrencyType.Diamond && num < 0)
            TaskRecordControl.Instance.TaskStatistics(Enums.TaskOverAllType.DiamondCut, -num);
        World.Current.Storage.Set(Key, string.Join('/', tokens.Select(t => $"{t.Key},{t.Value}")));
        OnRefreshCurrencyAction.Raise();
    }

    /// <summary>False, and nothing is taken, when fewer are held.</summary>
    public bool SpendTokens(int itemId, int num)
    {
        if (!tokens.TryGetValue(itemId, out var held) || held < num)
            return false;
        AddTokens(itemId, -num);
        return true;
    }
}
