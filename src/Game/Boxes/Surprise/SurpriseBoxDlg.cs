/*
 * Draws the whole event from SurpriseBoxDataMgr and sends the player's taps to the server. While
 * enabled it listens to OnBoxChange and to changes of language, and Init then redraws everything,
 * with SurpriseInit for the tiers and followers. Button handlers therefore don't touch the view
 * after a reply: they hand it to the manager, whose event leads back to Init.
 */
namespace Tovik.Game;

/// <summary>The toy shop: the box of the day, the rewards for the days, and the boxes that cost money with those that follow them.</summary>
public sealed class SurpriseBoxDlg : Component
{
    private const int ChancesText = 7010006;
    private const int AllDoneText = 7010004;
    private const int NotYetText = 9010000;
    private const int TakenText = 9010020;

    public UICountdown timeText = null!;
    public BoxBurst burst = null!;
    public Node everyDayIcon = null!;

    /// <summary>Today's box waits; it was opened; a missed day can be made up for.</summary>
    public List<Node> everyDayBtnList = [];
    public Node buKai = null!;
    public Text buKaiText = null!;

    public Image scheduleSliderImg = null!;

    /// <summary>How full the bar is after so many days, so that it ends at the rewards.</summary>
    public List<float> fillAmountList = [0, 0.1f, 0.2f, 0.45f, 0.58f, 0.7f, 0.85f, 1];
    public List<SliderRewardItem> sliderItemList = [];

    public List<THBoxTipItem> tierList = [];
    public Node discountBtn = null!;
    public Text discountBtnText = null!;

    /// <summary>What stands there while none can be bought.</summary>
    public Node discountOver = null!;
    public Text discountOverText = null!;
    public List<SurpriseFollower> followerList = [];

    public BoxTip boxTip = null!;
    public Node remedyTip = null!;

    private static SurpriseBoxDataMgr Data => SurpriseBoxDataMgr.Instance;

    /// <summary>
    /// The first discount box that is Ready. 0 stands for none, and SurpriseInit tests for it.
    /// </summary>
    private static int OnOffer => Data.previewBoxData.Find(box => box is { boxType: (int)SurpriseKind.Discount, pickupState: SurpriseBoxEntry.Ready })?.boxId ?? 0;

    public void Btn_OnEveryDayClick()
    {
        // IsBusy keeps a second opening from starting while the burst still plays.
        if (!burst.IsBusy)
            WindowNodeControl.Instance!.AskAfterVideo(AdLocation.SurpriseBox, () => Open(ServerSystem.GetEveryDayBoxData(0, 2), "1"));
    }

    public void Btn_OnCatchUpClick()
    {
        // Without a chance the tap explains how to get one instead of sending a request.
        if (Data.Days.chances <= 0)
            remedyTip.On = true;
        else if (!burst.IsBusy)
            Open(ServerSystem.GetAdditionsBox(true), "2");
    }

    /// <summary>A tap beside everything closes the bubble; one on another box moves it there.</summary>
    public void Btn_OnPageClick() => boxTip.Btn_OnTipCloseClick();

    public void Btn_OnRemedyCloseClick() => remedyTip.On = false;

    public void Btn_OnEveryDayIconClick() => boxTip.Show(everyDayIcon, ConfigAssetsMgr.Instance._surprisedBoxConfig[SurprisedBoxInfo.Daily].Contents);

    public void Btn_OnDiscountClick()
    {
        // Kept in a local, because once the purchase is marked as Taken, OnOffer gives another box
        // or 0, while the callback still needs this one.
        var boxId = OnOffer;
        WindowNodeControl.Instance!.Buy(boxId, "SurpriseEveryDayBox", won =>
        {
            TAStatisticsControl.Instance.DoStatistics_OpenPayBoxActivity($"{boxId}");
            // The dialog may be gone by the time the payment is through; the prizes are then
            // celebrated without the tier's own burst.
            if (Running && tierList.Find(tier => tier.index == boxId) is { } tier)
                tier.burst.Celebrate(won);
            else
                Claims.Celebrate(won);
        });
    }

    public void Btn_OnDaysTipClick() => UIMgr.Instance.ShowTip(UITipId.SurpriseBoxTip, SurpriseBoxTip.OfDays);

    public void Btn_OnDiscountTipClick() => UIMgr.Instance.ShowTip(UITipId.SurpriseBoxTip, SurpriseBoxTip.OfDiscounts);

