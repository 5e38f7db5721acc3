namespace Tovik.Game;

/// <summary>A chest on its stand: what it guarantees, what it holds, and the buttons that open one or ten.</summary>
public class UIShopChestItem : Component
{
    private const int RareText = 3010014;
    private const int EpicText = 3010015;
    private const int SuperText = 3010037;

    public int boxId = BoxInfo.Silver;
    public Text nameText = null!;

    /// <summary>Openings until a good piece, a super piece and a featured one. Each has a frame of its own, which hides with it.</summary>
    public List<Text> timesDestribeText = [];
    public UIPriceButton oneButton = null!;
    public UIPriceButton tenButton = null!;

    /// <summary>For chests that a video opens: that one is free now, or the time until then, be it tomorrow.</summary>
    public Node? freeNowGo;
    public Node? countDownGo;
    public UICountdown? countDownText;

    /// <summary>It rattles while it can be had for nothing.</summary>
    public Animator? chestAni;

    protected BoxInfo Box => ConfigAssetsMgr.Instance._boxConfig[boxId];

    protected ChestInfoC Chest => ShopDataMgr.Instance.GetChestInfo(boxId);

    public void Btn_OnBuyOneClick() => Press(oneButton, ChestWay.One(Chest));

    public void Btn_OnBuyTenClick() => Press(tenButton, ChestWay.Ten(Chest));

    public void Btn_OnOpenPrababilityTipClick() => UIMgr.Instance.ShowTip(UITipId.ChestDetails, boxId);

    private void Press(UIPriceButton button, ChestWay way)
    {
        // What the next one costs only the new list tells, and until then the button shows the last price.
        if (!ShopDataMgr.Instance.dailyChestDic.ContainsKey(boxId))
            Loads.Instance.Fetch(Op.ChestList).Locking(Button.Clicking!);
        else
            ChestOpener.Instance.Press(button, way);
    }

    protected virtual void Refresh()
    {
        var (chest, one, ten) = (Chest, ChestWay.One(Chest), ChestWay.Ten(Chest));
        nameText.Show(Box.nameLanguageId);
        oneButton.Show(one.Price, usesKey: one.UsesKey);
        tenButton.Show(ten.Price, usesKey: ten.UsesKey);
        Promise(0, boxId == BoxInfo.Silver ? RareText : EpicText, chest.minimumTims);
        Promise(1, SuperText, chest.sMinimunTimes);
        Promise(2, Box.minimumLanguageId, chest.ssMinimumTimes);
        ShowWait(chest, one.Price.By is PayBy.Nothing or PayBy.Video);
    }

    protected override void OnEnable()
    {
        ShopDataMgr.Instance.OnShopChange += Refresh;
        CurrencyMgr.Instance.OnRefreshCurrencyAction += Refresh;
        NoviceGuideDataMgr.Instance.OnGruideStepEnterAction += OnGuideStep;
        Refresh();
    }

    protected override void OnDisable()
    {
        ShopDataMgr.Instance.OnShopChange -= Refresh;
        CurrencyMgr.Instance.OnRefreshCurrencyAction -= Refresh;
        NoviceGuideDataMgr.Instance.OnGruideStepEnterAction -= OnGuideStep;
    }

    private void OnGuideStep(Enums.GuideStepEnum step) => Refresh();

    private void Promise(int place, int textId, int times)
    {
        if (place >= timesDestribeText.Count)
            return;
        var text = timesDestribeText[place];
        text.Node.Parent!.On = times > 0;
        if (times > 0)
            text.text = LanguageMgr.Format(textId, times);
    }

    private void ShowWait(ChestInfoC chest, bool isFree)
    {
        var (next, newDay) = (chest.readyAt, ShopDataMgr.Instance.refreshAt);
        if (chest.freeCount == 0 && next < newDay)
            next = newDay;
        freeNowGo?.On = isFree;
        countDownGo?.On = !isFree && !next.IsPast();
        if (countDownGo is { On: true })
            countDownText!.Until(next, Refresh);
        if (chestAni is not { } ani)
            return;
        if (isFree && !ani.IsPlaying)
            ani.Play("Rattle");
        else if (!isFree && ani.IsPlaying)
        {
            ani.Rewind();
            ani.Stop();
        }
    }
}
