/*
 * Fills a tip with one cell for each form in the player's list of new skills, each time it is
 * enabled. Closing empties that list, tells the listeners, and then either ends the visit or hands
 * over to the guide.
 */
namespace Tovik.Game;

/// <summary>Presents the skills that the collection gained since the last time.</summary>
public sealed class NewSkillCollectTip : Component
{
    private const Enums.GuideStepEnum GuideStep = Enums.GuideStepEnum.Other_SkillRewardGet;

    public Node groupTrans = null!;
    public Template itemGo = null!;

    private readonly TapLock tapLock = new();
    private CellRow cells = null!;

    protected override void OnWake() => cells = new(this, groupTrans);

    protected override void OnEnable()
    {
        tapLock.Begin();
        CreateItem();
    }

    public void CreateItem()
    {
        cells.Clear();
        foreach (var skill in PlayerDataMgr.Instance.tobeSkillList)
            cells.Add(itemGo).Get<UISkillCollectNewItem>()!.InitData(skill.id, skill.level);
        cells.Show();
    }

    public void Btn_OnCloseClick()
    {
        if (tapLock.Holds)
            return;
        Node.On = false;
        // Emptied before the listeners are told, because UISkillCollectPage opens this tip
        // whenever it is enabled with forms still in the list.
        PlayerDataMgr.Instance.ClearNewSkillLockedList();
        PlayerDataMgr.Instance.OnCloseNewSkillCollectTipAction.Raise();
        // Until this guide step is over, closing leads the player on to it instead of ending the
        // visit.
        if (NoviceGuideDataMgr.Instance.IsOverGuideStep(GuideStep))
            UIMenuBar.Instance?.EndVisit();
        else
            NoviceGuideDataMgr.Point(GuideStep);
    }
}
