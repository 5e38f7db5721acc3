/*
 * Marks one page of UIHeroShow as chosen or lit, and hands a press to the UIHeroShow above it.
 */
namespace Tovik.Game;

/// <summary>The tab for a hero's levels, or that for his grades.</summary>
public sealed class UIHeroEntryPageItem : Component
{
    /// <summary>
    /// UIHeroShow overwrites this with the tab's place in pageList plus one.
    /// </summary>
    public int curPageId = UIHeroShow.LevelPage;
    public Node selectGo = null!;
    public Node redPointGo = null!;

    public void Selected(int pageId) => selectGo.On = pageId == curPageId;

    public void RefreshRedPoint(int heroId) =>
        redPointGo.On = curPageId == UIHeroShow.LevelPage ? PlayerDataMgr.Instance.CheckHeroLevelUp(heroId) : PlayerDataMgr.Instance.CheckHeroGradeUp(heroId);

    public void Btn_OnSelectClick() => Node.Up<UIHeroShow>()!.Select(curPageId);
}
