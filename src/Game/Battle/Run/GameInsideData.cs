namespace Tovik.Game;

/// <summary>The record of the run in progress: its stage, counters, loot, picked options and damage.</summary>
public sealed partial class GameInsideData : Component
{
    private const int Slots = 3;

    private readonly Dictionary<int, long> damageDic = [];
    private readonly List<PropItem> propList = [];
    private List<int> boxMaybeList = [];
    private List<bool> insidePropList = [false, false, false];
    private List<int>? ownEntries;

    public static GameInsideData Instance
    {
        get => Global<GameInsideData>.Value!;
        private set => Global<GameInsideData>.Value = value;
    }

    public event Action<int>? OnAddGameGoldEvent;
    public event Action<int>? OnAddKillEnemyNumber;

    /// <summary>The bosses' HP as a fraction of all of it.</summary>
    public Action<float>? OnBossFillAmountEvent;

    /// <summary>The damage dealt so far. Only the last one set is told.</summary>
    public Action<long>? OnRefreshDamageStatisticsAction;

    /// <summary>A skill of the fighting pet worked; its kind.</summary>
    public Action<int>? OnSkillReleaseClickAction;

    public int GetCurChapterId { get; private set; } = 1;
    public Enums.StageType GetCurStageType { get; private set; }

    public int GameGold { get; private set; }
    public int KillEnemyNumber { get; private set; }
    public int KillBossNumber { get; private set; }

    /// <summary>How often cards were dealt.</summary>
    public int TovikSelectTimes { get; set; }

    /// <summary>How many level-ups there were; the first one may tell a story.</summary>
    public int TovikOptionsNumber { get; set; }

    /// <summary>Free rerolls left.</summary>
    public int TovikAllowRandomTimes { get; set; }

    public int TovikGradeUpTimes { get; set; }

    /// <summary>For testers: rerolls never run out.</summary>
    public bool IsKeepRefreshTovik { get; set; }

    /// <summary>Double speed costs nothing in this run.</summary>
    public bool GetIsAddSpeed { get; set; }

    public bool IsInsideTryEquipment { get; private set; }

    /// <summary>The handicap and the buff of a daily challenge: those of the day on which it was begun.</summary>
    public List<int> DayEntries => ownEntries ?? PlayerDataMgr.Instance.buffEntryList;

    /// <summary>Which items of the bar were had.</summary>
    public IReadOnlyList<bool> GetInsidePropList => insidePropList;

    /// <summary>Chests won in a box stage.</summary>
    public int CurBoxStageChestNum { get; private set; }

    /// <summary>The picks: level, second of the run, option.</summary>
    public List<ObjectArray.Prop<int, int, string>> InsideSkillList { get; private set; } = [];

    public IReadOnlyDictionary<int, long> GetDamageDic => damageDic;
    public long GetDamageStatisticsNum { get; private set; }

    protected override void OnWake() => Instance = this;

    protected override void OnEnable() => PlayerDataMgr.Instance.OnStoryStartOrEndAction += OnStory;

    protected override void OnDisable() => PlayerDataMgr.Instance.OnStoryStartOrEndAction -= OnStory;

    public void AddGameGold(int num)
    {
        if (!GetCurStageType.PaysFinds())
            return;
        GameGold = Balances.Add(GameGold, num);
        OnAddGameGoldEvent.Raise(GameGold);
    }

    public void AddKillEnemyNumber()
    {
        KillEnemyNumber++;
        OnAddKillEnemyNumber.Raise(KillEnemyNumber);
    }

    public void AddKillBossNumber() => KillBossNumber++;

    /// <summary>Loot for the result.</summary>
    public void AddPropItem(PropItem item)
    {
        if (propList.Find(p => p.itemId == item.itemId) is { } held)
            held.number = Balances.Add(held.number, item.number);
        else
            propList.Add(new() { itemId = item.itemId, number = item.number });
    }

    /// <summary>What was collected, then the chests that were won.</summary>
    public List<PropItem> GetResultPropList() =>
    [
        .. propList.Select(p => new PropItem { itemId = p.itemId, number = p.number }),
        .. boxMaybeList.Take(CurBoxStageChestNum).Select(id => new PropItem { itemId = id, number = 1 }),
    ];

    /// <summary>One more chest that the stage has to give; the first one listed is won first.</summary>
    public void AddBoxList(int index) => boxMaybeList.Add(index);

    public int GetBoxIdByIndex(int i) => i >= 0 && i < boxMaybeList.Count ? boxMaybeList[i] : 0;

    public void AddBoxStageChest() => CurBoxStageChestNum = Math.Min(CurBoxStageChestNum + 1, boxMaybeList.Count);

    /// <summary>The chest that was just won, or 0.</summary>
    public int GetNextBoxId() => GetBoxIdByIndex(CurBoxStageChestNum - 1);

    public void FastPassGetBox() => CurBoxStageChestNum = boxMaybeList.Count;

    public void AddSkill(int level, int time, string skillId) => InsideSkillList.Add(new(level, time, skillId));

    public void DamageStatistics(int weaponId, int num)
    {
        damageDic[weaponId] = damageDic.GetValueOrDefault(weaponId) + num;
        GetDamageStatisticsNum += num;
        OnRefreshDamageStatisticsAction.Raise(GetDamageStatisticsNum);
    }

    public void UseInsidePropBuyId(int id)
    {
        if (id < insidePropList.Count)
            insidePropList[id] = true;
    }
}
