/*
 * Shows the current round of the ticket raffle and runs a draw of one or five prizes. Press
 * chooses the payment, StartRaffle asks the server and books the answer at once in the shared
 * data, and ShowDraw then plays the light before the prizes are celebrated. The flag isStartRaffle
 * spans all of this: it bars a second press and keeps the cells on the round of the draw, though
 * the booked record may already be a round further. EndDraw clears it and fills the page anew.
 */
namespace Tovik.Game;

// The page of the draw.
public sealed partial class NewRaffleDlg
{
    private const int ByTickets = 1;
    private const int ByDiamonds = 2;
    private const int Diamond = (int)Enums.CurrencyType.Diamond;
    private const int AllWonText = 9631019;
    private const float MarkPause = 0.2f;
    private const float Landed = 0.3f;

    /// <summary>The way over the mountain, golden as far as the train has come.</summary>
    public Image fillImage = null!;
    public Node engineGo = null!;
    public GrandPicture maxItem = null!;
    public Text maxTitleText = null!;
    public Text maxNumberText = null!;
    public List<UINewRaffleBigAwardItem> bigShowList = [];

    /// <summary>The wagons in the order in which the light passes them.</summary>
    public List<UINewRaffleItem> raffleItemList = [];
    public List<Picture> spList = [];
    public Text ticketNumText = null!;
    public List<Image> drawBtnGo = [];
    public DrawPrice price_1 = null!;
    public DrawPrice price_5 = null!;
    public Node jumpAnimationGo = null!;
    public Node jumpOffGo = null!;
    public PrizeFlash flash = null!;
    public Curve lightingCurve = null!;
    public int turnsOne = 5;
    public int turnsWait = 2;

    private RingLight light = null!;

    /// <summary>From the press until the prizes are shown. Only their end, a failure or the next opening ends it.</summary>
    private bool isStartRaffle;

    private static int TicketCost => Tables.GetCommonParam().NewRaffleTicketCost;

    public void Btn_OnRaffleOneClick() => Press(1);

    public void Btn_OnRaffleFiveClick() => Press(5);

    public void Btn_OnJumpAnimationClick()
    {
        if (isStartRaffle)
            return;
        Data.GetIsJumpRaffleAnimation = !Data.GetIsJumpRaffleAnimation;
        ShowSwitch();
    }

    private void WakeDraw()
    {
        light = new(raffleItemList);
        ticketSlider.Changed += OnSliderValueChange;
    }

    /// <summary>Not while a draw is shown: its cells still belong to the round in which it was made.</summary>
    private void NewRaffle()
    {
        // Stands before the guard, so tickets and prices follow the balance even while the light
        // runs.
        TicketRefresh();
        if (isStartRaffle)
            return;
        foreach (var (round, station) in bigShowList.Index())
            station.Refresh(round + 1, m_Record, spList);
        var here = bigShowList[m_Record.curRoundId - 1];
        engineGo.Area!.Place = here.stopGo.Area!.Middle;
        // Half the bar plus the station's offset as a share of the width: 150 to the right on a
        // bar of 600 gives 0.5 + 0.25 = 0.75. A finished raffle fills it whole.
        fillImage.fill = m_Record.isFinish ? 1 : 0.5f + here.Node.Area!.Offset.X / fillImage.Node.Area!.Extent.X;
        var jackpot = Tables._NewRaffleConfig.GetBigInfo(m_Record.curRoundId, 1)!.award;
        maxItem.Show(jackpot.itemId);
        maxTitleText.text = here.titleText.text;
        maxNumberText.text = "x" + Common.ConvertIntToString(jackpot.number);
        for (var i = 0; i < raffleItemList.Count; i++)
            raffleItemList[i].InitData(i + 1, m_Record.curRoundId, spList);
        foreach (var button in drawBtnGo)
            button.grey = m_Record.isFinish;
        ShowSwitch();
    }

    private void TicketRefresh()
    {
        ticketNumText.text = Common.ConvertIntToString(m_Record.ticketNum);
        price_1.Show(1, m_Record.ticketNum, TicketCost);
        price_5.Show(5, m_Record.ticketNum, TicketCost);
    }

    private void ShowSwitch() => (jumpAnimationGo.On, jumpOffGo.On) = (Data.GetIsJumpRaffleAnimation, !Data.GetIsJumpRaffleAnimation);

    /// <summary>
    /// Tickets pay for a whole draw or not at all: with 3 tickets, a draw of five needs diamonds
    /// for all 5 * TicketCost.
    /// </summary>
    private void Press(int number)
    {
        if (isStartRaffle)
            return;
        if (m_Record.isFinish)
            Toast.Refuse(AllWonText);
        else if (m_Record.ticketNum >= number)
            StartRaffle(number, ByTickets);
        else if (ProbabilityDropMgr.Held(Diamond) >= number * TicketCost)
            StartRaffle(number, ByDiamonds);
        else
            UIMgr.Instance.ShowTip(UITipId.DiamondBuy, nameof(NewRaffleDlg));
    }

    private void StartRaffle(int number, int type)
    {
        isStartRaffle = true;
        // Filled by the answer and read when the prizes are presented; both callbacks share this
        // variable.
        List<int> picked = [];
        Claims.Take(this, ServerSystem.NewRaffleTicketReward(number, type), "NewRaffleTicket", reply =>
        {
            picked = reply.picked;
            // Reported before the booking, which can open the next round and reset its counts.
            TAStatisticsControl.Instance.DoStatistics_NewRaffleClick($"{m_Record.curRoundId}", $"{number}", $"{Data.GetCurRoundRaffleNum()}", $"{m_Record.totalRaffleNum}");
            Data.ClickRaffle_Ticket(reply.picked);
        }, celebrate: won => Claims.Present(this, won, ShowDraw(picked, won))).Else(this, EndDraw);
    }

    private IEnumerator<Wait> ShowDraw(List<int> picked, List<PropItem> won)
    {
        if (!Data.GetIsJumpRaffleAnimation && curPageId == DrawPage)
        {
            var cells = picked.ConvertAll(cell => raffleItemList[cell - 1]);
            // Cell ids count from 1, places on the ring from 0.
            yield return Wait.Until(Run(light.RunTo(picked[0] - 1, turnsOne + turnsWait, lightingCurve))!);
            cells[0].HideAll();
            // Marks from the last pick back to the first, where the light has landed: five prizes
            // take four pauses of 0.2 s and a final one of 0.3 s.
            for (var i = cells.Count - 1; i >= 0; i--)
            {
                cells[i].ResultSelect();
                yield return Wait.Real(i > 0 ? MarkPause : Landed);
            }
            // The cells were not refilled during the draw, so this still speaks of the round in
            // which it was made. A jackpot is the last pick, hence also the last prize.
            var isJackpot = cells[^1].IsJackpot;
            var best = isJackpot ? won[^1] : PrizeFlash.BestOf(won);
            yield return Wait.Until(Run(flash.Show(cells[isJackpot ? ^1 : 0].Node, best.itemId, isJackpot))!);
        }
        Claims.Celebrate(won);
        EndDraw();
    }

    /// <summary>The raffle may have ended meanwhile.</summary>
    private void EndDraw()
    {
        // Cleared before Refresh, or NewRaffle would stop after the tickets, and before Over,
        // which returns while it is set.
        isStartRaffle = false;
        Refresh();
        if (!Data.IsNewRaffleOpen)
            Over();
    }
}
