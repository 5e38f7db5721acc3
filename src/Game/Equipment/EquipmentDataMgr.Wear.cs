namespace Tovik.Game;

// What is worn. A change acts at once and is reported afterwards.
public sealed partial class EquipmentDataMgr
{
    private static readonly Enums.EquipmentType[] Slots = Enum.GetValues<Enums.EquipmentType>();

    /// <summary>For developers: what is worn brings the perks of its red step.</summary>
    public bool isAllWearRed;

    private readonly ReportQueue reports = new();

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

    /// <summary>Puts the best piece into each slot; what is worn stays unless another is of a higher step. False when nothing changed.</summary>
    public bool FastWearUp()
    {
        var better = Slots
            .Select(slot => Pieces.Where(piece => piece.Row?.type == slot).MaxBy(piece => (piece.Row!.qualityIndex, piece.level)))
            .OfType<EquipmentData>().Where(best => IsCheckEquipmentWearHigh(best.equipmentIndex)).ToList();
        foreach (var piece in better)
            OnWearUp(piece.id);
        return better.Count > 0;
    }

    public void ReportWorn() => reports.Add(ServerSystem.Equipment_Wear(GetOnWearIdList()));
}
