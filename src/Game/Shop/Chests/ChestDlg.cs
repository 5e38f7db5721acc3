namespace Tovik.Game;

/// <summary>The moment for which a player comes to the shop: a chest bursts open, piece by piece or all at once, and the next one waits.</summary>
public sealed class ChestDlg : UIScreen<OpenChestInfo>
{
    private const int PointsText = 3010055;
    private const int Points = 998;

    public Reveal reveal = null!;

    /// <summary>One piece after the other, and then all of a ten-opening.</summary>
    public Node openBoxPanel = null!;
    public Node showPanel = null!;
    public Node groupTrans = null!;
    public Template itemGo = null!;
    public Node progressGo = null!;
    public Text progressText = null!;
    public Node skipBtnGo = null!;
    public Node continueBtnGo = null!;

    /// <summary>The next chest, if he can pay for it, and the way out beside it.</summary>
    public Node againGo = null!;
    public UIPriceButton againBtn = null!;
    public Text againText = null!;
    public Node closeBackGo = null!;

    /// <summary>The points that it has brought, on either panel.</summary>
    public List<Text> scoreTexts = [];

    private readonly TapLock tapLock = new();
    private OpenChestInfo chestInfo = null!;
    private ChestWay next;
    private CellRow cells = null!;
    private int shown;
    private bool isShown;

    /// <summary>An answer may hold fewer pieces than were paid for.</summary>
    private int Reveals => Math.Min(chestInfo.num, chestInfo.propList.Count);

    public void Btn_OnContinueClick()
    {
        if (!isShown || tapLock.Holds || againGo.On)
            return;
        if (++shown < Reveals)
            ShowItemInfo();
        else if (chestInfo.num > 1)
            GoToShowPanel();
        else
            Btn_OnCloseClick();
    }

    public void Btn_OnSkipClick() => GoToShowPanel();

    public void Btn_OnBuyClick() => ChestOpener.Instance.Press(againBtn, next);

    public void Btn_OnCloseClick()
    {
        if (next.Box.integral > 0)
            UIDynamicEffectMgr.Instance.CreateCurrencyEffect(Points, closeBackGo);
        Hide();
        NoviceGuideDataMgr.Instance.GoOn();
    }

    protected override void OnWake() => cells = new(this, groupTrans);

    protected override void SetParams(OpenChestInfo info)
    {
        (chestInfo, shown) = (info, 0);
        StopRoutines();
        cells.Clear();
        foreach (var item in info.propList)
        {
            var cell = cells.Add(itemGo).Get<UIAwardItem>()!;
            cell.InitData(item);
            cell.EquipmentBodyInit();
        }
        (openBoxPanel.On, showPanel.On) = (true, false);
        reveal.SetDown(info.boxId);
        if (Reveals > 0)
            ShowItemInfo();
        else
            GoToShowPanel();
    }

    private void ShowItemInfo()
    {
        isShown = continueBtnGo.On = againGo.On = closeBackGo.On = false;
        foreach (var text in scoreTexts)
            text.text = "";
        skipBtnGo.On = progressGo.On = chestInfo.num > 1;
        progressText.text = $"{shown + 1}/{Reveals}";
        reveal.Bring(chestInfo.propList[shown], () =>
        {
            isShown = true;
            tapLock.Begin();
            if (chestInfo.num > 1)
                continueBtnGo.On = true;
            else
                OfferNext();
        });
    }

    private void GoToShowPanel()
    {
        (openBoxPanel.On, showPanel.On) = (false, true);
        skipBtnGo.On = progressGo.On = continueBtnGo.On = false;
        cells.Show();
        OfferNext();
    }

    private void OfferNext()
    {
        var chest = ShopDataMgr.Instance.GetChestInfo(chestInfo.boxId);
        next = chestInfo.num > 1 ? ChestWay.Ten(chest) : ChestWay.One(chest);
        againGo.On = next.Price.IsMet;
        againBtn.Show(next.Price, isGreen: next.UsesKey);
        againText.text = $"x{next.Count}";
        closeBackGo.On = true;
        if (next.Box.integral > 0)
            foreach (var text in scoreTexts)
                text.text = $"{LanguageMgr.GetMessageByTextId(PointsText)} +{next.Box.integral * chestInfo.num}";
    }
}
