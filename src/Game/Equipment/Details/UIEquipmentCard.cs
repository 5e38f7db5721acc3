namespace Tovik.Game;

/// <summary>All that there is to say about a piece: picture, quality, value, level and perks.</summary>
public sealed class UIEquipmentCard : Component
{
    public UIPieceHead head = null!;
    public UIEquipmentItem uIEquipmentItem = null!;
    public Text lvText = null!;
    public Image lvFill = null!;
    public Text destribeText = null!;
    public UIEntryGroup perks = null!;

    public void Show(EquipmentInfo row, int level)
    {
        uIEquipmentItem.InitDataShow(row.equipmentId);
        head.Show(row.m_nameId, row.quality, row.qualityLevel, row.AddsPower, row.ValueAt(level));
        lvText.text = $"Lv:{level}/{row.maxLevel}";
        lvFill.fill = (float)level / row.maxLevel;
        destribeText.Show(row.m_desId);
        perks.Show(row.quality, quality => ConfigAssetsMgr.Instance._equipmentConfig.PerkGained(row, quality));
    }
}
