/*
 * Holds the owned pieces by unique id and the blueprint counts by slot. The server's lists replace
 * all the pieces, while merges, level-ups and resets alter single ones. Whoever adds or removes a
 * piece must call Recount, because the red points read counts and not the pieces. Changed drops
 * the cached better pieces, saves, and raises the red point event; redrawing the screens through
 * OnRefreshEquipmentAction is mostly left to the callers.
 */
namespace Tovik.Game;

/// <summary>The equipment that the player owns and wears, and his blueprints. Pieces come only from the server's lists and merges.</summary>
public sealed partial class EquipmentDataMgr
{
    private const int Qualities = 6;
    /// <summary>
    /// The names follow one another from this id: quality 3 reads text 2012002, and with step 2 it
    /// gets " +2" behind it.
    /// </summary>
    [Series(Qualities)] private const int FirstQualityText = 2012000;

    /// <summary>By the unique id, in the order in which they were won.</summary>
    private readonly OrderedDictionary<int, EquipmentData> _dataDic = [];
    private readonly OrderedDictionary<Enums.EquipmentType, int> _drawingDic = [];
    private int curSortId = AppData.Instance.equipmentSortId;

    /// <summary>The screens have to be drawn again.</summary>
    public Action? OnRefreshEquipmentAction;

    public static EquipmentDataMgr Instance => Mirror.Of<EquipmentDataMgr>();

    public OrderedDictionary<int, EquipmentData>.ValueCollection Pieces => _dataDic.Values;

    private static EquipmentConfig Config => ConfigAssetsMgr.Instance._equipmentConfig;

    /// <summary>The name of a quality, with its step above it.</summary>
    public static string GetEquipmentTitleName(int quality, int qualityLevel) =>
        quality is < 1 or > Qualities ? "" : LanguageMgr.GetMessageByTextId(FirstQualityText + quality - 1) + (qualityLevel > 0 ? " +" + qualityLevel : "");

    public void LoadingData(LoginReply login)
    {
        // A wear report still in the queue compares this number with the one it was made under; if
        // they differ, it sends what is worn now instead of ids from the older list.
        lists++;
        _dataDic.Clear();
        foreach (var piece in login.equipment)
            _dataDic[piece.id] = EquipmentData.Of(piece);
        Recount();
        _drawingDic[Enums.EquipmentType.Weapon] = login.cntWuQiQuan;
        _drawingDic[Enums.EquipmentType.Necklace] = login.cntXiangLianQuan;
        _drawingDic[Enums.EquipmentType.Glove] = login.cntShouTaoQuan;
        _drawingDic[Enums.EquipmentType.Clothes] = login.cntYiFuQuan;
        _drawingDic[Enums.EquipmentType.Belt] = login.cntYaoDaiQuan;
        _drawingDic[Enums.EquipmentType.Shoes] = login.cntXieZiQuan;
        OnRefreshEquipmentAction.Raise();
    }

    /// <summary>
    /// Of two entries with the same id the first is kept, whereas the login list keeps the last. No
    /// refresh is raised here.
    /// </summary>
    public void LoadingData(EquipmentReply reply)
    {
        lists++;
        _dataDic.Clear();
        foreach (var piece in reply.equipmentList)
            _dataDic.TryAdd(piece.id, EquipmentData.Of(piece));
        Recount();
    }

    public bool Owns(int onlyId) => _dataDic.ContainsKey(onlyId);

    /// <summary>
    /// An unknown id is logged as an error and gives null, so ask Owns first where a missing piece
    /// is to be expected.
    /// </summary>
    public EquipmentData? GetEquipmentData(int onlyId)
    {
        if (!_dataDic.TryGetValue(onlyId, out var piece))
            Debugger.LogError("onlyId = " + onlyId);
        return piece;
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

    /// <summary>One of <see cref="EquipmentOrder"/>.</summary>
    public int GetSortId() => curSortId;

    public void SetSortId(int id)
    {
        AppData.Instance.equipmentSortId = curSortId = id;
        AppData.SaveData();
    }

    /// <summary>A piece was won. It counts for the tasks at once, and itself arrives with the list.</summary>
    public void AddEquipment(int eIndex)
    {
        Note(eIndex);
        SaveData();
        WindowNodeControl.Instance?.EquiipmentData();
    }

    /// <summary>A piece as a merge has left it.</summary>
    public void AddEquipment(EquipmentData eData)
    {
        // After a lost report the server may think another piece worn than the game does.
        if (eData is { isWear: true, Row: { } row })
            WornAt(row.type)?.isWear = false;
        _dataDic[eData.id] = eData;
        // Recount has to come before Changed, whose event may make listeners ask for the red
        // points at once.
        Recount();
        Changed();
        Note(eData.equipmentIndex);
    }

    public void RemoveEquipment(int onlyId)
    {
        if (!_dataDic.Remove(onlyId))
            return;
        Recount();
        Changed();
    }

    /// <summary>
    /// Takes the levels gained, not the new level: a piece at level 4 given 3 becomes 7, and the
    /// task for the highest level is told 7.
    /// </summary>
    public void LevelUp(int onlyId, int levelNum)
    {
        if (!_dataDic.TryGetValue(onlyId, out var piece))
            return;
        piece.level += levelNum;
        TAStatisticsControl.Instance.SetSuperProperties();
        Changed();
        TaskRecordControl.Instance.TaskStatistics(Enums.TaskOverAllType.Equipment_LvMax, piece.level);
    }

    public void Decompose(int onlyId)
    {
        _dataDic.GetValueOrDefault(onlyId)?.level = 1;
        // The lower level can alter which pieces would be an improvement, so the cached set is
        // dropped.
        better = null;
    }

    public void SaveData()
    {
        // Each piece is written as row, level, worn flag and unique id, closed by a semicolon: a
        // worn piece of row 12 at level 5 with id 340 gives "12,5,1,340;".
        AppData.Instance.equipmentData = string.Concat(_dataDic.Values.Select(piece => $"{piece.equipmentIndex},{piece.level},{(piece.isWear ? 1 : 0)},{piece.id};"));
        AppData.SaveData();
    }

    public void SaveDrawing()
    {
        // Only the counts are stored, without their slots, so their place in the list carries the
        // meaning. It follows the order in which the slots were first filled, and the login begins
        // with Weapon and ends with Shoes.
        AppData.Instance.drawingList = [.. _drawingDic.Values];
        AppData.SaveData();
    }

    /// <summary>Tells whoever waits for such a piece, wherever it came from.</summary>
    private static void Note(int eIndex)
    {
        // An index without a row reports no tasks, yet the window node is told all the same.
        foreach (var task in Config.GetInfo(eIndex)?.TaskEvents ?? [])
            TaskRecordControl.Instance.TaskStatistics(task, 1);
        WindowNodeControl.Instance?.OnGetNewEquipment(eIndex);
    }

    /// <summary>
    /// Doesn't recount, which is enough for a change of level or wear. The cache is cleared before
    /// the event, so listeners can't read the old set.
    /// </summary>
    private void Changed()
    {
        better = null;
        SaveData();
        EventManager.Instance.OnMainRedPointRefreshEvent.Raise();
    }

    /// <summary>
    /// The appended 0 keeps Max from throwing when no piece passes the filter. With a worn piece at
    /// 3 and one in the bag at 8, the level is 3 for worn only and 8 for all.
    /// </summary>
    private int Highest(bool onlyWorn, Func<EquipmentData, int> value) =>
        _dataDic.Values.Where(piece => piece.isWear || !onlyWorn).Select(value).Append(0).Max();
}
