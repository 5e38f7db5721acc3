namespace Tovik.Game;

/// <summary>A cell with a rune.</summary>
public sealed class UIRuneItem : ItemFace
{
    /// <summary>Attack or HP, on a badge.</summary>
    public Image typeImage = null!;

    /// <summary>The weapon that it strengthens, on a badge.</summary>
    public Image skillImage = null!;

    /// <summary>The step of its quality, on a badge.</summary>
    public Text qualityLevelText = null!;

    private static ConfigAssetsMgr Tables => ConfigAssetsMgr.Instance;

    /// <summary>Shows a row of the table, whoever owns it.</summary>
    public void InitDataShow(int runeId)
    {
        if (Tables._RuneConfig.GetInfo(runeId) is not { } row || !ShowItem(runeId))
            return;
        var shared = SpriteResoursControl.Instance;
        typeImage.picture = shared.GetRuneTypeSprite(row.type);
        if (Tables._weaponSkillConfig.GetInfo((Enums.WeaponType)row.skillId, 1) is { } weapon)
            skillImage.picture = Tables._skillSpriteConfig.GetSprite(weapon.spriteName);
        foreach (var badged in (Image[])[typeImage, skillImage])
            badged.Node.Parent!.Get<Image>()!.picture = shared.GetEquipmentBodySprite_Parent_Rune(row.quality);
        qualityLevelText.Write(row.childQua);
        var badge = qualityLevelText.Node.Parent!;
        badge.On = row.childQua > 0;
        badge.Get<Image>()!.picture = shared.GetEquipmentSmallQuality_Parent((Enums.EquipmentQuality)row.quality);
    }
}
