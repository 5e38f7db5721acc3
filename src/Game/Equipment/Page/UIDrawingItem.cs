namespace Tovik.Game;

/// <summary>How many blueprints the player has for one slot.</summary>
public sealed class UIDrawingItem : Component
{
    public Enums.EquipmentType type;
    public Text numText = null!;

    public void RefreshNum() => numText.text = Common.ConvertIntToString(EquipmentDataMgr.Instance.GetDrawingNumber(type));
}
