/*
 * Ties one button of the Talent tab to its page and red point. A click goes up to UITalentPanel,
 * which calls Select on each button in its list, so one page shows at a time. The red point
 * follows two events while the component is enabled.
 */
namespace Tovik.Game;

/// <summary>Leads to one of the two pages of the Talent tab.</summary>
public sealed class UITalentPageBtn : Component
{
    /// <summary>
    /// UITalentPanel overwrites this on waking with the button's place in btnList.
    /// </summary>
    public int pageId = 1;
    public Node selectGo = null!;
    public Node pageGo = null!;
    public Node redPointGo = null!;

    private static PlayerDataMgr Profile => PlayerDataMgr.Instance;

    public void Select(int index) => selectGo.On = pageGo.On = index == pageId;

    public void Btn_OnSelectClick()
    {
        Node.Up<UITalentPanel>()!.SelectPage(pageId);
        if (pageId == UITalentPanel.TalentPage)
            TalentGuide.PageChosen();
    }

    public void RefreshRedPoint() => redPointGo.On = pageId == UITalentPanel.TalentPage ? Profile.IsCheckTanlent() : Profile.IsCheckSkillCollectRedPoint();

    protected override void OnEnable()
    {
        Profile.OnRefrushTalentRedPoint += RefreshRedPoint;
        Markers.Instance.Refreshed += RefreshRedPoint;
        RefreshRedPoint();
    }

    protected override void OnDisable()
    {
        Profile.OnRefrushTalentRedPoint -= RefreshRedPoint;
        Markers.Instance.Refreshed -= RefreshRedPoint;
    }
}
