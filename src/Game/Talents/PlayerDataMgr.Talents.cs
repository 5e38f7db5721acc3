/*
 * Holds the ids of the learned talents and works out what follows from them: bonuses, counts, the
 * next talent of each line and whether a marker is due. Ids from FirstMainTalent up form the main
 * line and lower ones the normal line. AddTalent records a new id, saves, and then refreshes the
 * statistics and markers that read the list.
 */
namespace Tovik.Game;

// The talents that he has learned.
public sealed partial class PlayerDataMgr
{
    public List<int> talentList = [];

    /// <summary>The marker of the talent page, which the collection shares, may have changed.</summary>
    public event Action? OnRefrushTalentRedPoint;

    public void AddTalent(int talentId)
    {
        // True means owned here, so a repeated id, or talent 0, changes nothing.
        if (IsLockTalent(talentId))
            return;
        talentList.Add(talentId);
        SaveData();
        PowerAndHpTAStatistics();
        Analytics.SetSuperProperties();
        OnRefrushTalentRedPoint.Raise();
        RefreshRedPoints();
    }

    /// <summary>
    /// The spread gathers the missing ids before any is added, so the list isn't enumerated while
    /// it grows.
    /// </summary>
    public void UnlockedAllMainTalent() => talentList.AddRange([.. Tables._talentConfig.GetAllMainTalentList().Except(talentList)]);

    /// <summary>True when he has it. The first talent of a line follows talent 0, which everybody has.</summary>
    public bool IsLockTalent(int talentId) => talentId == 0 || talentList.Contains(talentId);

    /// <summary>
    /// With no normal talent learned, the next one minus 1 would fall below the line, so the first
    /// id is returned instead.
    /// </summary>
    public int GetMaxViceTalent() => Math.Max(NextTalent(main: false) - 1, TalentConfig.FirstNormalTalent);

    public int GetTotalTalentNumber() => talentList.Count;

    public int GetHeighTalentNumber() => talentList.Count(IsMainTalent);

    public List<int> GetMainTalentTypeList() => [.. LearnedTalents().Where(row => IsMainTalent(row.index)).Select(row => row.attributeType)];

    public int GetTanlentAddValue(Enums.PlayerAttributeType type) => LearnedTalents().Where(row => row.attributeType == (int)type).Sum(row => row.addValue);

    /// <summary>His level allows it, and he can pay for it.</summary>
    public bool IsCanBeUnLock(int talentId) =>
        Tables._talentConfig.GetInfo(talentId) is { HasKnownCurrency: true } row
        && curRoleLevel >= row.levelLimit
        && CurrencyMgr.Instance.GetTokensById(row.itemId) >= row.price;

    /// <summary>
    /// Past the end of a line the next id has no row, and IsCanBeUnLock then answers false.
    /// </summary>
    public bool IsCheckTanlent() => IsCanBeUnLock(NextTalent(main: false)) || IsCanBeUnLock(NextTalent(main: true));

    public bool CheckTalentPanelRedPoint() => IsCheckTanlent() || IsCheckSkillCollectRedPoint();

    private static bool IsMainTalent(int talentId) => talentId >= TalentConfig.FirstMainTalent;

    /// <summary>
    /// Ids without a row in the table are left out, so they add nothing to the sums.
    /// </summary>
    private IEnumerable<TalentInfo> LearnedTalents() => talentList.Select(id => Tables._talentConfig.GetInfo(id)).OfType<TalentInfo>();

    /// <summary>
    /// Goes by the highest learned id of the line, whatever the list's order: if that is the first
    /// id plus 4, the result is the first id plus 5. Gaps below it aren't looked for.
    /// </summary>
    private int NextTalent(bool main)
    {
        var next = main ? TalentConfig.FirstMainTalent : TalentConfig.FirstNormalTalent;
        foreach (var id in talentList)
            if (IsMainTalent(id) == main)
                next = Math.Max(next, id + 1);
        return next;
    }
}
