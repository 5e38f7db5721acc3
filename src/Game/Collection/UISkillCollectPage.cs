/*
 * Lists all weapons of the collection with their progress. Create makes the missing items,
 * repaints and sorts them, and runs again whenever the records are reloaded or the tip for new
 * skills is closed. The items call back into ShowDesHint for the one shared hint. While the page
 * is enabled it also follows the guide, which can stop the scrolling.
 */
using System.Numerics;

namespace Tovik.Game;

/// <summary>The book of all weapons. Those with a reward to claim stand on top.</summary>
public sealed class UISkillCollectPage : Component
{
    private const float HintAbove = 50;

    public ScrollView scrollView = null!;
    public Node groupTrans = null!;
    public Template itemGo = null!;
    public UISkillDesHint desHintGo = null!;
    public Image progressFill = null!;
    public Text progressText = null!;

    private readonly List<UISkillCollectItem> itemList = [];

    private static PlayerDataMgr Profile => PlayerDataMgr.Instance;

    public void Create()
    {
        // Table places count from 1, so this goes on after the items already made. A second call
        // adds none unless the table has grown.
        for (var index = itemList.Count + 1; index <= ConfigAssetsMgr.Instance._skillCollectConfig.GetMaxNum(); index++)
        {
            itemList.Add(itemGo.Make(groupTrans).Get<UISkillCollectItem>()!);
            itemList[^1].InitData(index);
        }
        for (var i = 0; i < itemList.Count; i++)
        {
            itemList[i].Refresh();
            // Back to the order of the table first, as otherwise items moved up by an earlier call
            // would stay there.
            itemList[i].Node.Index = i;
        }
        // The later call wins the top: weapons with a form to claim end up above those where only
        // the whole reward is ready.
        PutFirst(record => record.getState == CollectState.WholeReady);
        PutFirst(record => record.skillState == CollectState.Met || record.redSkillState == CollectState.Met);
        // Only the item now on top serves the guide step, so this has to follow the sorting. The
        // others get null, which clears a step from an earlier order.
        foreach (var item in itemList)
            item.normalForm.Get<UIGuideDriver>()!.Serve(item.Node.Index == 0 ? Enums.GuideStepEnum.Other_SkillRewardGet : null);
        groupTrans.Get<Column>()!.Arrange();
        scrollView.Value = 0;
        // The event reports only steps entered from now on, so the current one is applied here.
        SetGroupPos(NoviceGuideDataMgr.Instance.CurGuideStep);

        // Each weapon counts up to two, one for each form. With 10 weapons and 7 forms met the
        // text is 7/20 and the bar stands at 0.35.
        var met = itemList.Sum(item => (item.Record.skillState != CollectState.Locked ? 1 : 0) + (item.Record.redSkillState != CollectState.Locked ? 1 : 0));
        progressFill.fill = met / (2f * itemList.Count);
        progressText.text = $"{met}/{2 * itemList.Count}";
    }

    public void ShowDesHint(UIMgr.DescribeClassHigh dc)
    {
        desHintGo.Node.On = true;
        desHintGo.SetHint(dc);
        Bubbles.Put(desHintGo.loadRect, desHintGo.loadRect.Area!.Offset + new Vector2(0, HintAbove));
    }

    /// <summary>The list stands still while the guide points into it.</summary>
    public void SetGroupPos(Enums.GuideStepEnum step) => scrollView.scrolls = step != Enums.GuideStepEnum.Other_SkillRewardGet;

    protected override void OnEnable()
    {
        NoviceGuideDataMgr.Instance.OnGruideStepEnterAction += SetGroupPos;
        Profile.OnRefreshSkillColletDataAction += Create;
        Profile.OnCloseNewSkillCollectTipAction += Create;
        desHintGo.Node.On = false;
        Create();
        if (Profile.tobeSkillList.Count > 0)
            UIMgr.Instance.ShowTip(UITipId.NewSkillCollect);
    }

    protected override void OnDisable()
    {
        NoviceGuideDataMgr.Instance.OnGruideStepEnterAction -= SetGroupPos;
        Profile.OnRefreshSkillColletDataAction -= Create;
        Profile.OnCloseNewSkillCollectTipAction -= Create;
    }

    /// <summary>
    /// Each match goes to the very top, so several end up in reverse: of 1, 2, 3 with 1 and 3 due,
    /// the order becomes 3, 1, 2.
    /// </summary>
    private void PutFirst(Predicate<SkillCollectRecord> isDue)
    {
        foreach (var item in itemList)
            if (isDue(item.Record))
                item.Node.Index = 0;
    }
}
