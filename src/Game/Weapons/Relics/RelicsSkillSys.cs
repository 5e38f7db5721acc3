namespace Tovik.Game;

/// <summary>
/// The relics of a run: the skills that wait for the player's finger, the energy that they cost, and what the passive ones
/// change. All of it begins afresh with each run, also with one that is resumed.
/// </summary>
public sealed partial class RelicsSkillSys : Component
{
    /// <summary>One for each active relic that there is.</summary>
    public List<AbstractRelicsSkill> rsList = [];

    private readonly OrderedDictionary<int, AbstractRelicsSkill> skillDic = [];
    private readonly Timers timerList = new();
    private List<int> entryList = [];
    private bool isOpenRelicsSys;

    public static RelicsSkillSys Instance
    {
        get => Global<RelicsSkillSys>.Value!;
        private set => Global<RelicsSkillSys>.Value = value;
    }

    /// <summary>The energy has changed, or the state of a skill.</summary>
    public Action? OnBluePowerChangeAction { get; set; }

    /// <summary>A relic, and the seconds for which it still rests.</summary>
    public Action<int, float>? OnCdChangeAction { get; set; }

    /// <summary>Whether the run has relics to press.</summary>
    public bool HasActiveSkills => skillDic.Count > 0;

    public void InitData()
    {
        var altar = AltarDataMgr.Instance;
        timerList.Clear();
        ClearSkill();
        var worn = altar.GetWearUpRelicsListByType(Enums.RelicsType.Active);
        foreach (var skill in rsList)
            skill.Node.On = worn.Contains(skill.relicsId) && skillDic.TryAdd(skill.relicsId, skill);
        entryList = altar.GetSkillEntryList();
        foreach (var skill in skillDic.Values)
            skill.InitData();
        InitBluePower(ConfigAssetsMgr.Instance._AltarConfig[altar.altarLv]);
        InitPassives(altar);
        isOpenRelicsSys = AltarDataMgr.IsOpen;
    }

    public void ClearSkill()
    {
        skillDic.Clear();
        foreach (var skill in rsList)
            skill.Node.On = false;
        Player.Instance.SetOldSoldierShieldGo(false);
    }

    public IReadOnlyDictionary<int, AbstractRelicsSkill> GetSkillDic() => skillDic;

    /// <summary>The live state of a skill, good for this run only.</summary>
    public AbstractRelicsSkill.SkillStateData GetRelicsSkillsData(int relicsId) => skillDic.GetValueOrDefault(relicsId)?.m_Data ?? new();

    public bool CheckEntryList(int entryId) => entryList.Contains(entryId);

    /// <summary>It is idle, and the energy is there: its full cost, also during a surge.</summary>
    public bool CanRelease(int relicsId) =>
        skillDic.TryGetValue(relicsId, out var skill) && skill.m_Data.state == AbstractRelicsSkill.RSState.Idle && curBluePower >= skill.m_Data.bluePower;

    public void ReleaseSkills(int relicsId)
    {
        if (!CanRelease(relicsId) || Player.Instance.IsDie || !GameManager.Instance.IsPlaying)
            return;
        var skill = skillDic[relicsId];
        curBluePower -= skill.m_Data.bluePower * (1 - Surge);
        skill.ReleaseSkills();
        OnBluePowerChangeAction.Raise();
        releaseSkillHurtUp = Share(RelicEntry.DamageAfterRelease);
    }

    public void StartTimer(string name, float time, Action cb) => timerList.Start(name, time, cb);

    public void EndTimer(string name) => timerList.End(name);

    public float GetCDTime(string name) => timerList.Left(name);

    protected override void OnWake()
    {
        Instance = this;
        (eatExpAgain, endSurge) = (EatExpAgain, EndSurge);
    }

    protected override void OnFrame()
    {
        if (!isOpenRelicsSys || !GameManager.Instance.IsPlaying)
            return;
        timerList.Frame(GameTime.Delta);
        Recover(GameTime.Delta);
    }

    /// <summary>What a perk gives; 0 while it is not in force.</summary>
    private int Value(int entryId) => CheckEntryList(entryId) ? ConfigAssetsMgr.Instance._entryConfig[entryId].value : 0;

    private float Share(int entryId) => Value(entryId) * 0.01f;

    private bool Rolls(int entryId) => Value(entryId) is > 0 and var chance && Rand.Int(0, 100) < chance;
}
