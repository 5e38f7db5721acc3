/*
 * Offers the gift that is open for one kind. SetParams takes the record from ShopDataMgr, finds
 * the gift's row by curGiftId and fills in texts, countdown, cause and awards; the buy button then
 * works from that row. Buying, closing and running out all lead to Close, which also lets the
 * popup queue go on.
 */
namespace Tovik.Game;

/// <summary>A timed gift that balloons carry away. Its argument is the kind of the gift.</summary>
public sealed class TimeGiftDlg : UIScreen<int>
{
    private const int RevivalStone = 20;
    private const float CellSize = 214;

    public Text nameText = null!;
    public UICountdown timeText = null!;
    public Text priceText = null!;
    public Text superValueText = null!;
    public Node groupTrans = null!;
    public Template itemGo = null!;

    /// <summary>What has caused it, in a golden ring; a level is written with balloons.</summary>
    public Node ringGo = null!;
    public Image causeImage = null!;
    public Node digitsGo = null!;
    public List<Image> digitList = [];

    private TimeGiftInfo row = new();

    private static ShopDataMgr Shop => ShopDataMgr.Instance;
    private static ConfigAssetsMgr Tables => ConfigAssetsMgr.Instance;

    public void Btn_OnBuyClick()
    {
        Debugger.Log($"payId: {row.id}");
        var close = IfSame(Close);
        WindowNodeControl.Instance!.Buy(row.id, "TimeGift", won =>
        {
            Claims.Celebrate(won);
            if (Running)
                close();
        });
    }

    public void Btn_OnCloseClick() => Close();

    public void Close()
    {
        Hide();
        WindowNodeControl.Instance?.OnDequeueActionInvoke();
    }

    protected override void SetParams(int giftType)
    {
        var record = Shop.GetTimeGiftRecord(giftType);
        // The gift can run out or be bought before the dialog gets to show it; Close then still
        // calls the queue on.
        if (!record.IsOpen || Tables._timeGiftConfig.GetInfo(record.curGiftId) is not { } gift)
        {
            Close();
            return;
        }
        row = gift;
        // Cleared before the event, so a listener that reads the flag finds it already down.
        Shop.IsTimeGiftNew = false;
        EventManager.Instance.OnMainRedPointRefreshEvent.Raise();
        TAStatisticsControl.Instance.DoStatistics_WindowShow("TimeGift");
        nameText.text = LanguageMgr.Format(gift.languageId, gift.conditionList[0]);
        priceText.text = Shop.GetShopPopupPrice(gift.id);
        superValueText.text = $"x{Worth.Times(Tables, Tables._payConfig[gift.id], gift.awardList)}";
        timeText.Until(record.time, FlyAway);
        ShowCause(gift);
        itemGo.Fill(groupTrans, gift.awardList, CellSize);
    }

    private void FlyAway()
    {
        // Sets curGiftId to 0 in the save and refreshes the listening buttons before the dialog
        // goes; less than a second left counts as over.
        Shop.CheckTimeGiftData();
        Close();
    }

    private void ShowCause(TimeGiftInfo gift)
    {
        // The first condition differs by kind: a level, a stage, an unlocked item, a piece's type,
        // or the number of defeats in a row. A count of defeats names no picture, so that kind has
        // a fixed icon.
        var cause = gift.conditionList[0];
        (digitsGo.On, ringGo.On) = (gift.giftType == TimeGiftInfo.ForLevel, gift.giftType != TimeGiftInfo.ForLevel);
        var letters = $"{cause}";
        for (var i = 0; i < digitList.Count; i++)
        {
            // Level 12 with three places switches the first two on and the third off; digits
            // beyond the list are not shown.
            digitList[i].Node.Parent!.On = i < letters.Length;
            if (digitsGo.On && i < letters.Length)
                digitList[i].picture = Pictures.Find($"timedgift/digit{letters[i]}");
        }
        // A slot has the number of its blueprint, and a stage is no item.
        causeImage.picture = gift.giftType == TimeGiftInfo.AfterDefeats ? ItemFace.IconOf(RevivalStone)
            : ItemFace.IconOf(cause) is { } item && !ShopDataMgr.IsForStage(gift.giftType) ? item
            : Tables._chapterIconConfig.GetSprite(Tables._stageConfig[cause].iconName);
    }
}
