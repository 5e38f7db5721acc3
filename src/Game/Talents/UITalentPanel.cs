namespace Tovik.Game;

/// <summary>The Talent tab: the talents, and the collection as its second page.</summary>
public sealed class UITalentPanel : Component, IPaged
{
    public const int TalentPage = 0;
    private const int NoPage = -1;

    public List<UITalentPageBtn> btnList = [];

    private int curPageId = NoPage;

    public void SelectPage(int page)
    {
        if (page == curPageId)
            return;
        curPageId = page;
        foreach (var button in btnList)
            button.Select(page);
    }

    protected override void OnWake()
    {
        for (var i = 0; i < btnList.Count; i++)
            btnList[i].pageId = i;
    }

    protected override void OnEnable() => SelectPage(TalentPage);

    // Else the collection would open for a moment when the tab comes back, and announce what is new.
    protected override void OnDisable() => SelectPage(NoPage);
}
