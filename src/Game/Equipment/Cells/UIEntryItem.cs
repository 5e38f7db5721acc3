namespace Tovik.Game;

/// <summary>The perk that a quality brings: lit once it is reached, locked before.</summary>
public sealed class UIEntryItem : Component
{
    public const string Accent = "#00FF00FF";

    private static readonly Color Locked = new(0.45f, 0.51f, 0.6f);

    public Image circleImage = null!;
    public Image lockedImage = null!;
    public Text destribeText = null!;

    public void InitData(Enums.EquipmentQuality itemQua, Enums.EquipmentQuality curQua, int entryId)
    {
        var isReached = curQua >= itemQua;
        circleImage.picture = SpriteResoursControl.Instance.GetEquipmentBodySprite_Parent(itemQua);
        lockedImage.color = SpriteResoursControl.Instance.GetEquipmentColor(itemQua);
        circleImage.Node.On = isReached;
        lockedImage.Node.On = !isReached;
        destribeText.text = PerkText.Of(entryId, isReached ? Accent : null);
        destribeText.color = isReached ? Color.White : Locked;
    }
}
