namespace Tovik.Game;

/// <summary>A cell with a piece of equipment.</summary>
public sealed class UIEquipmentItem : UIPieceItem
{
    /// <summary>Where it is worn, on a badge of its quality.</summary>
    public Image bodyImage = null!;
    public Text levelText = null!;

    /// <summary>It can be levelled now.</summary>
    public Node? upGo;

    /// <summary>It is better than what is worn.</summary>
    public Node? wearHintGo;

    public int m_EquipmentIndex;

    /// <summary>Shows a row of the table, whoever owns it.</summary>
    public void InitDataShow(int equipmentIndex) => InitData(equipmentIndex, 1, isShowLevel: false, isLikeBody: false);

    public void InitData(int onlyId)
    {
        var gear = EquipmentDataMgr.Instance;
        if (gear.GetEquipmentData(onlyId) is not { } piece)
            return;
        m_OnlyId = onlyId;
        InitData(piece.equipmentIndex, piece.level, isShowLevel: true, isLikeBody: false);
        upGo?.On = gear.CanLevelUp(piece);
        RefreshWearIcon();
    }

    /// <param name="isLikeBody">It stands for any design of its slot.</param>
    public void InitData(int equipmentIndex, int level, bool isShowLevel, bool isLikeBody)
    {
        if (Tables._equipmentConfig.GetInfo(equipmentIndex) is not { } row || !ShowItem(equipmentIndex))
            return;
        m_EquipmentIndex = equipmentIndex;
        var shared = SpriteResoursControl.Instance;
        bodyImage.picture = shared.GetEquipmentBodySprite(row.type);
        bodyImage.Node.Parent!.Get<Image>()!.picture = shared.GetEquipmentBodySprite_Parent(row.quality);
        iconImage.picture = isLikeBody ? bodyImage.picture : Tables._equipmentSpriteConfig.GetSprite(row.iconName);
        iconImage.grey = isLikeBody;
        frameImage?.Node.On = !isLikeBody;
        ShowStep(row.quality, row.qualityLevel);
        levelText.text = isShowLevel ? $"Lv.{level}" : "";
        upGo?.On = false;
        wearHintGo?.On = false;
    }

    public void RefreshWearIcon() => wearHintGo?.On = EquipmentDataMgr.Instance.IsBetter(m_OnlyId);

    public void Btn_OnEquipmentClick() => UIMgr.Instance.ShowDlg(UIDlgId.Equipment, m_OnlyId);

    public void Btn_OnShowEquipment() => UIMgr.Instance.ShowTip(UITipId.ShowEquipment, m_EquipmentIndex);
}
