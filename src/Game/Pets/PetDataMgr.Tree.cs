namespace Tovik.Game;

// The tree on which shards grow. Its fruit is one number; how it hangs there in six is this device's affair.
public sealed partial class PetDataMgr
{
    public const int FreeWater = 0;
    public const int VideoWater = 1;
    public const int SpiritWater = 2;

    public ExpTreeRecord treeRecord = new(1, 0, 0, []);

    public event Action? OnTreeChangeAction;

    /// <summary>The six fruits.</summary>
    public static List<int> TreeExpList => AppData.Instance.treePetExpList;

    /// <summary>Waterings of today that were used.</summary>
    public int UseWaterNum => treeRecord.waterList.Count == 0 ? 0 : TotalWaterNum - treeRecord.waterList.Sum();

    public int TotalWaterNum => Tables.GetCommonParam().waterTime.Sum();

    public void LoadingTreeData(PetTreeReply reply)
    {
        treeRecord = new(reply.currentLevel, reply.currentExp, reply.canPickupNum, [.. reply.dailyContent.OrderBy(kind => kind.Key).Select(kind => kind.Value)]);
        TAStatisticsControl.Instance.SetSuperProperties();
        CheckTreeExpListData();
        TreeChanged();
    }

    /// <summary>Books what was picked.</summary>
    /// <param name="id">The fruit; -1 for all.</param>
    public void GetTreeExp(int id, int petExp)
    {
        treeRecord = treeRecord with { curNum = Math.Max(0, treeRecord.curNum - petExp) };
        AppData.Instance.totalPieceNumber += petExp;
        if (id < 0)
            AppData.Instance.treePetExpList = [.. TreeExpList.Select(_ => 0)];
        else if (id < TreeExpList.Count)
            TreeExpList[id] = 0;
        CheckTreeExpListData();
        TAStatisticsControl.Instance.SetSuperProperties();
        TreeChanged();
    }

    public bool TreeRedPoint()
    {
        var left = treeRecord.waterList;
        return treeRecord.curNum > 0 || Left(FreeWater) || Left(VideoWater) || Left(SpiritWater) && CurrencyMgr.Instance.GetCurrencyByType(Enums.CurrencyType.WaterCoin) > 0;

        bool Left(int kind) => kind < left.Count && left[kind] > 0;
    }

    /// <summary>Spreads the ready fruit: first what hangs there swells, then new ones grow. What fits nowhere is picked with all.</summary>
    private void CheckTreeExpListData()
    {
        var piles = TreeExpList;
        if (treeRecord.curNum < piles.Sum())
            for (var i = 0; i < piles.Count; i++)
                piles[i] = 0;
        var rest = treeRecord.curNum - piles.Sum();
        var size = piles.Count == 0 ? 0 : (Tables._TreeConfig.GetInfo(treeRecord.lv)?.volume ?? 0) / piles.Count;
        Spread(pile => pile > 0);
        Spread(pile => pile < 1);
        AppData.SaveData();

        void Spread(Func<int, bool> takes)
        {
            for (var i = 0; i < piles.Count && rest > 0; i++)
            {
                if (!takes(piles[i]) || piles[i] >= size)
                    continue;
                var more = Math.Min(size - piles[i], rest);
                piles[i] += more;
                rest -= more;
            }
        }
    }

    private void TreeChanged()
    {
        OnTreeChangeAction.Raise();
        EventManager.Instance.OnMainRedPointRefreshEvent.Raise();
    }
}
