/*
 * Draws the spend board straight from the manager's pData, of which it keeps no copy. OnEnable
 * subscribes Refresh to changes of the board and of the language, then draws once; OnDisable ends
 * both subscriptions. A click on the box starts a claim whose callback is TakeBox, and that raises
 * the board's event, so the picture comes back through Refresh. Lines of places and rewards are
 * made when first needed and filled anew afterwards.
 */
namespace Tovik.Game;

/// <summary>The spend board: its places, what each brings, and the box of the day.</summary>
public sealed class PaidLeaderboardDlg : Component
{
    private const int NoPlaceText = 7030004;
    private const int Podium = 3;
    private static readonly int[] AboutTexts = [7030006, 7030007, 7030008, 7030009];

    /// <summary>The places and the rewards, and what is shown on the tab of the open page.</summary>
    public List<Node> rankingAndReward = [];
    public List<Node> selectObjList = [];

    /// <summary>The first three.</summary>
    public List<RankingItem> rankingItemThreeList = [];
    public Node rankingItemContent = null!;
    public Template rankingItem = null!;
    public Node rewardItemContent = null!;
    public Template rewardItem = null!;

    public Text myRankText = null!;
    public Text myScoreText = null!;
    public UICountdown timeText = null!;

    /// <summary>Today's box.</summary>
    public Image boxIcon = null!;
    public Node boxRed = null!;

    public Node paidLeaderboardTip = null!;
    public Text desText = null!;

    private readonly List<RankingItem> rankingItemList = [];
    private readonly List<RewardItem> rewardItemList = [];

    private static PaidLeaderboardMgr Data => PaidLeaderboardMgr.Instance;

    /// <summary>
    /// Both lists are walked by one index, so each page needs its tab at the same position. A
    /// number that fits no page switches them all off.
    /// </summary>
    public void SelectPage(int page)
    {
        for (var i = 0; i < rankingAndReward.Count; i++)
            rankingAndReward[i].On = selectObjList[i].On = i == page;
    }

    public void Btn_OnBoxClick()
    {
        // TakeBox sets the status to 1, after which another click does nothing.
        if (Data.pData.pickupStatus == 0)
            Claims.Take(this, ServerSystem.GetPaidLeaderboardBox(), "PayRanking", _ => Data.TakeBox());
    }

    public void Btn_OnTipClick(int isShown) => paidLeaderboardTip.On = isShown == 1;

    public void Btn_OnCloseClick() => Get<NewUIDlg>()!.Hide();

    protected override void OnEnable()
    {
        Data.OnBoardChange += Refresh;
        LanguageMgr.Instance.RefreshTextEvent += Refresh;
        paidLeaderboardTip.On = false;
        SelectPage(0);
        Refresh();
    }

    protected override void OnDisable()
    {
        Data.OnBoardChange -= Refresh;
        LanguageMgr.Instance.RefreshTextEvent -= Refresh;
    }

    private void Refresh()
    {
        var board = Data.pData;
        // The board's end is by the server's clock, so it goes through OnDevice before the
        // countdown gets it. The callback asks for the board anew.
        timeText.Until(GeneralActivityControl.Instance.OnDevice(board.end), () => Loads.Instance.FetchAgain(Op.GetPaidLeaderboardData));
        myRankText.text = board.playerRanking > 0 ? $"{board.playerRanking}" : LanguageMgr.GetMessageByTextId(NoPlaceText);
        myScoreText.text = Price.Written(board.playerScore);
        boxIcon.grey = board.pickupStatus != 0;
        boxRed.On = board.pickupStatus == 0;
        // Looked up again at each refresh, so that the words follow a change of language.
        desText.text = string.Join("\n\n", AboutTexts.Select(LanguageMgr.GetMessageByTextId));
        CreateRankingItem(board.playersRanking);
        CreateRewardItemItem();
    }

    private void CreateRankingItem(List<PlayersRanking> places)
    {
        for (var i = 0; i < places.Count; i++)
        {
            if (i >= Podium && i - Podium == rankingItemList.Count)
                rankingItemList.Add(rankingItem.Make(rankingItemContent).Get<RankingItem>()!);
            (i < Podium ? rankingItemThreeList[i] : rankingItemList[i - Podium]).Init(places[i]);
        }
    }

    private void CreateRewardItemItem()
    {
        foreach (var (i, band) in ConfigAssetsMgr.Instance.payRankingConfig.lists.Index())
        {
            if (i == rewardItemList.Count)
                rewardItemList.Add(rewardItem.Make(rewardItemContent).Get<RewardItem>()!);
            // A band of one place is written "1", a wider one "4~10". RewardItem picks the medal
            // by comparing this very text, so its form matters there.
            rewardItemList[i].Init(new()
            {
                index = band.First == band.Last ? $"{band.First}" : $"{band.First}~{band.Last}",
                score = $">{Price.Written(band.f_require)}",
                pLReward2InfoList = band.payRankingRewardList.ConvertAll(reward => new PLRewardInfo.PLReward2Info { id = reward.id, rewardNum = reward.num }),
            });
        }
    }
}
