/*
 * Shows the player's season record and starts either a run or a mop-up from it. Refresh redraws
 * the whole screen from SeasonDataMgr and the held tickets, on opening and whenever season data,
 * currency or language change. The start button first checks the price, then enters a run that is
 * already paid, or asks the server and continues in Begin once the answer is in. The choice
 * between run and mop-up lives in isSelectMopUp, on which IsPaid, Price and the buttons depend.
 * The other buttons only open the panels, which are closed again at each opening.
 */
namespace Tovik.Game;

/// <summary>The season's arena: how the player stands, the way into a run, and all that belongs to the season behind its buttons.</summary>
public sealed class SeasonModeDlg : Component
{
    private const int NotEnoughText = 9010010;
    private const int NoTicketText = 9650062;
    private const int PlaceText = 9650041;
    private const int NoPlaceText = 7030004;

    public Image banLvImage = null!;
    public Text banLvNameText = null!;
    public Text stageNameText = null!;
    public UICountdown seasonCdText = null!;
    public UICountdown roundCdText = null!;
    public Image heroImage = null!;

    /// <summary>Who waits behind the gate of each arena.</summary>
    public Image foeImage = null!;
    public List<Color> foeList = [];

    public Text challengeText = null!;
    public Text mopUpText = null!;
    public Text rankText = null!;
    public Node redPoint_shop = null!;
    public Node redPoint_task = null!;

    public Image boxFill = null!;
    public List<UISeasonBox> boxList = [];

    public Image startGameImage = null!;

    /// <summary>What a run costs once the free ones are used up.</summary>
    public Node challengeTicketGroupGo = null!;
    public Text challengeText_down = null!;
    public Node freeGo = null!;
    public Node mopUpGroupGo = null!;
    public Text mopUpText_down = null!;
    public Node selectMopUpGo = null!;
    public Node unselectMopUpGo = null!;

    public UISeasonShopPanel shopPanel = null!;
    public UISeasonTaskPanel taskPanel = null!;
    public UISeasonAwardPanel awardPanel = null!;
    public UISeasonRankPanel rankPanel = null!;
    public UISeasonMopupPanel mopupPanel = null!;

    /// <summary>
    /// Cleared on opening, after a mop-up, and by Refresh as soon as the record no longer has
    /// isPass.
    /// </summary>
    private bool isSelectMopUp;

    private static SeasonDataMgr Data => SeasonDataMgr.Instance;
    private static ConfigAssetsMgr Tables => ConfigAssetsMgr.Instance;

    /// <summary>The next press begins a run that was paid before.</summary>
    private bool IsPaid => !isSelectMopUp && Data.HasPaidRun;

    /// <summary>
    /// Selecting the mop-up makes IsPaid false, so the price by gameTimes applies then even if a
    /// paid run is waiting.
    /// </summary>
    private int Price => IsPaid ? 0 : SeasonPrice.Tickets(Data.snRecord.gameTimes);

    /// <summary>The badge of a league, with its name beside it.</summary>
    public static void ShowLeague(int danLv, Image icon, Text name)
    {
        var league = Tables._SeasonRewardConfig[danLv];
        icon.picture = Tables._OtherSpriteConfig.GetSprite(league.iconName);
        name.Show(league.desId);
    }

    /// <summary>Fetches it all anew: a day or the season is over.</summary>
    public static void Reload()
    {
        Loads.Instance.FetchAgain(Op.GetSeasonData);
        Loads.Instance.FetchAllAgain(Op.SeasonTaskData);
    }

    public void Btn_OnGoToShopClick() => shopPanel.Node.On = true;

    public void Btn_OnBanLvAwardClick() => awardPanel.InitData(UISeasonAwardPanel.Leagues);

    public void Btn_OnRankAwardClick() => awardPanel.InitData(UISeasonAwardPanel.Places);

    public void Btn_OnTaskClick() => taskPanel.Node.On = true;

    public void Btn_OnRankInfoShowClick() => rankPanel.Node.On = true;

    public void Btn_OnMopUpSelectClick()
    {
        // Selecting needs at least one mop-up ticket, while taking the choice back is possible
        // without any.
        if (!isSelectMopUp && ProbabilityDropMgr.Held(SeasonPrice.MopUpTicket) == 0)
            Toast.Refuse(NotEnoughText);
        else
            isSelectMopUp = !isSelectMopUp;
        Refresh();
    }

    public void Btn_OnStartGameClick()
    {
        // A paid run gets past this check with no tickets at all, since its price is 0.
        if (ProbabilityDropMgr.Held(SeasonPrice.Ticket) < Price)
        {
            Toast.Refuse(NoTicketText);
            return;
        }
        if (IsPaid)
        {
            BeginRun();
            return;
        }
        // These are taken before the request, because the answer changes the record and the
        // selection may be cleared while it is under way. The callbacks need the values from the
        // moment of the press; played in particular shows afterwards whether gameTimes has risen,
        // which means that the server counted the run.
        var (isMopUp, played, weekEnd, lastRun) = (isSelectMopUp, Data.snRecord.gameTimes, Data.snRecord.endTime, EnemySpawnerMgr.Instance.GetFightId);
        // Set by the reply handler and read when celebrate is called, so the reply has to be
        // handled first.
        var score = 0L;
        Claims.Take(this, ServerSystem.SeasonStartGame(isMopUp ? 1 : 0), isMopUp ? "SeasonMopUp" : "SeasonStart", reply =>
        {
            Debugger.Log($"开始赛季挑战：{reply.times}");
            score = reply.maxScore;
            Data.StartChallenge(reply);
            if (isMopUp)
                Data.Result(true, reply.maxScore);
            else
                Data.KeepPaidRun(lastRun, weekEnd);
        }, celebrate: won => Begin(isMopUp, score, won)).Else(_ =>
        {
            // Only its answer was lost.
            if (!isMopUp && Data.snRecord.gameTimes > played)
                Data.KeepPaidRun(lastRun, weekEnd);
        }).Else(this, Refresh);
    }

