namespace Tovik.Game;

/// <summary>A cell with a rune.</summary>
public sealed class UIRuneItem : UIPieceItem
{
    /// <summary>Attack or HP, on a badge.</summary>
    public Image typeImage = null!;

    /// <summary>The weapon that it strengthens, on a badge.</summary>
    public Image skillImage = null!;

    private int m_RuneIndex;

    public void InitData(int onlyId) => InitDataShow(RuneDataMgr.Instance.GetRuneRecord(m_OnlyId = onlyId).runeIndex);

    /// <summary>Shows a row of the table, whoever owns it.</summary>
    public void InitDataShow(int runeId)
    {
        if (Tables._RuneConfig.GetInfo(runeId) is not { } row || !ShowItem(runeId))
            return;
        m_RuneIndex = runeId;
        var shared = SpriteResoursControl.Instance;
        typeImage.picture = shared.GetRuneTypeSprite(row.type);
        if (Tables._weaponSkillConfig.GetInfo((Enums.WeaponType)row.skillId, 1) is { } weapon)
            skillImage.picture = Tables._skillSpriteConfig.GetSprite(weapon.spriteName);
        foreach (var badged in (Image[])[typeImage, skillImage])
            badged.Node.Parent!.Get<Image>()!.picture = shared.GetEquipmentBodySprite_Parent_Rune(row.quality);
        ShowStep((Enums.EquipmentQuality)row.quality, row.childQua);
    }

    public void Btn_OnRuneClick() => RuneDlg.Open(0, m_OnlyId);

    public void Btn_OnShowRuneClick() => UIMgr.Instance.ShowTip(UITipId.ShowRune, m_RuneIndex);
}
