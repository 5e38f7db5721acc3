namespace Tovik.Game;

/// <summary>A card of the level-up: a weapon, an attribute or the heal, with the level that it leads to.</summary>
public sealed class TovikOptionsItem : Component
{
    private const float Blink = 0.6f;

    public Text itemName = null!;
    public Text itemDes = null!;
    public Image iconImage = null!;

    /// <summary>The card itself, and how it looks for each kind of option.</summary>
    public Image loadImage = null!;
    public Picture attackSprite = null!;
    public Picture newSprite = null!;
    public Picture attributeSprite = null!;
    public Picture redSprite = null!;

    public Node starGo = null!;
    public List<Image> starList = [];
    public Picture star = null!;
    public Picture starEmpty = null!;

    /// <summary>The one star of a last form.</summary>
    public Image redStarGo = null!;

    /// <summary>The weapons that need this attribute for their last form, each in a slot of its own.</summary>
    public Node combGo = null!;
    public List<Image> weaponIconList = [];

    public Node newGo = null!;
    public Node exclusiveGo = null!;
    public Node blackGo = null!;
    public Node effectGo = null!;

    private readonly List<Tween> sqList = [];
    private TovikOptionsDlg? dlg;
    private Tween m_Sequence;

    public int type { get; private set; }

    /// <summary>Shows an option. Without a dialog it is only there to be looked at.</summary>
    public void InitData(TovikOptionStr option, TovikOptionsDlg? owner, bool isLight)
    {
        dlg = owner;
        type = option.type;
        option = WandmasterTovikStr(option);
        exclusiveGo.On = option.exclusiveId == 1;
        itemName.text = option.name;
        itemDes.text = option.des;
        iconImage.picture = OptionPicture.Of(option.type, option.level);
        var isRed = WeaponSkillInfo.IsLastFormAt(option.level);
        loadImage.picture = isRed ? redSprite : !OptionKind.IsWeapon(type) ? attributeSprite : option.level == 1 ? newSprite : attackSprite;
        newGo.On = option.level == 1 && type < OptionKind.Heal;
        ShowStars(option.level, isRed, isLight);
        ShowPartners();
        ShowMask(null);
    }

    /// <summary>Only the listed options can be picked, and shine; without a list all can.</summary>
    public void ShowMask(IReadOnlyList<int>? riseLists)
    {
        var isOpen = riseLists == null || riseLists.Contains(type);
        loadImage.Get<Button>()?.usable = isOpen;
        blackGo.On = !isOpen;
        effectGo.On = riseLists != null && isOpen;
    }

    /// <summary>This is the attribute that the weapon needs for its last form.</summary>
    public bool IsComboAttribute(int weaponType) => Partners().Contains((Enums.WeaponType)weaponType);

    public void Btn_OnClick()
    {
        if (dlg == null)
            return;
        var options = TovikOptionsMgr.Instance;
        var run = GameInsideData.Instance;
        options.ChooseTovikOption(type);
        if (run.TovikSelectTimes == 1)
            Player.Instance.Entry_FirstSelectSkill(() => options.ChooseTovikOption(type));
        run.AddSkill(Player.Instance.curLevel, (int)MathF.Round(EnemySpawnerMgr.Instance.timer), type.ToString());
        dlg.Btn_OnHideDlg(type);
    }

    /// <summary>The last form of the spell weapon shows the spell that it would hold.</summary>
    private TovikOptionStr WandmasterTovikStr(TovikOptionStr option)
    {
        if (type != (int)Enums.WeaponType.MagicalSpell || !WeaponSkillInfo.IsLastFormAt(option.level))
            return option;
        var options = TovikOptionsMgr.Instance;
        return options.TovikOptionStrInit(type, options.GetCurWandmasterSkillLevel(0)) with { exclusiveId = 0 };
    }

    private void ShowStars(int level, bool isRed, bool isLight)
    {
        m_Sequence.Stop();
        starGo.On = !isRed && type < OptionKind.Heal;
        redStarGo.Node.On = isRed;
        redStarGo.color = Color.White;
        for (var i = 0; i < starList.Count; i++)
        {
            starList[i].picture = i < level ? star : starEmpty;
            starList[i].color = Color.White;
        }
        if (isRed || isLight && level <= starList.Count)
            m_Sequence = (isRed ? redStarGo : starList[level - 1]).Node.Motion().Real().FadeTo(0.2f, Blink).FadeTo(1, Blink).Loop();
    }

    private void ShowPartners()
    {
        foreach (var pulse in sqList)
            pulse.Stop();
        sqList.Clear();
        var options = TovikOptionsMgr.Instance;
        var weapons = options.RemoveUnLockedAndSomeWeapon([.. Partners().Select(w => (int)w)]);
        combGo.On = weapons.Count > 0;
        for (var i = 0; i < weaponIconList.Count; i++)
        {
            var icon = weaponIconList[i];
            icon.Node.Parent!.On = i < weapons.Count;
            icon.Node.Scale = new(1);
            if (i >= weapons.Count)
                continue;
            icon.picture = OptionPicture.Of(weapons[i], 1);
            if (options.GetSkillNumByType(weapons[i]) > 0)
                sqList.Add(TovikOptionsDlg.Pulse(icon.Node));
        }
    }

    private List<Enums.WeaponType> Partners() =>
        OptionKind.IsAttribute(type) ? WeaponSkillManager.Instance.config.GetAttributeWeaponList((Enums.AttributeType)type) : [];
}
