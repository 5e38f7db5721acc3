/*
 * Runs two pages: OnSelect shows one of them, and Refresh redraws the coins and that page alone. A
 * draw goes from Raffle to the server, then through ShowDraw to EndDraw; a failed one goes
 * straight to EndDraw. maskGo also marks a running draw: while it is on, further draws are refused
 * and Follow skips the refresh that data changes ask for, which EndDraw makes up for.
 */
namespace Tovik.Game;

/// <summary>The hundred draw: a calendar that gives a coin or more each day, and the capsule machine that takes them.</summary>
public sealed class HundredRaffleDlg : Component
{
    /// <summary>
    /// These numbers are places in pageList, which OnWake hands out as page ids, and
    /// UIHundradPageItem tests for 0 itself, so the order cannot be changed here alone.
    /// </summary>
    private const int Calendar = 0;
    private const int Machine = 1;
    private const int NotMetText = 9010010;
    private const int DrawsText = 9631073;
    private const float ShakeSeconds = 0.5f;
    private const float DropSeconds = 0.25f;
    private const float CrankTurn = 360;

    public Node signInPanel = null!;
    public Node rafflePanel = null!;
    public List<UIHundradPageItem> pageList = [];
    public CellList signInList = null!;

    /// <summary>The coins, on either page.</summary>
    public List<Text> ticketTexts = [];
    public Text ticketOneText = null!;
    public Text ticketTenText = null!;
    public Node ticketOne_redPoint = null!;
    public Node ticketTen_redPoint = null!;
    public UIMilestones boxList = null!;
    public Text curTicketNumText = null!;

    /// <summary>The groups of prizes, the last one first as in their table.</summary>
    public List<UIHundradRaffleShowItem> awardShowList = [];

    /// <summary>What shakes, what turns, and what falls into the hatch.</summary>
    public Node machineGo = null!;
    public Node crankGo = null!;
    public Image capsuleImage = null!;
    public List<Picture> capsules = [];
    public Node maskGo = null!;
    public PrizeFlash flash = null!;
    public Clip crankClip = null!;
    public Clip dropClip = null!;

    private int curPanelIndex;

    private static HundredRaffleDataMgr Data => HundredRaffleDataMgr.Instance;
    private static ConfigAssetsMgr Tables => ConfigAssetsMgr.Instance;

    private static int Coins => CurrencyMgr.Instance.GetTokensById(HundredRaffleDataMgr.Coin);

    public void Btn_OnRaffleOneClick() => Raffle(1);

    public void Btn_OnRaffleTenClick() => Raffle(10);

    public void Btn_OnCloseClick() => Get<NewUIDlg>()!.Hide();

    /// <summary>Only the server knows which prizes have run out.</summary>
    public void Btn_OnShowProbalityClick() =>
        Loads.Instance.Fetch(Op.HundredRaffleData).Then(this, () => UIMgr.Instance.ShowTip(UITipId.ProbalityShow, Data.Odds()));

    public void OnSelect(int id)
    {
        curPanelIndex = id;
        (signInPanel.On, rafflePanel.On) = (id == Calendar, id == Machine);
        foreach (var page in pageList)
            page.SelectedPage(id);
        Refresh();
        // The calendar scrolls by the last claimed day and leaves a row above it. The inner
        // divisions drop the remainder to give whole rows: with 5 columns, 30 days and day 12
        // claimed, that is (2 - 1) / Math.Max(1, 6 - 4) = 0.5. The two bounds prevent a negative
        // position and a division by zero.
        if (id == Machine)
            World.Current.Keys.LeadTo(ticketOneText.Node.Up<Button>()!.Node);
        else
            signInList.scroll.Value = Math.Max(0, (Data.m_Record.signInDay / signInList.columns - 1f) / Math.Max(1, signInList.Count / signInList.columns - 4));
    }

    public void Refresh()
    {
        RefreshCurrency();
        if (curPanelIndex == Calendar)
        {
            var days = Tables._HundredRewardConfig.GetInfoList(HundredRewardInfo.Day);
            signInList.Show(days.Count, (cell, place) => cell.Get<UIHundradSignInItem>()!.InitData(days[place], this));
            return;
        }
        var draws = Data.m_Record.curRaffleNum;
        curTicketNumText.text = LanguageMgr.Format(DrawsText, draws);
        var boxes = Tables._HundredRewardConfig.GetInfoList(HundredRewardInfo.Milestone);
        // The milestones keep the order of boxes, so the place that comes back leads to the number
        // of draws by which the box is claimed.
        boxList.Show(draws, boxes.ConvertAll(box => new Milestone(box.value, box.awardList, Data.m_Record.pickList.Contains(box.value))), place => OpenBox(boxes[place].value));
        foreach (var group in awardShowList)
            group.Refresh();
    }

