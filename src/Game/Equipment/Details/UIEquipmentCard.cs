namespace Tovik.Game;

/// <summary>All that there is to say about a piece: picture, quality, value, level and perks.</summary>
public sealed class UIEquipmentCard : Component
{
    /// <summary>So much of the bar is taken by its two round ends.</summary>
    private const float BarEnds = 0.08f;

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
        lvFill.fill = float.Lerp(BarEnds, 1, (float)level / row.maxLevel);
        destribeText.Show(row.m_desId);
        perks.Show(row.quality, quality => ConfigAssetsMgr.Instance._equipmentConfig.PerkGained(row, quality));
    }
}
