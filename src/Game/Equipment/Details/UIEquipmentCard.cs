namespace Tovik.Game;

/// <summary>All that there is to say about a piece: picture, quality, value, level and perks.</summary>
public sealed class UIEquipmentCard : Component
{
    public UIEquipmentItem uIEquipmentItem = null!;
    public Image quaImage = null!;
    public Text quaText = null!;
    public Text nameText = null!;
    public Node attackGo = null!;
    public Node hpGo = null!;
    public Text numberText = null!;
    public Text lvText = null!;
    public Image lvFill = null!;
    public Text destribeText = null!;
    public UIEntryGroup perks = null!;

    public void Show(EquipmentInfo row, int level)
    {
        uIEquipmentItem.InitDataShow(row.equipmentId);
        quaImage.color = SpriteResoursControl.Instance.GetEquipmentColor(row.quality);
        quaText.text = EquipmentDataMgr.GetEquipmentTitleName((int)row.quality, row.qualityLevel);
        nameText.Show(row.m_nameId);
        attackGo.On = row.AddsPower;
        hpGo.On = !row.AddsPower;
        numberText.text = "+" + Common.ConvertIntToString(row.ValueAt(level));
        lvText.text = $"Lv:{level}/{row.maxLevel}";
        lvFill.fill = (float)level / row.maxLevel;
        destribeText.Show(row.m_desId);
        perks.Show(row.quality, quality => ConfigAssetsMgr.Instance._equipmentConfig.PerkGained(row, quality));
    }
}
