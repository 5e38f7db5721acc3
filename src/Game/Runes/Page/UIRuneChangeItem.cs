namespace Tovik.Game;

/// <summary>A line in the list of runes for a slot.</summary>
public sealed class UIRuneChangeItem : Component
{
    public UIRuneItem m_RuneItem = null!;
    public Text nameText = null!;
    public Image typeImage = null!;
    public Text numberText = null!;
    public Node exchangeGo = null!;
    public Node wearUpGo = null!;

    private int m_OnlyId;
    private RuneChangeTip tip = null!;

    /// <param name="isShow">It is the one in the slot, and has no button.</param>
    /// <param name="isChange">The slot is taken.</param>
    public void InitData(int onlyId, RuneChangeTip tip, bool isShow, bool isChange)
    {
        (m_OnlyId, this.tip) = (onlyId, tip);
        var (row, shared) = (RuneDataMgr.Instance.GetRuneRecord(onlyId).Row!, SpriteResoursControl.Instance);
        m_RuneItem.InitData(onlyId);
        nameText.Show(row.nameId);
        nameText.color = shared.GetEquipmentColor((Enums.EquipmentQuality)row.quality);
        typeImage.picture = shared.GetRuneTypeSprite(row.type);
        numberText.text = "+" + Common.ConvertIntToString(row.value);
        exchangeGo.On = !isShow && isChange;
        wearUpGo.On = !isShow && !isChange;
    }

    public void Btn_OnWearUpClick() => tip.OnWearUp(m_OnlyId);
}
