namespace Tovik.Game;

/// <summary>
/// The options of a run: what the hero owns, what may be offered and what a pick does. No level of a weapon or an attribute
/// changes in any other way.
/// </summary>
public sealed partial class TovikOptionsMgr
{
    private const float HealShare = 0.3f;
    private const int HealName = 1020109;
    private const int HealText = 1020108;
    private const int LightningMace = (int)Enums.WeaponType.LightningMace;

    private readonly OrderedDictionary<int, TovikOptionStr> _dicTovik = [];

    /// <summary>Weapons that this run may offer.</summary>
    private readonly List<int> lockedWeaponList = [];

    /// <summary>Those among them that only this hero gets.</summary>
    private readonly List<int> exclusiveWeaponList = [];

    private float paramsX3 = 1;
    private bool isFirstUsedLightningChain;
    private bool isResumed;

    public static TovikOptionsMgr Instance => Global.Of<TovikOptionsMgr>();

    private static WeaponSkillManager Weapons => WeaponSkillManager.Instance;
    private static AttributeSkillMgr Attributes => AttributeSkillMgr.Instance;

    /// <summary>A new run begins.</summary>
    public void LoadingData()
    {
        Load();
        (isFirstUsedLightningChain, isResumed) = (false, false);
    }

    /// <summary>A stored run goes on. Its options are given back by picking them again, level by level.</summary>
    public void LoadingData(int wandmasterSkillLevel)
    {
        Load();
        (curSelectSkillLevel, isResumed) = (wandmasterSkillLevel, true);
    }

    /// <summary>Writes the owned options into the stored run.</summary>
    public void RecordInsideData(GameInsideData.PlayerInsideData data)
    {
        data.tovikData = string.Concat(_dicTovik.Values.Select(o => $"{o.type},{o.level}/"));
        data.wandmasterSkillLevel = curSelectSkillLevel;
    }

    /// <summary>Picks an option: one level more, or the heal.</summary>
    public void ChooseTovikOption(int type)
    {
        if (type >= OptionKind.Heal)
        {
            Player.Instance.RecoveryHp(HealShare, true);
            return;
        }
        int level;
        if (OptionKind.IsWeapon(type))
            Weapons.LeveUpWeapon((Enums.WeaponType)type, out level);
        else
            Attributes.LevelUpAttribute((Enums.AttributeType)type, out level);
        if (type == LightningMace && level == 1)
            NoteFirstLightning();
        _dicTovik[type] = TovikOptionStrInit(type, level);
        if (OptionKind.IsWeapon(type))
            Weapons.OnLevelUpWeaponAction.Raise((Enums.WeaponType)type);
        else
            Attributes.OnLevelUpAttributeAction.Raise((Enums.AttributeType)type);
    }

    public TovikOptionStr TovikOptionStrInit(int type, int level)
    {
        if (type >= OptionKind.Heal)
            return new() { type = type, level = level, name = Message(HealName), des = Message(HealText) };
        if (OptionKind.IsWeapon(type))
        {
            var weapon = Weapons.GetWeaponInfo((Enums.WeaponType)type, level)!;
            return new()
            {
                type = type,
                level = level,
                name = Message(weapon.nameId),
                des = WeaponText.Of(weapon),
                redMust = weapon.redMust,
                exclusiveId = weapon.exclusivesTab,
            };
        }
        var attribute = Attributes._attributeConfig.GetInfo((Enums.AttributeType)type, level)!;
        return new()
        {
            type = type,
            level = level,
            name = Message(attribute.nameId),
            des = LanguageMgr.Format(attribute.desId, attribute.addNum),
            exclusiveId = attribute.exclusivesTab,
        };
    }

    /// <summary>The result counts: the collection shows the weapons that were used, and their last forms.</summary>
    public static void UnlockedSkillList(List<TovikOptionStr> weapons)
    {
        foreach (var form in FormsOf(weapons))
            PlayerDataMgr.Instance.LockedSkillCollectRecord(form.id, form.level);
    }

    /// <summary>Those that the collection doesn't have yet.</summary>
    public static List<SkillRecord> NewForms(List<TovikOptionStr> weapons) => [.. FormsOf(weapons).Where(PlayerDataMgr.Instance.IsNewForm)];

    private static IEnumerable<SkillRecord> FormsOf(List<TovikOptionStr> weapons)
    {
        foreach (var option in weapons)
        {
            if (!ConfigAssetsMgr.Instance._weaponSkillConfig.IsCollected(option.type))
                continue;
            yield return new() { id = option.type, level = 1 };
            if (WeaponSkillInfo.IsLastFormAt(option.level))
                yield return new() { id = option.type, level = WeaponSkillInfo.RedLevel };
        }
    }

    private static string Message(int textId) => LanguageMgr.GetMessageByTextId(textId);

    private void Load()
    {
        _dicTovik.Clear();
        paramsX3 = PlayerDataMgr.Instance.ReviseParams_X3();
        InitHero_WandmasterData();
        InitWeaponLockedData();
    }

    private void NoteFirstLightning()
    {
        if (AppData.Instance.isUsedLightingChain)
            return;
        AppData.Instance.isUsedLightingChain = isFirstUsedLightningChain = true;
        AppData.SaveData();
    }
}
