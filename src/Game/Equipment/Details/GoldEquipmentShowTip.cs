/*
 * Shows the item's icon, name and quality glow, and begins a tap lock at opening so that the close
 * button does nothing while the lock holds.
 */
namespace Tovik.Game;

/// <summary>Presents a single piece that was just bought or exchanged.</summary>
public sealed class GoldEquipmentShowTip : UIScreen<PropItem>
{
    public Image iconImage = null!;
    public Text nameText = null!;
    public UIEquipmentEffectShow glow = null!;

    private readonly TapLock tapLock = new();

    public void Btn_OnCloseClick()
    {
        if (!tapLock.Holds)
            Hide();
    }

    protected override void SetParams(PropItem item)
    {
        tapLock.Begin();
        iconImage.picture = ItemFace.IconOf(item.itemId);
        nameText.text = SpriteResoursControl.Instance.WriteStringColorByItemId(item.itemId);
        // The item's quality number is cast straight to an equipment quality, so both must be
        // numbered alike.
        glow.SetEffect((Enums.EquipmentQuality)ConfigAssetsMgr.Instance._itemConfig[item.itemId].quality, isItemS: false);
    }
}