    protected override void OnEnable()
    {
        remedyTip.On = false;
        Data.OnBoxChange += Init;
        LanguageMgr.Instance.RefreshTextEvent += Init;
        // Changes that came while the dialog was disabled weren't heard, so it draws once at the
        // start.
        Init();
    }

    protected override void OnDisable()
    {
        Data.OnBoxChange -= Init;
        LanguageMgr.Instance.RefreshTextEvent -= Init;
    }

    private Request Open(Call<SurpriseBoxState> call, string way) => Claims.Take(this, call, "SurpriseEveryDayBox", reply =>
    {
        // Redraws the dialog through OnBoxChange. The way goes only into the statistics: "1" for
        // the daily box, "2" for catching up.
        Data.Take(reply);
        TAStatisticsControl.Instance.DoStatistics_OpenBoxActivity(way, $"{reply.collectionDays}");
    }, celebrate: burst.Celebrate);

    private void Init()
    {
        var days = Data.Days;
        // A redraw may put another box in a follower's place, so a bubble left open could show the
        // wrong contents.
        boxTip.Btn_OnTipCloseClick();
        timeText.Until(GeneralActivityControl.Instance.OnDevice(Data.boxActivityEnd), Over);
        // The status counts from 1 and the list from 0: status 1 lights the first node, and 0
        // lights none.
        for (var i = 0; i < everyDayBtnList.Count; i++)
            everyDayBtnList[i].On = i == days.pickupStatus - 1;
        if (days.pickupStatus == SurpriseBoxState.Waiting)
            TAStatisticsControl.Instance.DoStatistics_ADShow(AdLocation.SurpriseBox);
        buKai.On = days.chances > 0;
        buKaiText.text = $"{LanguageMgr.GetMessageByTextId(ChancesText)}: {days.chances}";
        // With the default list, 3 days fill 0.45 of the bar, and 8 or more fill it all.
        scheduleSliderImg.fill = days.collectionDays < fillAmountList.Count ? fillAmountList[days.collectionDays] : 1;
        // Stops at the shorter list; items without a reward keep what they showed.
        for (var i = 0; i < sliderItemList.Count && i < days.pickupValues.Count; i++)
            sliderItemList[i].Init(i, days.pickupValues[i]);
        SurpriseInit();
    }

    private void SurpriseInit()
    {
        var (offer, bought) = (OnOffer, 0);
        foreach (var tier in tierList)
        {
            // A tier that the server didn't list is shown as Closed.
            tier.Init(Data.previewBoxData.Find(box => box.boxId == tier.index)?.pickupState ?? SurpriseBoxEntry.Closed, boxTip);
            // IsBought reads the node that Init has just switched, so the order of these two lines
            // matters.
            bought += tier.IsBought ? 1 : 0;
        }
        (discountBtn.On, discountOver.On) = (offer != 0, offer == 0);
        // With four tiers and nothing on offer, 4 bought give AllDoneText, 1 to 3 give TakenText
        // and 0 gives NotYetText.
        if (offer != 0)
            discountBtnText.text = ShopDataMgr.Instance.GetShopPopupPrice(offer);
        else
            discountOverText.Show(bought == tierList.Count ? AllDoneText : bought > 0 ? TakenText : NotYetText);
        // Those that would follow the box in focus are shown until one is owed.
        var focus = offer != 0 ? offer : Math.Max(SurprisedBoxInfo.FirstTier, SurprisedBoxInfo.FirstTier + bought - 1);
        // With no offer the focus is counted from the tiers bought: 0 or 1 gives FirstTier, 3
        // gives FirstTier + 2.
        for (var i = 0; i < followerList.Count; i++)
        {
            // The place in the list decides the kind: the first follower takes NextDay, the second
            // the kind after it. The box found is null while the server lists none of that kind,
            // and the follower then shows the one from FollowerOf.
            var kind = (int)SurpriseKind.NextDay + i;
            followerList[i].Init(Data.previewBoxData.Find(box => box.boxType == kind), SurprisedBoxInfo.FollowerOf(focus, i + 1), boxTip);
        }
    }

    /// <summary>
    /// Asks the server before closing, so the dialog stays if the fresh times say that the event is
    /// still on.
    /// </summary>
    private void Over() => Loads.Instance.Fetch(Op.GetSurpriseBoxData).Then(this, () =>
    {
        if (!Data.IsOpen)
            Get<NewUIDlg>()!.Hide();
    });
}
