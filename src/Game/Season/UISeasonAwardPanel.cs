namespace Tovik.Game;

/// <summary>What the end of the season brings: the reward of each league, and that of each place in it.</summary>
public sealed class UISeasonAwardPanel : Component
{
    public const int Leagues = 0;
    public const int Places = 1;

    private const int MyPlaceText = 7520014;
    private const int NoPlaceText = 7030004;

    /// <summary>The two pages, and what is shown on the tab of the open one.</summary>
    public List<Node> panelList = [];
    public List<Node> selectList = [];

    /// <summary>The highest league stands on top.</summary>
    public List<UISeasonAwardItem> resultList = [];
    public UICountdown cdText = null!;

    /// <summary>The leagues whose places can be looked at, from the first to the last, and what is shown on the open one.</summary>
    public List<Node> leagueList = [];
    public Node rankGroupTrans = null!;
    public Template rankItemGo = null!;
    public Text curRankText = null!;
    public Image leagueImage = null!;
    public Text leagueText = null!;

    private readonly List<UISeasonRankAwardItem> rankList = [];
    private int curSelectId;

    private static SeasonDataMgr Data => SeasonDataMgr.Instance;
    private static ConfigAssetsMgr Tables => ConfigAssetsMgr.Instance;

    public void InitData(int awardIndex)
    {
        Node.On = true;
        for (var i = 0; i < panelList.Count; i++)
            panelList[i].On = selectList[i].On = i == awardIndex;
        SelectPanel(Data.snRecord.danLv);
    }

    /// <summary>Shows the places of a league.</summary>
    public void SelectPanel(int danLv)
    {
        curSelectId = Math.Clamp(danLv, 1, leagueList.Count);
        Refresh();
    }

    public void Btn_OnCloseClick() => Node.On = false;

    protected override void OnEnable()
    {
        Data.OnSeasonChange += Refresh;
        LanguageMgr.Instance.RefreshTextEvent += Refresh;
    }

    protected override void OnDisable()
    {
        Data.OnSeasonChange -= Refresh;
        LanguageMgr.Instance.RefreshTextEvent -= Refresh;
    }

    private void Refresh()
    {
        cdText.Until(Data.snRecord.endTime);
        for (var i = 0; i < resultList.Count; i++)
            resultList[i].InitData(resultList.Count - i);
        for (var i = 0; i < leagueList.Count; i++)
            leagueList[i].On = i + 1 == curSelectId;
        var place = Data.snRecord.rankIndex;
        curRankText.text = LanguageMgr.GetMessageByTextId(MyPlaceText) + (place > 0 ? $"{place}" : LanguageMgr.GetMessageByTextId(NoPlaceText));
        SeasonModeDlg.ShowLeague(curSelectId, leagueImage, leagueText);
        CreateRank(Tables._SeasonRoundRewardConfig.GetInfoList(curSelectId));
    }

    private void CreateRank(List<SeasonRoundRewardInfo> bands)
    {
        while (rankList.Count < bands.Count)
            rankList.Add(rankItemGo.Make(rankGroupTrans).Get<UISeasonRankAwardItem>()!);
        for (var i = 0; i < rankList.Count; i++)
            if (rankList[i].Node.On = i < bands.Count)
                rankList[i].InitData(bands[i]);
    }
}
