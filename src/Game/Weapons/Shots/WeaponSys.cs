namespace Tovik.Game;

/// <summary>
/// The hero's weapons. Every launcher template hangs under him from the start, asleep; a pick wakes it, and each change of
/// a level reaches it through here.
/// </summary>
public sealed class WeaponSys : Component
{
    private const string Launchers = "launchers";

    private readonly Dictionary<Enums.WeaponType, AbstractLauncher> _dicAllLauncher = [];
    private readonly OrderedDictionary<Enums.WeaponType, AbstractLauncher> _dicHasLauncher = [];
    private readonly List<AbstractLauncher> listLauncher = [];

    public static WeaponSys Instance
    {
        get => Global<WeaponSys>.Value!;
        private set => Global<WeaponSys>.Value = value;
    }

    /// <summary>All weapons that there are.</summary>
    public List<Enums.WeaponType> Types => [.. _dicAllLauncher.Keys.Order()];

    protected override void OnWake()
    {
        Instance = this;
        Node.FindAll(listLauncher);
        foreach (var template in Library.Group(Launchers).OrderBy(t => t.Name, StringComparer.Ordinal))
            template.Model.Copy(Node, on: false).FindAll(listLauncher);
    }

    protected override void OnEnable()
    {
        WeaponSkillManager.Instance.OnLevelUpWeaponAction += LevelUpLauncher;
        AttributeSkillMgr.Instance.OnLevelUpAttributeAction += RefreshLauncher;
    }

    protected override void OnDisable()
    {
        WeaponSkillManager.Instance.OnLevelUpWeaponAction -= LevelUpLauncher;
        AttributeSkillMgr.Instance.OnLevelUpAttributeAction -= RefreshLauncher;
    }

    /// <summary>Whether there is such a weapon. Tables may promise ones that are still to come.</summary>
    public bool Has(int type) => listLauncher.Exists(l => (int)l.type == type);

    /// <summary>Puts all weapons to sleep: a run begins or has ended.</summary>
    public void InitData()
    {
        _dicAllLauncher.Clear();
        _dicHasLauncher.Clear();
        foreach (var launcher in listLauncher)
        {
            launcher.Node.On = false;
            _dicAllLauncher.TryAdd(launcher.type, launcher);
        }
    }

    public void WakeLauncher(Enums.WeaponType type)
    {
        if (_dicHasLauncher.ContainsKey(type))
            return;
        if (!_dicAllLauncher.TryGetValue(type, out var launcher))
        {
            Debugger.LogError($"There is no launcher for {type}");
            return;
        }
        _dicHasLauncher.Add(type, launcher);
        launcher.Node.On = true;
        launcher.InitData();
    }

    public void LevelUpLauncher(Enums.WeaponType type)
    {
        WakeLauncher(type);
        if (_dicHasLauncher.TryGetValue(type, out var launcher))
            launcher.LevelUp();
    }

    /// <summary>All weapons read their numbers again, whichever attribute it was.</summary>
    public void RefreshLauncher(Enums.AttributeType type)
    {
        for (var i = 0; i < _dicHasLauncher.Count; i++)
            _dicHasLauncher.GetAt(i).Value.OnRefresh();
    }
}
