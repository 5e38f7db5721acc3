/*
 * Runs the board screen: its buttons, its opening and closing, its frame loop and the redrawing of
 * its figures. OnEnable subscribes RefreshScore to the data manager's change event, restores the
 * saved tiles and fetches the server's state; OnDisable unsubscribes. OnFrame turns key steps into
 * CubeSlide and then advances the slide. Tiles and saves live in AppData, while energy and claims
 * come through Data.
 */
namespace Tovik.Game;

/// <summary>The number board: a game of its own in which creatures grow from an egg to a dragon.</summary>
public sealed partial class MiniGames2048Dlg : Component
{
    private const int TodayText = 9657005;
    private const int EnergyText = 9657021;

    public UICountingText onTheSpotScore = null!;
    public Text todayScoreText = null!;
    public TargetFive2048 targets = null!;
    public Node redPoint_Gift = null!;
    public Node redPoint_Task = null!;
    public Node noPowiTip = null!;
    public Node gameOver = null!;
    public Node restartPanel = null!;
    public Node mesPanelGo = null!;
    public Text noPowText = null!;

    /// <summary>Uses a refill, if he has one.</summary>
    public Node refillGo = null!;

    private static MiniGames2048DataMgr Data => MiniGames2048DataMgr.Instance;

    /// <summary>1 shows what the game is about, anything else closes that.</summary>
    public void Btn_OnMesActiveClick(int id) => mesPanelGo.On = id == 1;

    public void Btn_OnTaskClick() => UIMgr.Instance.ShowDlg(UIDlgId.MiniGames2048TaskDlg);

    public void Btn_OnShopClick()
    {
        noPowiTip.On = false;
        UIMgr.Instance.ShowDlg(UIDlgId.MiniGames2048ShopDlg);
    }

    public void Btn_OnCloseClick()
    {
        // Settles a slide under way, so that its new tile is saved and its move reported before
        // the board is hidden.
        FinishMove();
        Get<AbstractUIPopup>()!.Hide();
        EventManager.Instance.OnMainRedPointRefreshEvent.Raise();
    }

    public void Btn_OnShowPowTipClick() => noPowiTip.On = true;

    public void Btn_OnClosePanelClick() => CloseAll();

    public void Btn_OnAskRestartClick() => restartPanel.On = true;

    public void Btn_OnRestartClick()
    {
        CloseAll();
        // Must precede BeginBoard: the pending move is then reported under the old board's number,
        // and its points can't be added to the new board's score.
        FinishMove();
        Data.BeginBoard();
        Deal();
        RefreshScore();
    }

    protected override void OnEnable()
    {
        BoardDay.TheNextDay();
        noPowText.text = LanguageMgr.Format(EnergyText, Data.Energy.Portion);
        Data.OnGetRewardRefreshAction += RefreshScore;
        CloseAll();
        // Also gives pooled tiles their full colour back, which Init leaves untouched.
        ShowOrHideSelect_BG(SkillType.No);
        StartRNList();
        RefreshScore();
        Loads.Instance.Fetch(Op.Get2048Data);
    }

    protected override void OnDisable() => Data.OnGetRewardRefreshAction -= RefreshScore;

    protected override void OnFrame()
    {
        if (IsOnTop)
        {
            World.Current.Keys.TakeStick();
            if (World.Current.Keys.Step is var step && step != default)
                CubeSlide(Touch2048.Toward(step));
        }
        // Outside the check above, so a slide still runs to its end when something covers the
        // board.
        Slide();
    }

    private void CloseAll() => noPowiTip.On = gameOver.On = restartPanel.On = mesPanelGo.On = false;

    /// <summary>Midnight takes the board under his eyes.</summary>
    private void BeginDay()
    {
        // Comes first because ShowOrHideSelect_BG calls FinishMove: a slide still pending there
        // would save the old tiles, which StartRNList would then load.
        Clear();
        Data.BeginBoard();
        CloseAll();
        ShowOrHideSelect_BG(SkillType.No);
        StartRNList();
    }

    private void RefreshScore()
    {
        if (BoardDay.TheNextDay())
            BeginDay();
        onTheSpotScore.Show(AppData.Instance.onTheSpotScore_2048);
        todayScoreText.text = LanguageMgr.Format(TodayText, Data.miniGames2048Data?.dayScore ?? 0);
        targets.Refresh();
        RefreshSkillNum();
        redPoint_Gift.On = Data.IsCheck2048RedPoint_Gift();
        // Only the two missions that have a tab in the task dialog count here.
        redPoint_Task.On = Data.IsCheck2048RedPoint_Task(BoardMission.Score) || Data.IsCheck2048RedPoint_Task(BoardMission.Tile);
    }
}
