/*
 * Keeps one count per item id in a single dictionary and passes changes on to the save, the
 * analytics, the task counters and the listeners. LoadingData comes first: it empties the
 * dictionary and fills it from the login reply, so a change made earlier would be lost. Later
 * changes go through AddTokens, where SpendTokens, Buy and the CurrencyType overloads end up as
 * well. SetTokensById only overwrites a count and does none of the rest.
 */
namespace Tovik.Game;

/// <summary>The wallet: how many the player holds of each currency and token. The server keeps the true balances.</summary>
/// <remarks>A <c>scene_id</c> tells the analytics where a change came from.</remarks>
public sealed class CurrencyMgr
{
    public const int NoDiamondsText = 9010006;

    /// <summary>
    /// Constants, because Report matches the item id against them in a pattern.
    /// </summary>
    private const int Diamond = (int)Enums.CurrencyType.Diamond;
    private const int Gold = (int)Enums.CurrencyType.Gold;

    /// <summary>
    /// Keyed by item id. The number of a CurrencyType serves as such an id, so both ways of naming
    /// a currency reach the same entry.
    /// </summary>
    private readonly Dictionary<int, int> tokensDic = [];

    public static CurrencyMgr Instance => Mirror.Of<CurrencyMgr>();

    public event Action? OnRefreshCurrencyAction;

    public void LoadingData(LoginReply login)
    {
        // A token that the new reply does not list would otherwise keep its old count; without an
        // entry it reads as 0.
        tokensDic.Clear();
        SetCurrencyByType(Enums.CurrencyType.Gold, login.gold);
        SetCurrencyByType(Enums.CurrencyType.Diamond, login.diamonds);
        SetCurrencyByType(Enums.CurrencyType.WhiteKey, login.silverKeyCnt);
        SetCurrencyByType(Enums.CurrencyType.YellowKey, login.goldKeyCnt);
        SetCurrencyByType(Enums.CurrencyType.Talent, login.skillCnt);
        SetCurrencyByType(Enums.CurrencyType.SBoxKey, login.xBoxKeyCnt);
        SetCurrencyByType(Enums.CurrencyType.PetBoxKey, login.petBoxKey);
        // The other kinds lie with the managers of their features.
        foreach (var item in login.itemList.Where(item => Items.KindOf(item.id) is ItemKind.Currency or ItemKind.Other or ItemKind.RelicPiece))
            SetTokensById(item.id, item.num);
        // Raised once, after the last entry: the setters above are silent, so no listener is
        // called with a half-filled wallet.
        OnRefreshCurrencyAction.Raise();
    }

    public int GetTokensById(int itemId) => tokensDic.GetValueOrDefault(itemId);

    /// <summary>Without an event or a report.</summary>
    public void SetTokensById(int itemId, int num) => tokensDic[itemId] = num;

    /// <summary>
    /// Only compares and takes nothing. The first part of which too few are held ends the check; an
    /// empty price can be paid.
    /// </summary>
    public bool CanPay(List<AwardClassInfo> price)
    {
        foreach (var part in price)
            if (GetTokensById(part.itemId) < part.number)
                return false;
        return true;
    }

    /// <summary>Adds a number, or takes away a negative one; never below 0.</summary>
    public void AddTokens(int itemId, int num, string scene_id)
    {
        // Nothing can be taken from a token without an entry: a change of -5 becomes 0 here, and
        // the lines below then store and report 0 instead of -5.
        if (!tokensDic.TryGetValue(itemId, out var before))
            num = Math.Max(num, 0);
        var held = tokensDic[itemId] = Balances.Add(before, num);
        var save = AppData.Instance;
        // These totals in the save count gains only, so spending leaves them as they are.
        if (itemId == Diamond && num > 0)
            save.totalDiamondNum = Balances.Add(save.totalDiamondNum, num);
        if (itemId == Gold && num > 0)
            save.totalGoldNum = Balances.Add(save.totalGoldNum, num);
        Report(itemId, num, held, scene_id);
        // The task counts what was spent as a positive number: a change of -30 adds 30.
        if (itemId == Diamond && num < 0)
            TaskRecordControl.Instance.TaskStatistics(Enums.TaskOverAllType.DiamondCut, -num);
        TAStatisticsControl.Instance.SetSuperProperties();
        // Last, so that a listener reads the new balance and totals.
        OnRefreshCurrencyAction.Raise();
    }

    /// <summary>False, and nothing is taken, when fewer are held.</summary>
    public bool SpendTokens(int itemId, int num, string scene_id)
    {
        // Checked before AddTokens, which itself does not refuse a charge that is too high.
        // Holding exactly the price is enough.
        if (!tokensDic.TryGetValue(itemId, out var held) || held < num)
            return false;
        AddTokens(itemId, -num, scene_id);
        return true;
    }

    /// <summary>
    /// The callback runs before this returns, and also when the purchase fails, with false.
    /// </summary>
    public void Buy(int itemId, int num, Action<bool> cb, string scene_id) => cb(SpendTokens(itemId, num, scene_id));

    public int GetCurrencyByType(Enums.CurrencyType type) => GetTokensById((int)type);

    public void SetCurrencyByType(Enums.CurrencyType type, int num) => SetTokensById((int)type, num);

    public void AddCurrency(Enums.CurrencyType type, int num, string scene_id) => AddTokens((int)type, num, scene_id);

    public bool SpendCurrency(Enums.CurrencyType type, int num, string scene_id) => SpendTokens((int)type, num, scene_id);

    public void Buy(Enums.CurrencyType type, int num, Action<bool> cb, string scene_id) => Buy((int)type, num, cb, scene_id);

    /// <summary>
    /// The first branch that fits decides which analytics call is made; an item that fits none is
    /// not reported. Keys are reported under the name of their enum member, so renaming one changes
    /// what the analytics receive.
    /// </summary>
    private static void Report(int itemId, int change, int held, string scene_id)
    {
        const int SeasonBronze = 40, SeasonSilver = 41;
        var (analytics, type) = (TAStatisticsControl.Instance, (Enums.CurrencyType)itemId);
        if (itemId is Diamond or Gold)
            analytics.DoStatistics_CurrencyChange(type, change, held, scene_id);
        else if (type is Enums.CurrencyType.WhiteKey or Enums.CurrencyType.YellowKey or Enums.CurrencyType.SBoxKey or Enums.CurrencyType.PetBoxKey)
            analytics.DoStatistics_BoxKeyChange($"{type}", change, held, scene_id);
        else if (type is Enums.CurrencyType.MagicDust)
            analytics.DoStatistics_CurrencyChange("hero_exp", change, held, scene_id);
        else if (Items.KindOf(itemId) == ItemKind.RelicPiece)
            analytics.DoStatistics_RelicsChange($"{itemId}", change, held, scene_id);
        else if (type is Enums.CurrencyType.Arcana_Small or Enums.CurrencyType.Arcana_Big || itemId is SeasonBronze or SeasonSilver)
            analytics.DoStatistics_ScarceResourceChange($"{itemId}", change, held, scene_id);
    }
}
