/*
 * Shows the daily raffle and plays its draws. A press leads to RaffleServer, which raises the
 * mask, has the server pick the cell and books it in RaffleDataMgr; ShowDraw then runs the light
 * to that cell and flashes the prize, and EndDraw lowers the mask. The mask is also the state:
 * while it is on, new draws, Refresh and Over return at once, and EndDraw makes up for what they
 * left undone.
 */
namespace Tovik.Game;

/// <summary>The daily raffle: a clock whose hand runs round twelve prizes, each to be won once a week.</summary>
public sealed class RaffleDlg : Component
{
    private const int Free = 0;
    private const int ForDiamonds = 1;
    private const int Grand = 1;
    private const int ChanceText = 9631011;
    private const int LeftText = 1012012;
    private const int AllWonText = 9631019;
    private const float Landed = 0.3f;

    public GrandPicture maxItem = null!;
    public Text maxNumberText = null!;
    public Text maxNameText = null!;
    public Text probalityText = null!;
    public UICountdown timeText = null!;
    public Image videoBtnGo = null!;
    public Node videoPointGo = null!;
    public Text videoTimesText = null!;
    public Image diamondBtnGo = null!;
    public Text diamondText = null!;

    /// <summary>The prizes in the order in which the light passes them.</summary>
    public List<UIRaffleItem> itemList = [];
    public List<Picture> spList = [];

    /// <summary>The clock's hand. It follows the light.</summary>
    public Node handGo = null!;
    public Node maskGo = null!;
    public PrizeFlash flash = null!;
    public Node showPanelGo = null!;
    public GrandPicture showItem = null!;
    public Text showNumberText = null!;
    public Curve lightingCurve = null!;
    public int turnsOne = 5;
    public int turnsWait = 2;

    private RingLight light = null!;

    private static RaffleDataMgr Data => RaffleDataMgr.Instance;
    private static RaffleConfig Table => ConfigAssetsMgr.Instance._RaffleConfig;

    private static RaffleRecord record => Data.raRecord;

    /// <summary>From the press until the prize is shown.</summary>
    private bool IsDrawing => maskGo.On;

    public void Btn_OnVedioClick()
    {
        // A free draw already taken is passed over in silence; only a ring with nothing left gets
        // a message.
        if (record.isVideoGet || IsDrawing)
            return;
        if (Data.IsAllWon)
            Toast.Refuse(AllWonText);
        else
            WindowNodeControl.Instance!.AskAfterVideo(AdLocation.RaffleBtn, () => RaffleServer(Free), () => record.isVideoGet ? 1 : 0);
    }

    public void Btn_OnDiamondClick()
    {
        if (IsDrawing)
            return;
        // Asked before the price, so that a player with nothing left to win isn't sent to buy
        // diamonds.
        if (Data.IsAllWon)
            Toast.Refuse(AllWonText);
        else if (CurrencyMgr.Instance.GetCurrencyByType(Enums.CurrencyType.Diamond) >= record.diamondNum)
            RaffleServer(ForDiamonds);
        else
            UIMgr.Instance.ShowTip(UITipId.DiamondBuy, "Raffle");
    }

    public void Btn_OnShowPanelHideClick() => showPanelGo.On = false;

    public void Btn_OnCloseClick() => Get<NewUIDlg>()!.Hide();

    protected override void OnWake()
    {
        light = new(itemList);
        light.Passes += lamp => Point(lamp.Node);
        var grand = Table.GetInfo(Grand)!;
        maxItem.Show(grand.itemId);
        maxNumberText.text = "x" + Common.ConvertIntToString(grand.itemNum);
        maxNameText.Show(ConfigAssetsMgr.Instance._itemConfig[grand.itemId].nameId);
        // Places count from 0 but cells from 1, so the first item shows row 1. ShowDraw takes the
        // 1 off again.
        foreach (var (place, cell) in itemList.Index())
            cell.InitData(place + 1, spList);
    }

    protected override void OnEnable()
    {
        // Paired with OnDisable, so that a hidden window isn't refreshed and reopening doesn't
        // subscribe twice.
        Data.OnRaffleRefreshAction += Refresh;
        LanguageMgr.Instance.RefreshTextEvent += Refresh;
        // This must come before Refresh, which does nothing while the mask is on, as it may still
        // be after a draw that was cut off.
        maskGo.On = showPanelGo.On = flash.Node.On = false;
        Refresh();
        if (!record.isVideoGet)
            TAStatisticsControl.Instance.DoStatistics_ADShow(AdLocation.RaffleBtn);
    }

    protected override void OnDisable()
    {
        Data.OnRaffleRefreshAction -= Refresh;
        LanguageMgr.Instance.RefreshTextEvent -= Refresh;
    }

