/*
 * Turns on the page that belongs to the id it is opened with, and keeps that id for the button
 * that leads on. Closing calls on the window queue, while going on raises the id through the
 * shop's OnShowPropAction.
 */
namespace Tovik.Game;

/// <summary>Advertises one offer, or a chest that has come for a few days, and leads to it.</summary>
public sealed class PopupTip : UIScreen<int>
{
    public Node monthyCardGo = null!;
    public Node foundationGo = null!;
    public Node normalGiftGo = null!;
    public Node sBoxGo_40501 = null!;
    public Node sBoxGo_40502 = null!;
    public Text desText_40501 = null!;
    public Text desText_40502 = null!;

    private int m_Id;

    public void Btn_OnCloseClick()
    {
        Hide();
        WindowNodeControl.Instance?.OnDequeueActionInvoke();
    }

    public void Btn_OnGoToClick()
    {
        Hide();
        ShopDataMgr.Instance.OnShowPropAction.Raise(m_Id);
    }

    protected override void SetParams(int id)
    {
        // Must be set before ShowFair, which compares it with the box id.
        m_Id = id;
        monthyCardGo.On = id is 3 or 5;
        foundationGo.On = id is 2 or 4;
        normalGiftGo.On = id == 6;
        ShowFair(sBoxGo_40501, desText_40501, BoxInfo.Fair);
        ShowFair(sBoxGo_40502, desText_40502, BoxInfo.SecondFair);
    }

    private void ShowFair(Node page, Text promise, int boxId)
    {
        page.On = m_Id == boxId;
        // Written for a hidden page too, so both chests need a row in the box table.
        promise.text = LanguageMgr.Format(ConfigAssetsMgr.Instance._boxConfig[boxId].minimumLanguageId, ShopDataMgr.Instance.GetChestInfo(boxId).ssMinimumTimes);
    }
}
