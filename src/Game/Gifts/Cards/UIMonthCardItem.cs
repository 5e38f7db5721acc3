/*
 * Draws one card from two sources, its table row and the player's record in ShopDataMgr, and sells
 * it or claims its daily reward. RefresBtnAtive redraws the whole cell on InitData, on enabling,
 * and whenever the cards or the language change. The clicks therefore don't redraw it themselves:
 * they change the record through a purchase or claim, and the event brings the new state back.
 */
namespace Tovik.Game;

/// <summary>A card: what it brings at once, every day and all the time, and one button that sells it or gives the day's diamonds.</summary>
public sealed class UIMonthCardItem : Component
{
    private const int DailyText = 9620006;
    private const int DaysText = 1017009;
    private const float Raised = 2.6f;
    private const float Fall = 0.18f;

    /// <summary>
    /// Finds the record and the price, while index finds the table row and is what the server is
    /// sent. Both must point to the same card.
    /// </summary>
    public int payId = MonthInfo.Month;

    /// <summary>Its row in the table.</summary>
    public int index = 1;

    /// <summary>Its privileges, in the colour of the card. A small cell has no room for them.</summary>
    public Node? groupTrans;
    public Template? itemGo;
    public Color lineColor;

    public Text buyAwardItem = null!;
    public Text? dailyAwardItem;
    public Text? dayText;
    public Text? unitText;
    public Text? hintText;
    public Text priceText = null!;
    public Node buyBtnGo = null!;
    public Node? getAwardBtnGo;
    public Node? purchasedGo;
    public Node? sealGo;
    public Clip? sealClip;

    private readonly List<UICardPrivilegeItem> perks = [];
    private string sceneStr = "";
    private Action? bought;

    private static ShopDataMgr Shop => ShopDataMgr.Instance;

    private MonthInfo Card => ConfigAssetsMgr.Instance._monthConfig[index];

    private MonthCardRecord record => Shop.GetMonthCardRecord(payId);

    /// <summary>The card itself, or the royal one in place of the week card.</summary>
    private MonthCardRecord Valid => record.isBuyMonthCard || payId != MonthInfo.Week ? record : Shop.GetMonthCardRecord(MonthInfo.Royal);

    /// <param name="scene">Where the cell stands, for the analytics.</param>
    /// <param name="onBought">Called after a purchase from this cell.</param>
    public void InitData(string scene, Action? onBought = null)
    {
        (sceneStr, bought) = (scene, onBought);
        RefresBtnAtive();
    }

    /// <summary>Lights the line of a privilege. True when the card has it.</summary>
    public bool Light(int perk)
    {
        // Relies on OnWake having made the lines in the order of awardList. A cell without a group
        // has no lines, so it lights nothing but still answers.
        for (var line = 0; line < perks.Count; line++)
            perks[line].Light(Card.awardList[line].itemId == perk);
        return Card.awardList.Exists(own => own.itemId == perk);
    }

    public void Btn_OnBuyClick()
    {
        // Goes by Valid, so the week card can't be bought while the royal one is owned.
        if (Valid.isBuyMonthCard)
            return;
        WindowNodeControl.Instance!.Buy(payId, "MounthCardBuy", won =>
        {
            TAStatisticsControl.Instance.DoStatistics_MonthCardActive($"{index}", sceneStr);
            // The answer may come after the cell has stopped running. The win is then celebrated
            // without the cell, and neither the seal nor the callback follows.
            if (!Running)
            {
                Claims.Celebrate(won);
                return;
            }
            if (won.Count > 0)
                UIDynamicEffectMgr.Instance.CreateCurrencyEffect((int)Enums.CurrencyType.Diamond, buyBtnGo);
            Seal();
            bought.Raise();
        });
    }

    public void Btn_OnGetClick()
    {
        // The week card has no daily claim, yet its record is loaded as not taken. Without the
        // IsWeek test it would seem to wait for one.
        if (record is { isBuyMonthCard: true, isGetTodayMonthCardAward: false } && !Card.IsWeek)
            Claims.Take(this, ServerSystem.GetMothlyCardAward(index), "MounthCardGet", _ => Shop.GetMonthCardAward(payId),
                celebrate: _ => UIDynamicEffectMgr.Instance.CreateCurrencyEffect((int)Enums.CurrencyType.Diamond, purchasedGo ?? Node));
    }

    public void RefresBtnAtive()
    {
        // Owned goes by Valid, waiting by the card's own record. With the royal card but no week
        // card, the week cell shows as purchased with the royal card's days, and offers no claim.
        var (isOwned, isWaiting) = (Valid.isBuyMonthCard, record is { isBuyMonthCard: true, isGetTodayMonthCardAward: false } && !Card.IsWeek);
        buyBtnGo.On = !isOwned;
        getAwardBtnGo?.On = isWaiting;
        purchasedGo?.On = isOwned && !isWaiting;
        sealGo?.On = isOwned;
        // An unbought card shows its full length instead of the days left.
        var days = isOwned ? Valid.dayCardNum : Card.Days;
        dayText?.Write(days);
        unitText?.Show(days == 1 ? StageText.LastDay : DaysText);
        hintText?.text = StageText.DaysLeft(days);
        priceText.text = Shop.GetShopPopupPrice(payId);
        buyAwardItem.text = $"{ConfigAssetsMgr.Instance._payConfig[payId].awardList[0].number}";
        dailyAwardItem?.text = LanguageMgr.Format(DailyText, Card.diamondAward);
    }

    protected override void OnWake()
    {
        if (groupTrans == null)
            return;
        // Happens once, as the row's privileges don't depend on the player. A cell with groupTrans
        // set needs itemGo too.
        foreach (var perk in Card.awardList)
        {
            var line = itemGo!.Make(groupTrans).Get<UICardPrivilegeItem>()!;
            line.InitData(perk.itemId, perk.number, lineColor);
            perks.Add(line);
        }
    }

    protected override void OnEnable()
    {
        Shop.OnMonthCardChangeAction += RefresBtnAtive;
        LanguageMgr.Instance.RefreshTextEvent += RefresBtnAtive;
        RefresBtnAtive();
    }

    protected override void OnDisable()
    {
        Shop.OnMonthCardChangeAction -= RefresBtnAtive;
        LanguageMgr.Instance.RefreshTextEvent -= RefresBtnAtive;
    }

    private void Seal()
    {
        if (sealGo == null)
            return;
        // The seal starts at 2.6 times its size and drops to 1 in 0.18, and the sound comes as it
        // lands.
        sealGo.Scale = new(Raised);
        sealGo.Motion().Real().ScaleTo(1, Fall).Ease(Ease.InQuad).Then(() => SoundSys.Instance?.PlayerSoundEffect(sealClip));
    }
}
