/*
 * Draws one perk line by comparing the quality it stands for with the current one. InitData sets
 * picture, colours and text on each call, so a line can be drawn again for another piece.
 */
namespace Tovik.Game;

/// <summary>The perk that a quality brings: lit once it is reached, locked before.</summary>
public sealed class UIEntryItem : Component
{
    public Image circleImage = null!;
    public Image lockedImage = null!;
    public Text destribeText = null!;

    public void InitData(Enums.EquipmentQuality itemQua, Enums.EquipmentQuality curQua, int entryId)
    {
        // Equal counts as reached: the circle shows and the lock hides.
        var isReached = curQua >= itemQua;
        circleImage.picture = SpriteResoursControl.Instance.GetEquipmentBodySprite_Parent(itemQua);
        lockedImage.color = SpriteResoursControl.Instance.GetEquipmentColor(itemQua);
        circleImage.Node.On = isReached;
        lockedImage.Node.On = !isReached;
        destribeText.text = PerkText.Of(entryId, isReached);
        destribeText.color = isReached ? Color.White : PerkText.Asleep;
    }
}
