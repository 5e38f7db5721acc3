namespace Tovik.Game;

/// <summary>Presents a single piece that was just bought or exchanged.</summary>
public sealed class GoldEquipmentShowTip : UIScreen<PropItem>
{
    /// <summary>Nobody taps it away unseen.</summary>
    private const float Locked = 0.3f;

    public Image iconImage = null!;
    public Text nameText = null!;
    public UIEquipmentEffectShow glow = null!;

    private bool isWaiting;

    public void Btn_OnCloseClick()
    {
        if (!isWaiting)
            Hide();
    }

    protected override void OnEnable() => isWaiting = false;

    protected override void SetParams(PropItem item)
    {
        StopRoutines();
        isWaiting = true;
        Delay.DelayInvoke(this, () => isWaiting = false, Locked, false);
        iconImage.picture = ItemFace.IconOf(item.itemId);
        nameText.text = SpriteResoursControl.Instance.WriteStringColorByItemId(item.itemId);
        glow.SetEffect((Enums.EquipmentQuality)ConfigAssetsMgr.Instance._itemConfig[item.itemId].quality, isItemS: false);
    }
}
