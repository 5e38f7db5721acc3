/*
 * Shows one raffle and keeps it current. SetParams takes the raffle's id, loads its config row,
 * fills in what stays the same and ends in Refresh, which redraws what follows from the player's
 * record. Changes of raffle data or language lead back to Refresh, while a currency change goes
 * straight to RefreshCurrency, even during a draw. Refresh and Over both give way while a draw is
 * being shown. m_RaffleId and gRaffleInfo are shared by the whole page and must be set before the
 * record or a panel is read.
 */
namespace Tovik.Game;

/// <summary>One event raffle, in the place that belongs to it. Its argument is the raffle's id.</summary>
public sealed partial class GeneralRaffleDlg : UIScreen<int>
{
    private const int SureText = 7400006;

    public Text nameText = null!;
    public UICountdown cdTimeText = null!;

    /// <summary>The grand prize, and in how many draws it is sure.</summary>
    public GrandPicture maxBigItem = null!;
    public Text maxNameText = null!;
    public Text maxAwardShowText = null!;
    public Node maxSureGo = null!;

    /// <summary>The next sure prize, and the way to it.</summary>
    public UIAwardItem curTargetItem = null!;
    public Image awardFillImage = null!;
    public Text awardFillText = null!;
    public Text curAwardShowText = null!;

    public List<UIAwardItem> showList_1 = [];
    public List<UIAwardItem> showList_2 = [];
    public List<UIAwardItem> showList_3 = [];

    public List<Image> ticketImages = [];
    public Text ticketText_01 = null!;
    public Text ticketText_10 = null!;
    public Text ticketText_total = null!;
    public Node redPoint_Task = null!;
    public Node redPoint_Shop = null!;

    private GeneralRaffleInfo gRaffleInfo = new();

    /// <summary>What is shown; every cell asks for it.</summary>
    public int m_RaffleId { get; private set; }

    private static GeneralRaffleDataMgr Data => GeneralRaffleDataMgr.Instance;
    private static ConfigAssetsMgr Tables => ConfigAssetsMgr.Instance;

    /// <summary>
    /// Looked up afresh at each use, so a replaced record is followed. The raffle must have one, or
    /// reading its fields fails.
    /// </summary>
    private GeneralRaffleRecord m_Record => Data.GetGeneralRaffleRecord(m_RaffleId)!;

    public static void Open(int place)
    {
        // Zero, a negative number or no id at all fails the pattern, and nothing opens.
        if (Data.GetActivityRaffleIdById(place) is > 0 and var raffle)
            UIMgr.Instance.ShowDlg(UIDlgId.GeneralRaffle, raffle);
    }

    public void Btn_OnShowProbalityClick() => UIMgr.Instance.ShowTip(UITipId.ProbalityShow, new ProbalityShowMes(
        gRaffleInfo.probabilityId, gRaffleInfo.showProbabilyList, gRaffleInfo.targetAward.ConvertAll(sure => new PropItem { itemId = sure.awardId, number = sure.awardNum })));

    public void Btn_OnCloseClick() => Hide();

    protected override void OnEnable()
    {
        Data.OnGeneralRaffleRefreshAction += Refresh;
        CurrencyMgr.Instance.OnRefreshCurrencyAction += RefreshCurrency;
        LanguageMgr.Instance.RefreshTextEvent += Refresh;
    }

    protected override void OnDisable()
    {
        Data.OnGeneralRaffleRefreshAction -= Refresh;
        CurrencyMgr.Instance.OnRefreshCurrencyAction -= RefreshCurrency;
        LanguageMgr.Instance.RefreshTextEvent -= Refresh;
    }

    protected override void SetParams(int raffleId)
    {
        // The id goes first, because m_Record finds the record by it and the countdown below
        // already reads endTime from there.
        m_RaffleId = raffleId;
        Get<UIActivityObjectShowItem>()!.ChangeActivityBehaviour(raffleId);
        gRaffleInfo = Tables._GeneralRaffleConfig.GetInfo(raffleId)!;
        cdTimeText.Until(m_Record.endTime, Over);
        EndShow();
        MainPanelShow();
        TaskPanelCreate();
        ShopCreate();
        Btn_OnClosePanelClick();
        Refresh();
    }

