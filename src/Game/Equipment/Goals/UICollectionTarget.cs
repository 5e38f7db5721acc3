namespace Tovik.Game;

/// <summary>One thing that a goal asks for: a certain piece, or any of a slot.</summary>
public sealed class UICollectionTarget : ItemFace
{
    public Node metGo = null!;

    public void Show(CollectionInfo goal, int target, bool isMet)
    {
        frameImage?.Node.On = goal.NamesItems;
        if (goal.NamesItems)
            ShowItem(target);
        else
        {
            iconImage.picture = SpriteResoursControl.Instance.GetEquipmentBodySprite((Enums.EquipmentType)target);
            loadImage.picture = SpriteResoursControl.Instance.GetEquipmentBodySprite_Load((Enums.EquipmentQuality)goal.quality);
        }
        metGo.On = isMet;
        loadImage.color = iconImage.color = isMet ? Color.White : new(0.5f, 0.47f, 0.6f);
    }
}
