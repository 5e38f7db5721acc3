/*
 * Shows one round of the fund as a tab and hands a click on to the panel that owns it. InitData
 * binds the tab to its panel and round and must come before a click, because m_Panel is null until
 * then. RefreshShow moves the selection mark, while the shared red point event repaints badge and
 * lock as long as the tab is enabled.
 */
namespace Tovik.Game;

/// <summary>The tab of a round of the fund.</summary>
public sealed class UIFoundationRoundItem : Component
{
    private const int OpensText = 9620054;

    public Node selectGo = null!;
    public Node redPointGo = null!;
    public Node lockedGo = null!;
    public Image iconImage = null!;
    public Text levelText = null!;

    private UIFoundationPanel m_Panel = null!;
    private int m_RoundId = 1;

    private static ShopDataMgr Shop => ShopDataMgr.Instance;

    public void InitData(UIFoundationPanel panel, int roundId)
    {
        (m_Panel, m_RoundId) = (panel, roundId);
        var rows = ConfigAssetsMgr.Instance._foundationConfig.GetInfoList(roundId);
        // The label runs from the first row to the last, so the round needs at least one row.
        levelText.text = $"{rows[0].roleLv}-{rows[^1].roleLv}";
        RefreshRedPoint();
    }

    public void RefreshShow(int roundId)
    {
        selectGo.On = roundId == m_RoundId;
        RefreshRedPoint();
    }

    public void RefreshRedPoint()
    {
        redPointGo.On = Shop.CheckFoundationRedPoint(m_RoundId);
        lockedGo.On = iconImage.grey = !Shop.CheckFoundationRoundActive(m_RoundId);
    }

    public void BtnOnSelectClick()
    {
        // The missing pet chapter is named only for the round numbered FoundationConfig.Rounds;
        // otherwise the toast gives the level in row 0 of the round.
        if (Shop.CheckFoundationRoundActive(m_RoundId))
            m_Panel.SelectRoundId(m_RoundId);
        else if (m_RoundId == FoundationConfig.Rounds && !Unlocking.Passed(GameParam.UnLockChapter_Pet))
            Unlocking.SayLocked(GameParam.UnLockChapter_Pet);
        else
            Toast.Refuse(LanguageMgr.Format(OpensText, ConfigAssetsMgr.Instance._foundationConfig.GetInfo(m_RoundId, 0)!.roleLv));
    }

    protected override void OnEnable() => EventManager.Instance.OnMainRedPointRefreshEvent += RefreshRedPoint;

    protected override void OnDisable() => EventManager.Instance.OnMainRedPointRefreshEvent -= RefreshRedPoint;
}