    /// <summary>
    /// Zip pairs by place and stops at the shorter list: five cells with three awards set the first
    /// three and leave the other two as they were.
    /// </summary>
    private static void Fill(List<UIAwardItem> cells, List<AwardClassInfo> awards)
    {
        foreach (var (cell, award) in cells.Zip(awards))
            cell.InitData(new() { itemId = award.itemId, number = award.number });
    }

    private void MainPanelShow()
    {
        nameText.Show(gRaffleInfo.nameId);
        maxBigItem.Show(gRaffleInfo.bigAward.awardId);
        maxNameText.Show(Tables._itemConfig[gRaffleInfo.bigAward.awardId].nameId);
        Fill(showList_1, gRaffleInfo.awardList_1);
        Fill(showList_2, gRaffleInfo.awardList_2);
        Fill(showList_3, gRaffleInfo.awardList_3);
        var ticket = ItemFace.IconOf(gRaffleInfo.keyId);
        foreach (var image in ticketImages)
            image.picture = ticket;
    }

    private void Refresh()
    {
        // What was won is not given away before it has been seen.
        if (m_RaffleId == 0 || IsDrawing)
            return;
        MainPanelRefresh();
        RefreshCurrency();
        TaskRefresh();
        ShopRefresh();
        redPoint_Task.On = Data.CheckRaffleTaskRedPoint(m_RaffleId);
        redPoint_Shop.On = Data.CheckRaffleShopRedPoint(m_RaffleId);
    }

    private void MainPanelRefresh()
    {
        var (draws, targets, big) = (m_Record.totalNum, gRaffleInfo.targetAward, gRaffleInfo.bigAward);
        // Takes the first target beyond the draws made, so the list has to rise by targetNum and
        // hold at least one entry. With targets 10, 50 and 100, ten draws lead to 50, since 10 >
        // 10 fails; from 100 on the last one stays.
        var next = targets.Find(award => award.targetNum > draws) ?? targets[^1];
        curTargetItem.InitData(new() { itemId = next.awardId, number = next.awardNum });
        // The cast keeps the division from being cut to whole numbers: 10 of 50 gives 0.2, not 0.
        // Beyond the last target, as with 120 of 100, Math.Min holds the bar at 1 while the text
        // still reads 120/100.
        awardFillImage.fill = Math.Min(1, (float)draws / next.targetNum);
        awardFillText.text = $"{draws}/{next.targetNum}";
        maxSureGo.On = draws < big.targetNum;
        maxAwardShowText.text = Sure(big, draws);
        // Hidden when the next target has the grand prize's own number, as maxAwardShowText
        // already counts down to that, and when the last target is reached.
        curAwardShowText.Node.On = next.targetNum != big.targetNum && draws < next.targetNum;
        curAwardShowText.text = Sure(next, draws);
    }

    private static string Sure(RegularAward award, int draws) =>
        LanguageMgr.Format(SureText, $"<color=#77F526>{award.targetNum - draws}</color>") + SpriteResoursControl.Instance.WriteStringColorByItemId(award.awardId);

    private void RefreshCurrency()
    {
        var held = CurrencyMgr.Instance.GetTokensById(gRaffleInfo.keyId);
        ticketText_01.text = Common.CurrencyShow(held, 1);
        ticketText_10.text = Common.CurrencyShow(held, 10);
        ticketText_total.text = Common.ConvertIntToString(held);
    }

    /// <summary>Its time has run out: while a draw is shown, the end waits for it.</summary>
    private void Over()
    {
        if (IsDrawing)
            return;
        // The end time is read again after the server's answer, so the page hides only if the
        // raffle is still over by the newer data.
        Loads.Instance.Fetch(Op.GeneralRaffleActivityData).Then(this, () =>
        {
            if (!m_Record.IsRunning)
                Hide();
        });
    }
}
