namespace Tovik.Game;

/// <summary>Lists the challenges of the stages that are passed. It opens at the first that is not won.</summary>
public sealed class UIChallengePanel : Component
{
    private const int NextText = 9010039;

    public Template itemGo = null!;
    public Column groupTrans = null!;
    public ScrollView scroll = null!;

    /// <summary>The end of the list, which says where the next one waits.</summary>
    public Node lockedGo = null!;
    public Text lockedText = null!;

    private readonly List<UIChallengeItem> itemList = [];

    protected override void OnEnable()
    {
        EventManager.Instance.OnTopShowRefreshEvent.Raise(Enums.TopResourcesType.HighTalent);
        LanguageMgr.Instance.RefreshTextEvent += CreateStageItem;
        CreateStageItem();
        // Who comes back from a run finds the list where he left it.
        if (RunGate.Instance is { IsBusy: true })
            return;
        groupTrans.Arrange();
        var next = itemList.Find(item => !item.IsWon);
        scroll.Value = next == null ? 0 : (itemList[0].Node.Area!.Middle.Y - next.Node.Area!.Middle.Y) / Math.Max(1, scroll.Range);
    }

    protected override void OnDisable() => LanguageMgr.Instance.RefreshTextEvent -= CreateStageItem;

    public void CreateStageItem()
    {
        var all = ConfigAssetsMgr.Instance._stageConfig.Rows.Where(stage => stage.isHaveChallenge).ToList();
        var passed = all.Count(stage => PlayerDataMgr.Instance.IsPassed(stage.stageId));
        while (itemList.Count < passed)
        {
            var index = itemList.Count;
            itemList.Add(itemGo.Make(groupTrans.Node).Get<UIChallengeItem>()!);
            itemList[index].SetInfo(all[index].stageId, index + 1);
        }
        foreach (var item in itemList)
            item.InitData();
        lockedGo.Index = groupTrans.Node.Children.Count;
        if (lockedGo.On = passed < all.Count)
            lockedText.text = LanguageMgr.Format(NextText, all[passed].chapterId);
    }

    public void Btn_OnCloseClick()
    {
        EventManager.Instance.OnTopShowRefreshEvent.Raise(Enums.TopResourcesType.Power);
        Node.On = false;
    }
}
