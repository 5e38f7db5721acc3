namespace Tovik.Game;

/// <summary>A cell with a pet.</summary>
public sealed class UIPetItem : UIPieceItem
{
    public Text levelText = null!;

    /// <summary>Shown large, so it needs the drawing and not the icon.</summary>
    public bool isLarge;

    public void InitData(int onlyId)
    {
        m_OnlyId = onlyId;
        if (PetDataMgr.Instance.GetPetRecord(onlyId) is { } pet)
            InitData(pet.petId, pet.lv);
    }

    /// <summary>Shows a row of the table, whoever owns it.</summary>
    /// <param name="level">0 for none.</param>
    /// <param name="isLikeBody">Any pet of that quality, so only an outline.</param>
    public void InitData(int petId, int level, bool isLikeBody = false)
    {
        if (Tables._petConfig.GetInfo(petId) is not { } row || !ShowItem(petId))
            return;
        if (isLikeBody)
            iconImage.picture = SpriteResoursControl.Instance.petIcon;
        else if (isLarge)
            iconImage.picture = Tables.petSpriteConfig.GetSprite(Tables._itemConfig[petId].iconName);
        levelText.text = level > 0 ? $"Lv.{level}" : "";
        ShowStep((Enums.EquipmentQuality)row.quality, isLarge ? 0 : row.childQua);
    }
}
