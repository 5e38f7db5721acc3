/*
 * Draws one plan's reward for one day and passes a press on to the dialog. InitData sets the marks
 * from the purchase and the claim state; a press goes by the marks that are lit, so it relies on
 * InitData having run.
 */
namespace Tovik.Game;

/// <summary>A drawer of a safe: shut, open and full, or empty.</summary>
public sealed class UIInvestAwardItem : Component
{
    public Node shutGo = null!;
    public Image iconImage = null!;
    public Text numberText = null!;
    public Node lockedGo = null!;
    public Node redPointGo = null!;
    public Text dueText = null!;
    public Node overGo = null!;

    private InvestBankDlg m_Dlg = null!;

    public void InitData(InvestBankDlg dlg, int pageId, int blockId, int day)
    {
        m_Dlg = dlg;
        var award = ConfigAssetsMgr.Instance._InvestConfig.GetInfo(pageId, blockId, day)!.awardList[0];
        var isBuy = InvestDataMgr.Instance.GetInvestItemData(pageId, blockId) is { isBuy: true };
        var state = InvestDataMgr.Instance.GetInvestAwardItemState(pageId, blockId, day);
        iconImage.picture = ItemFace.IconOf(award.itemId);
        numberText.Write(award.number);
        dueText.Write(award.number);
        lockedGo.On = !isBuy;
        redPointGo.On = isBuy && state == TaskState.Done;
        overGo.On = isBuy && state == TaskState.Claimed;
        // Stays shut for a bought plan too until its day comes.
        shutGo.On = !redPointGo.On && !overGo.On;
    }

    public void Btn_OnGetClick()
    {
        // Claims all that is due on the page, not just this drawer.
        if (redPointGo.On)
            m_Dlg.Btn_OnClaimClick();
        else if (lockedGo.On)
            lockedGo.Shake();
    }
}
