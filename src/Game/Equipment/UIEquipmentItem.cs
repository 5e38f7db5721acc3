namespace Tovik.Game;

/// <summary>A cell with a piece of equipment.</summary>
public sealed class UIEquipmentItem : ItemFace
{
    /// <summary>Where it is worn, on a badge of its quality.</summary>
    public Image bodyImage = null!;

    /// <summary>The step of its quality, on a badge of its own.</summary>
    public Text qualityLevelText = null!;

    private static ConfigAssetsMgr Tables => ConfigAssetsMgr.Instance;

    /// <summary>Shows a row of the table, whoever owns it.</summary>
    public void InitDataShow(int equipmentId)
    {
        if (Tables._equipmentConfig.GetInfo(equipmentId) is not { } row || !ShowItem(equipmentId))
            return;
        iconImage.picture = Tables._equipmentSpriteConfig.GetSprite(row.iconName);
        var shared = SpriteResoursControl.Instance;
        bodyImage.picture = shared.GetEquipmentBodySprite(row.type);
        bodyImage.Node.Parent!.Get<Image>()!.picture = shared.GetEquipmentBodySprite_Parent(row.quality);
        qualityLevelText.Write(row.qualityLevel);
        var badge = qualityLevelText.Node.Parent!;
        badge.On = row.qualityLevel > 0;
        badge.Get<Image>()!.picture = shared.GetEquipmentSmallQuality_Parent(row.quality);
    }
}