    private void Refresh()
    {
        // What was won is not given away before the light has stopped.
        if (IsDrawing)
            return;
        timeText.Until(record.Ends, Over);
        probalityText.text = LanguageMgr.Format(ChanceText, LanguageMgr.Percent($"{Chance:0.00}"));
        videoTimesText.text = LanguageMgr.GetMessageByTextId(LeftText) + (record.isVideoGet ? "0" : "1");
        videoBtnGo.grey = record.isVideoGet || Data.IsAllWon;
        diamondBtnGo.grey = Data.IsAllWon;
        videoPointGo.On = !record.isVideoGet && !Data.IsAllWon;
        diamondText.text = Common.ConvertIntToString(record.diamondNum);
        foreach (var cell in itemList)
            cell.InitRefresh();
    }

    /// <summary>Of the grand prize, with the next draw.</summary>
    private static float Chance
    {
        get
        {
            // Only cells not yet won share the weight. With weights 5, 45 and 50 the grand prize
            // of 5 stands at 5%; once the 50 is won it is 5 of 50, or 10%. When the grand prize
            // itself is won the answer is 0, which also spares a division by an empty sum.
            var left = Table.Rows.Where(row => !record.getList.Contains(row.index)).ToList();
            return left.Exists(row => row.index == Grand) ? 100f * Table.GetInfo(Grand)!.weight / left.Sum(row => row.weight) : 0;
        }
    }

    private Request RaffleServer(int type)
    {
        // Raised before the request goes out, so a second press can't send another.
        maskGo.On = true;
        // The price is copied now because ClickRaffle_Diamond overwrites it with that of the next
        // draw before the statistics are sent. The cell is filled in by the reply and read when
        // the celebration starts.
        var (price, cell) = (record.diamondNum, 0);
        return Claims.Take(this, ServerSystem.Raffle_Run(type), $"RaffleDlg_{type}", reply =>
        {
            cell = reply.currentPicked;
            if (type == Free)
                Data.ClickRaffle_Video(reply.currentPicked);
            else
                Data.ClickRaffle_Diamond(reply.currentPicked, reply.nextPickupCost);
            // The type is reported from 1: 1 for the free draw, 2 for diamonds. The count already
            // includes this prize.
            TAStatisticsControl.Instance.DoStatistics_Raffle($"{type + 1}", type == Free ? "0" : $"{price}", $"{reply.currentPicked}", $"{record.getList.Count}");
        }, celebrate: won => Claims.Present(this, won, ShowDraw(cell, won))).Else(this, EndDraw);
    }

    private IEnumerator<Wait> ShowDraw(int drawn, List<PropItem> won)
    {
        var cell = itemList[drawn - 1];
        // Cell 12 is lamp 11 here, reached after 5 + 2 = 7 turns with the default fields.
        yield return Wait.Until(Run(light.RunTo(drawn - 1, turnsOne + turnsWait, lightingCurve))!);
        cell.HideAll();
        cell.ResultSelect();
        yield return Wait.Real(Landed);
        yield return Wait.Until(Run(flash.Show(cell.Node, won[0].itemId, drawn == Grand))!);
        // The grand prize gets its own panel, which stays until it is clicked away; the others go
        // through the common celebration.
        if (drawn == Grand)
        {
            showItem.Show(won[0].itemId);
            showNumberText.text = maxNumberText.text;
            showPanelGo.On = true;
        }
        else
            Claims.Celebrate(won);
        EndDraw();
    }

    /// <summary>The week may have ended meanwhile.</summary>
    private void EndDraw()
    {
        // The mask goes first, since both Refresh and Over return while it is on.
        maskGo.On = false;
        if (Data.IsRaffleOpen)
            Refresh();
        else
            Over();
    }

    private void Point(Node lamp)
    {
        var way = lamp.Area!.Middle - handGo.Area!.Place;
        // Atan2 measures from the x axis, while the hand at rest lies along the y axis, hence the
        // 90. A way of (0, 1) gives 90 - 90 = 0, and (1, 0) gives -90.
        handGo.LocalRotation = Runtime.Motion.Turn.Roll(MathF.Atan2(way.Y, way.X) * (180 / MathF.PI) - 90);
    }

    /// <summary>The next week may have begun.</summary>
    private void Over()
    {
        // If the time runs out during a draw nothing is fetched yet; EndDraw finds the raffle
        // closed and calls this again.
        if (IsDrawing)
            return;
        // The data is loaded first and the end judged afterwards: a new week keeps the window
        // open, otherwise it closes.
        Loads.Instance.Fetch(Op.Raffle_LoadData).Then(this, () =>
        {
            if (!Data.IsRaffleOpen)
                Btn_OnCloseClick();
        });
    }
}