    public void Btn_OnCloseClick() => Get<NewUIDlg>()!.Hide();

    protected override void OnEnable()
    {
        Data.OnSeasonChange += Refresh;
        CurrencyMgr.Instance.OnRefreshCurrencyAction += Refresh;
        LanguageMgr.Instance.RefreshTextEvent += Refresh;
        isSelectMopUp = false;
        foreach (var panel in (ReadOnlySpan<Component>)[shopPanel, taskPanel, awardPanel, rankPanel, mopupPanel])
            panel.Node.On = false;
        Refresh();
    }

    protected override void OnDisable()
    {
        Data.OnSeasonChange -= Refresh;
        CurrencyMgr.Instance.OnRefreshCurrencyAction -= Refresh;
        LanguageMgr.Instance.RefreshTextEvent -= Refresh;
    }

    private void Begin(bool isMopUp, long score, List<PropItem> won)
    {
        if (isMopUp)
        {
            // The selection goes before the redraw, so that the buttons show the price of a run
            // again and the next press is not another mop-up.
            isSelectMopUp = false;
            Refresh();
            mopupPanel.InitData(score, won);
        }
        else
            BeginRun();
    }

    private static void BeginRun()
    {
        // Read before the gate is entered, so the run gets the stage of this moment even if the
        // record changes before the callback.
        var stage = Data.snRecord.stageId;
        RunGate.Instance!.Enter(() => GameInsideData.Instance.InitData(stage, Enums.StageType.SeasonRank));
    }

    private void Refresh()
    {
        // The selection has to be corrected before ShowPrice at the end, which works out price and
        // buttons from it.
        var record = Data.snRecord;
        // Of a week that has ended meanwhile.
        isSelectMopUp &= record.isPass;
        ShowLeague(record.danLv, banLvImage, banLvNameText);
        stageNameText.text = StageText.Name(Tables._SeasonStageConfig.GetInfo(record.stageId)!);
        seasonCdText.Until(record.endTime, Reload);
        roundCdText.Until(record.dayEndTime, Reload);
        // If no picture is found for the skin, the one shown so far stays.
        heroImage.picture = Pictures.Find($"figures/Skin_{PlayerDataMgr.Instance.CurSkinId}") ?? heroImage.picture;
        // Stages count from 1 and the colours repeat: with five of them, stage 6 has the first
        // again. The list needs at least one colour.
        foeImage.color = foeList[(record.stageId - 1) % foeList.Count];
        rankText.text = record.rankIndex > 0 ? LanguageMgr.Format(PlaceText, record.rankIndex) : LanguageMgr.GetMessageByTextId(NoPlaceText);
        (redPoint_shop.On, redPoint_task.On) = (Data.CheckShopGiftRedPoint(), Data.CheckTaskRedPoint(SeasonTaskInfo.Daily) || Data.CheckTaskRedPoint(SeasonTaskInfo.WholeSeason));
        ShowBoxes(record.maxSeconds);
        ShowPrice();
    }

    private void ShowBoxes(int seconds)
    {
        // The number of reached boxes serves below as the index of the next one, so the table must
        // be in ascending order of time.
        var boxes = Tables._SeasonBoxConfig.lists;
        // The boxes stand at equal distances, whatever their minutes.
        var reached = boxes.Count(box => box.time <= seconds);
        // When all boxes are reached there is no next time; the 0 is then not used, because the
        // fill is set to 1 directly.
        var (from, to) = (reached == 0 ? 0 : boxes[reached - 1].time, reached < boxes.Count ? boxes[reached].time : 0);
        // Each box stands in the middle of its equal share of the bar, hence the half. With four
        // boxes, the first at 120 and the second at 240 seconds, 120 seconds fill 0.125 and 180
        // fill 0.25. Before the first box the value can be negative, and is held at 0 until half
        // its time has passed.
        boxFill.fill = reached == boxes.Count ? 1 : Math.Max(0, (reached - 0.5f + (float)(seconds - from) / (to - from)) / boxes.Count);
        // Cells without a box in the table are hidden; the last argument marks the next box to be
        // reached.
        for (var i = 0; i < boxList.Count; i++)
            if (boxList[i].Node.On = i < boxes.Count)
                boxList[i].Show(boxes[i].time, i < reached, i == reached);
    }

    private static Color Tint(bool isMet) => isMet ? Color.White : new(1, 0.36f, 0.36f);

    private void ShowPrice()
    {
        var (tickets, sweeps, price) = (ProbabilityDropMgr.Held(SeasonPrice.Ticket), ProbabilityDropMgr.Held(SeasonPrice.MopUpTicket), Price);
        (challengeText.text, mopUpText.text) = (Common.ConvertIntToString(tickets), Common.ConvertIntToString(sweeps));
        (challengeTicketGroupGo.On, freeGo.On) = (price > 0, price == 0);
        challengeText_down.text = $"{price}";
        challengeText_down.color = Tint(tickets >= price);
        mopUpText_down.color = Tint(sweeps > 0);
        // Grey is only the look: the button still takes the press, and Btn_OnStartGameClick
        // refuses it by the same comparison.
        startGameImage.grey = tickets < price;
        mopUpGroupGo.On = Data.snRecord.isPass;
        (selectMopUpGo.On, unselectMopUpGo.On) = (isSelectMopUp, !isSelectMopUp);
    }
}