    protected override void OnWake()
    {
        foreach (var (id, page) in pageList.Index())
            page.InitPageId(id, this);
        foreach (var (group, unlocked) in awardShowList.Zip(Tables._HundredRaffleConfig.GetAllUnlockedList()))
            group.InitData(unlocked);
    }

    protected override void OnEnable()
    {
        CurrencyMgr.Instance.OnRefreshCurrencyAction += RefreshCurrency;
        EventManager.Instance.OnMainRedPointRefreshEvent += Follow;
        LanguageMgr.Instance.RefreshTextEvent += Refresh;
        // Clears what a draw leaves behind when the dialog is closed in the middle of it; with
        // maskGo still on, Raffle would ignore every click.
        maskGo.On = flash.Node.On = false;
        capsuleImage.Node.On = true;
        OnSelect(Calendar);
    }

    protected override void OnDisable()
    {
        CurrencyMgr.Instance.OnRefreshCurrencyAction -= RefreshCurrency;
        EventManager.Instance.OnMainRedPointRefreshEvent -= Follow;
        LanguageMgr.Instance.RefreshTextEvent -= Refresh;
    }

    /// <summary>What was won is not given away before it has been seen.</summary>
    private void Follow()
    {
        if (!maskGo.On)
            Refresh();
    }

    private void RefreshCurrency()
    {
        foreach (var text in ticketTexts)
            text.text = Common.ConvertIntToString(Coins);
        (ticketOneText.text, ticketTenText.text) = (Common.CurrencyShow(Coins, 1), Common.CurrencyShow(Coins, 10));
        (ticketOne_redPoint.On, ticketTen_redPoint.On) = (Coins > 0, Coins > 9);
    }

    private void OpenBox(int draws) => Claims.Take(this, ServerSystem.HundredBoxReward(draws), "HundrendBox", _ => Data.GetRaffleTaskReward(draws), Refresh);

    private void Raffle(int num)
    {
        if (maskGo.On)
            return;
        if (Coins < num)
        {
            Toast.Refuse(NotMetText);
            return;
        }
        // Set before the request goes out, so a second click cannot send another while the answer
        // is awaited.
        maskGo.On = true;
        Claims.Take(this, ServerSystem.HundredRaffleTicket(num), "HundrendTicket", _ => Data.Raffle(num), celebrate: won =>
        {
            won = AwardTip.Merge(won, ItemKind.RelicPiece);
            Claims.Present(this, won, ShowDraw(won));
        }).Else(this, EndDraw);
    }

    private IEnumerator<Wait> ShowDraw(List<PropItem> won)
    {
        // Ranked by quality first, then by propValue times number. Of ten prizes this one alone
        // decides the capsule and the flash, and the list must not be empty.
        var best = PrizeFlash.BestOf(won);
        capsuleImage.Node.On = false;
        SoundSys.Instance?.PlayerSoundEffect(crankClip);
        crankGo.Motion().Real().TurnBy(-CrankTurn, ShakeSeconds).Ease(Ease.OutQuad);
        // Six swings of 0.5 / 6 seconds fill the half second for which the crank turns and the
        // routine waits, shrinking from 1.6 to 0 so that the machine ends upright.
        machineGo.Motion().Real().TurnTo(1.6f, ShakeSeconds / 6).TurnTo(-1.6f, ShakeSeconds / 6).TurnTo(1.2f, ShakeSeconds / 6).TurnTo(-1.2f, ShakeSeconds / 6).TurnTo(0.6f, ShakeSeconds / 6).TurnTo(0, ShakeSeconds / 6);
        yield return Wait.Real(ShakeSeconds);
        // Qualities count from 1 and the list from 0, so quality 3 takes capsules[2]; each quality
        // that can be won needs its picture here.
        capsuleImage.picture = capsules[Reveal.LightOf(best.itemId) - 1];
        var capsule = capsuleImage.Node;
        // Read before the capsule is moved 90 away, because the bounce has to end at this place.
        var rest = capsule.Area!.Offset;
        (capsule.On, capsule.Area.Offset) = (true, rest with { Y = rest.Y + 90 });
        capsule.Motion().Real().OffsetTo(rest, DropSeconds).Ease(Ease.OutBounce);
        SoundSys.Instance?.PlayerSoundEffect(dropClip);
        yield return Wait.Real(DropSeconds);
        capsule.On = false;
        // Waits for the whole flash, 0.2 + 0.35 + 0.25 + 0.12 = 0.92 seconds, as false picks the
        // shorter pause. The capsule stays hidden meanwhile, since the prize takes off from its
        // place.
        yield return Wait.Until(Run(flash.Show(capsule, best.itemId, false))!);
        capsule.On = true;
        Claims.Celebrate(won);
        EndDraw();
    }

    /// <summary>
    /// Reached after a shown draw and after a failed claim alike; without the second way the
    /// machine would stay locked.
    /// </summary>
    private void EndDraw()
    {
        maskGo.On = false;
        Refresh();
    }
}
