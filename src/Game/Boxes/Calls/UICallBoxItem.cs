/*
 * Shows one call box with its keys, lock and red point, and opens it for 1 or 10 keys. Refresh
 * redraws everything from the tables and managers, and runs on enabling and whenever the currency,
 * the red points or the language change. Buy either sends the call to the server and lets the
 * burst celebrate what came, or leads to the shop when keys are short.
 */
namespace Tovik.Game;

/// <summary>A call box on a ground of its own. Its keys open it once or ten times.</summary>
public sealed class UICallBoxItem : Component
{
    public int callBoxId;
    public Text nameText = null!;
    public Text mesText = null!;
    public Node redPointGo = null!;
    public Image key_1_Imge = null!;
    public Text key_1_Text = null!;
    public Image key_10_Imge = null!;
    public Text key_10_Text = null!;
    public BoxBurst burst = null!;

    /// <summary>What opens it, while it is locked.</summary>
    public Node unlockedGo = null!;
    public Text unlockedText = null!;
    public Node allLoadGo = null!;

    private CallBoxInfo Row => ConfigAssetsMgr.Instance._CallBoxConfig[callBoxId];

    public void Btn_OnKeyBuyClick() => Buy(1);

    public void Btn_OnKeyBuyTenClick() => Buy(10);

    /// <summary>Its shop.</summary>
    public void Btn_OnFreeButtonClick() => UIMgr.Instance.ShowTip(UITipId.CallBox, callBoxId);

    public void Btn_OnShowProbalityClick() => UIMgr.Instance.ShowTip(UITipId.ProbalityShow, new ProbalityShowMes(Row.probalityId, Row.showProbabilyList, []));

    protected override void OnEnable()
    {
        // OnDisable must remove the same three handlers, or each further enabling would add
        // another redraw per event.
        CurrencyMgr.Instance.OnRefreshCurrencyAction += Refresh;
        EventManager.Instance.OnMainRedPointRefreshEvent += Refresh;
        LanguageMgr.Instance.RefreshTextEvent += Refresh;
        // Events raised while it was disabled were missed, so it redraws at once.
        Refresh();
    }

    protected override void OnDisable()
    {
        CurrencyMgr.Instance.OnRefreshCurrencyAction -= Refresh;
        EventManager.Instance.OnMainRedPointRefreshEvent -= Refresh;
        LanguageMgr.Instance.RefreshTextEvent -= Refresh;
    }

    private void Refresh()
    {
        nameText.Show(Row.nameId);
        mesText.Show(Row.mesId);
        key_1_Imge.picture = key_10_Imge.picture = ItemFace.IconOf(Row.keyId);
        var isOpen = Unlocking.Passed(Row.OpensAfter);
        (allLoadGo.On, unlockedGo.On) = (isOpen, !isOpen);
        if (!isOpen)
            unlockedText.text = Unlocking.OpensAfter(Row.OpensAfter);
        // This point stands for the shop's videos and cards; the number of keys has no part in it.
        redPointGo.On = CallShopDataMgr.Instance.CheckCallBoxRedPoint(callBoxId);
        var keys = ProbabilityDropMgr.Held(Row.keyId);
        key_1_Text.text = Common.CurrencyShow(keys, 1);
        key_10_Text.text = Common.CurrencyShow(keys, 10);
    }

    private void Buy(int num)
    {
        // Celebrate stops a burst that is still running and starts over, so no new call is taken
        // until the last one has ended.
        if (burst.IsBusy)
            return;
        // With 9 keys a single call goes through, but the call for ten opens the shop; exactly 10
        // are enough.
        if (ProbabilityDropMgr.Held(Row.keyId) < num)
            Btn_OnFreeButtonClick();
        else
            Claims.Take(this, ServerSystem.OpenCallBox(callBoxId, num), "OpenCallBox", celebrate: burst.Celebrate);
    }
}
