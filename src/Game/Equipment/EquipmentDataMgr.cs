namespace Tovik.Game;

/// <summary>The equipment that the player owns and wears, and his blueprints. Pieces come only from the server's lists.</summary>
public sealed class EquipmentDataMgr
{
    private readonly OrderedDictionary<int, EquipmentData> _dataDic = [];
    private readonly OrderedDictionary<Enums.EquipmentType, int> _drawingDic = [];

    public static EquipmentDataMgr Instance => Mirror.Of<EquipmentDataMgr>();

    /// <summary>The weapon worn, as a row of the equipment table; 0 without one.</summary>
    public int WeaponIndex => GetOnWearEquipmentList().Find(worn => worn.Row?.type == Enums.EquipmentType.Weapon)?.equipmentIndex ?? 0;

    private static EquipmentConfig Config => ConfigAssetsMgr.Instance._equipmentConfig;

    /// <summary>The name of a quality, with its step above it.</summary>
    public static string GetEquipmentTitleName(int quality, int qualityLevel) =>
        quality is < 1 or > 6 ? "" : LanguageMgr.GetMessageByTextId(2012000 + quality - 1) + (qualityLevel > 0 ? " +" + qualityLevel : "");

    public void LoadingData(LoginReply login)
    {
        _dataDic.Clear();
        foreach (var piece in login.equipment)
            _dataDic[piece.id] = new() { id = piece.id, equipmentIndex = piece.equipmentId, level = piece.lv, isWear = piece.isWear };
        _drawingDic[Enums.EquipmentType.Weapon] = login.cntWuQiQuan;
        _drawingDic[Enums.EquipmentType.Necklace] = login.cntXiangLianQuan;
        _drawingDic[Enums.EquipmentType.Glove] = login.cntShouTaoQuan;
        _drawingDic[Enums.EquipmentType.Clothes] = login.cntYiFuQuan;
        _drawingDic[Enums.EquipmentType.Belt] = login.cntYaoDaiQuan;
        _drawingDic[Enums.EquipmentType.Shoes] = login.cntXieZiQuan;
    }

    public List<EquipmentData> GetOnWearEquipmentList() => [.. _dataDic.Values.Where(piece => piece.isWear)];

    /// <summary>The perks of what he wears, and of the trial piece in place of those of his weapon.</summary>
    public List<int> GetOnWearEntryList()
    {
        var profile = PlayerDataMgr.Instance;
        var worn = GetOnWearEquipmentList().Select(piece => piece.Row).Where(row => row != null && !profile.IsReplacedByTrial(row));
        return [.. worn.Append(Config.GetInfo(profile.GetTryId())).SelectMany(row => row?.entryList ?? [])];
    }

    public int GetMaxEquipmentLevel(bool isCheckWear) => Highest(isCheckWear, piece => piece.level);

    public int GetMaxEquipmentLevelAll() => Math.Max(GetMaxEquipmentLevel(false), 1);

    public int GetMaxEquipmentQualityLevel(bool isCheckWear) => Highest(isCheckWear, piece => piece.Row?.qualityIndex ?? 0);

    public int GetDrawingNumber(Enums.EquipmentType type) => _drawingDic.GetValueOrDefault(type);

    public void AddDrawing(Enums.EquipmentType type, int number, string scene_id)
    {
        var held = _drawingDic[type] = Balances.Add(GetDrawingNumber(type), number);
        TAStatisticsControl.Instance.SetSuperProperties();
        TAStatisticsControl.Instance.DoStatistics_CouponChange($"{(int)type}", number, held, scene_id);
        SaveDrawing();
    }

    /// <summary>A piece was won. It counts for the tasks at once, and itself arrives with the next list.</summary>
    public void AddEquipment(int eIndex)
    {
        TaskRecordPoint(eIndex);
        SaveData();
    }

    public void SaveData()
    {
        AppData.Instance.equipmentData = string.Concat(_dataDic.Values.Select(piece => $"{piece.equipmentIndex},{piece.level},{(piece.isWear ? 1 : 0)},{piece.id};"));
        AppData.SaveData();
    }

    public void SaveDrawing()
    {
        AppData.Instance.drawingList = [.. _drawingDic.Values];
        AppData.SaveData();
    }

    private static void TaskRecordPoint(int eIndex)
    {
        Enums.TaskOverAllType[] tasks = Config.GetInfo(eIndex)?.qualityIndex switch
        {
            2 => [Enums.TaskOverAllType.NewEquipment_Qua2],
            3 => [Enums.TaskOverAllType.NewEquipment_Qua3],
            4 => [Enums.TaskOverAllType.NewEquipment_Qua4, Enums.TaskOverAllType.NewEquipment_Big4],
            > 4 => [Enums.TaskOverAllType.NewEquipment_Big4, Enums.TaskOverAllType.NewEquipment_Big5],
            _ => [],
        };
        foreach (var task in tasks)
            TaskRecordControl.Instance.TaskStatistics(task, 1);
    }

    private int Highest(bool onlyWorn, Func<EquipmentData, int> value) =>
        _dataDic.Values.Where(piece => piece.isWear || !onlyWorn).Select(value).Append(0).Max();
}
