/*
 * Draws one relic of the swap dialog, either the worn one or a candidate, and asks the server to
 * wear it.
 */
namespace Tovik.Game;

/// <summary>A relic of the swap dialog.</summary>
public sealed class UIRelicsChangeItem : RelicFace
{
    public Node wearBtnGo = null!;
    public Node changeBtnGo = null!;
    public Node wornGo = null!;

    private int m_RelicsId;
    private int curSlotId;

    public void InitData(int relicsId, bool isWear, int slotId)
    {
        (m_RelicsId, curSlotId) = (relicsId, slotId);
        Node.Name = $"Choice_{relicsId}";
        ShowRelic(relicsId);
        // An occupied slot offers a change, an empty one plain wearing; the worn relic itself gets
        // neither button.
        var isTaken = AltarDataMgr.Instance.GetOnWearUpRelicsId(slotId) > 0;
        wearBtnGo.On = !isWear && !isTaken;
        changeBtnGo.On = !isWear && isTaken;
        wornGo.On = isWear;
    }

    public void Btn_OnWearUpClick()
    {
        // Dialog and slot are captured now, because this entry may be refilled for another slot
        // before the answer comes.
        var (dlg, slotId) = (Node.Up<RelicsChangeDlg>()!, curSlotId);
        AltarRequests.Wear(m_RelicsId, slotId).Then(dlg, () => dlg.CloseFor(slotId));
    }

    public void Btn_OnShowClick() => RelicsShowTip.Open(m_RelicsId, RelicView.Swap);
}
