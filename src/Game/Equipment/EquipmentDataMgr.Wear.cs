namespace Tovik.Game;

// What is worn. A change acts at once and is reported afterwards.
public sealed partial class EquipmentDataMgr
{
    private static readonly Enums.EquipmentType[] Slots = Enum.GetValues<Enums.EquipmentType>();

    /// <summary>For developers: what is worn brings the perks of its red step.</summary>
    public bool isAllWearRed;

    private readonly ReportQueue reports = new();

    /// <summary>How many have come.</summary>
    private int lists;

    /// <summary>With the unique id of what was put on.</summary>
    public event Action<int>? OnWearUpEffectAtion;

    public EquipmentData? WornAt(Enums.EquipmentType type)
    {
        foreach (var piece in Pieces)
            if (piece.isWear && piece.Row?.type == type)
                return piece;
        return null;
    }

    public bool CheckWearEquipment(Enums.EquipmentType type, ref int onlyId)
    {
        var worn = WornAt(type);
        onlyId = worn?.id ?? onlyId;
        return worn != null;
    }

    public List<EquipmentData> GetOnWearEquipmentList() => [.. Pieces.Where(piece => piece.isWear)];

    /// <summary>In the order of the slots, 0 for an empty one.</summary>
    public List<int> GetOnWearIdList() => [.. Slots.Select(slot => WornAt(slot)?.id ?? 0)];

    /// <summary>The perks of what he wears, and of the trial piece in place of those of his weapon.</summary>
    public List<int> GetOnWearEntryList()
    {
        var profile = PlayerDataMgr.Instance;
        var worn = GetOnWearEquipmentList().Select(piece => piece.Row).OfType<EquipmentInfo>().Where(row => !profile.IsReplacedByTrial(row))
            .Select(row => isAllWearRed && CommonParam.isOpenTest ? Config.GetInfo(row.type, row.bodyIndex, Enums.EquipmentQuality.Red, 0) : row);
        return [.. worn.Append(Config.GetInfo(profile.GetTryId())).SelectMany(row => row?.entryList ?? [])];
    }

    public void OnWearUp(int onlyId)
    {
        if (_dataDic.GetValueOrDefault(onlyId) is not { Row: { } row } piece)
            return;
        WornAt(row.type)?.isWear = false;
        piece.isWear = true;
        OnWearUpEffectAtion.Raise(onlyId);
        TAStatisticsControl.Instance.SetSuperProperties();
        TaskRecordControl.Instance.TaskStatistics(Enums.TaskOverAllType.WearUp_Total, GetOnWearEquipmentList().Count);
        Changed();
    }

    public void OnWearDown(int onlyId)
    {
        if (_dataDic.GetValueOrDefault(onlyId) is not { isWear: true } piece)
            return;
        piece.isWear = false;
        TAStatisticsControl.Instance.SetSuperProperties();
        Changed();
    }

    /// <summary>Puts the best piece into each slot; what is worn stays unless another is of a higher step. Says what it did; null for nothing.</summary>
    public FastWear? FastWearUp()
    {
        better = null;
        FastWear? done = null;
        foreach (var slot in Slots)
        {
            var worn = WornAt(slot);
            if (BetterThan(worn, slot).OrderByDescending(found => (found.Piece.Row!.qualityIndex, found.Level)).FirstOrDefault() is not ({ } piece, var level))
                continue;
            var isTraded = worn != null && level != piece.level;
            if (isTraded)
                (piece.level, worn!.level) = (worn.level, piece.level);
            done = isTraded ? FastWear.WithLevels : done ?? FastWear.Plain;
            OnWearUp(piece.id);
        }
        return done;
    }

    /// <summary>Tells what he wears at this press: the server trades the levels of these very pieces. A list that comes before it is sent knows better.</summary>
    public void ReportWorn(bool isFast = false)
    {
        var (worn, list) = (GetOnWearIdList(), lists);
        reports.Add(() => (list == lists ? ServerSystem.Equipment_Wear(worn, isFast) : ServerSystem.Equipment_Wear(GetOnWearIdList(), false)).Tell());
    }

    /// <summary>The pieces of a higher step that don't make him weaker, each at the level that it would have.</summary>
    private IEnumerable<(EquipmentData Piece, int Level)> BetterThan(EquipmentData? worn, Enums.EquipmentType slot)
    {
        foreach (var piece in Pieces)
        {
            if (piece.Row is not { } row || row.type != slot || row.qualityIndex <= (worn?.Row?.qualityIndex ?? 0))
                continue;
            var level = worn != null && row.TakesOver(piece.level, worn.level) ? worn.level : piece.level;
            if (worn == null || row.bodyIndex == worn.Row!.bodyIndex || !PlayerDataMgr.Instance.IsLoss(row, level, worn))
                yield return (piece, level);
        }
    }
}
