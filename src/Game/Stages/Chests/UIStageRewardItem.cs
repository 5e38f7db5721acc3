namespace Tovik.Game;

/// <summary>A stop on the path of the reward list.</summary>
public sealed class UIStageRewardItem : Component
{
    private const int MinutesText = 1014017;
    private const int PassText = 1014019;
    private const float CellSize = 104;

    /// <summary>So many cells fit a line. A richer chest has two lines of smaller ones, so that all of it is seen at once.</summary>
    private const int OneLine = 7;
    private const float SmallCellSize = 84;

    public Text chapterText = null!;
    public Text timeText = null!;
    public Text unitText = null!;
    public Image chapterImage = null!;
    public Node getBtnGo = null!;
    public Node usedGetGo = null!;
    public Node notReachedGo = null!;
    public Template awardItem = null!;
    public Node awardGroup = null!;

    /// <summary>The path to the next row, and its light.</summary>
    public Node barLoadGo = null!;
    public Node barLightingGo = null!;

    /// <summary>All that marks how far the player has come.</summary>
    public List<Node> selectGo = [];

    private int m_Index;

    private StageRewardInfo Row => ConfigAssetsMgr.Instance._stageRewardConfig[m_Index];

    public void InitData(int index, bool isLast) => (m_Index, barLoadGo.On) = (index, !isLast);

    /// <summary>Its cells are made when it first comes into view: all rows together have hundreds.</summary>
    public void ShowAwards()
    {
        if (awardGroup.Children.Count > 0)
            return;
        var size = Row.passAward.Count > OneLine ? SmallCellSize : Math.Min(CellSize, awardGroup.Area!.Extent.X / Row.passAward.Count);
        awardGroup.Get<Grid>()!.cell = new(size);
        awardItem.Fill(awardGroup, Row.passAward, size);
    }

    public void Refresh()
    {
        var (tables, profile) = (ConfigAssetsMgr.Instance, PlayerDataMgr.Instance);
        var (stage, statue, reach) = (tables._stageConfig[Row.chapterId], profile.JudgeStageAwardStatue(m_Index), profile.GetMaxReachIndex());
        (chapterText.text, unitText.text) = (StageText.WithPlace(stage), StageText.Number(stage));
        timeText.text = Row.type == StageRewardInfo.BySurviving ? Row.timeCondition / 60 + LanguageMgr.GetMessageByTextId(MinutesText) : LanguageMgr.GetMessageByTextId(PassText);
        (chapterImage.picture, chapterImage.grey) = (tables._chapterIconConfig.GetSprite(stage.iconName), reach < m_Index);
        (usedGetGo.On, getBtnGo.On, notReachedGo.On) = (statue == AwardStatue.Claimed, statue == AwardStatue.Claimable, statue == AwardStatue.NotReached);
        barLightingGo.On = m_Index < reach;
        foreach (var mark in selectGo)
            mark.On = m_Index == reach;
    }

    public void Btn_OnGetRewardClick() => ChestClaims.OfStage(this, m_Index, Refresh);
}
