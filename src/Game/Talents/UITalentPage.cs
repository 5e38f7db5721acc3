using System.Numerics;

namespace Tovik.Game;

/// <summary>The path of the talents. A level's row is made when it first comes into view, and is off while it is out of it.</summary>
public sealed class UITalentPage : Component
{
    /// <summary>From one level to the next.</summary>
    public const float Step = 432;

    /// <summary>Below the first level and above the last one.</summary>
    private const float Margin = 230;

    public ScrollView scrollView = null!;
    public Node groupTrans = null!;
    public Template itemGo = null!;
    public UITalentShow talentTips = null!;
    public UITalentJourney journey = null!;

    private UITalentItem?[] itemList = [];

    /// <summary>How many levels the longest path of each row reaches down.</summary>
    private int[] levelsDown = [];
    private (float Low, float High) shown;

    private static TalentConfig Config => ConfigAssetsMgr.Instance._talentConfig;

    private float ViewHeight => scrollView.Node.Area!.Extent.Y;

    /// <summary>The part of the path that is in view, measured from its foot.</summary>
    private (float Low, float High) View
    {
        get
        {
            var top = groupTrans.Area!.Extent.Y - groupTrans.Area.Offset.Y;
            return (top - ViewHeight, top);
        }
    }

    /// <summary>Puts the level of the newest talent in the middle, as far as the ends of the path allow.</summary>
    public void SetContentPosition()
    {
        var level = Config.GetInfo(PlayerDataMgr.Instance.GetMaxViceTalent())?.levelLimit ?? 1;
        scrollView.Value = scrollView.Range > 0 ? 1 - (HeightOf(level) - ViewHeight / 2) / scrollView.Range : 0;
        ShowRows();
    }

    public void OnRefreshRedPoint()
    {
        foreach (var row in itemList)
            if (row is { Running: true })
                row.RefreshRedPoint();
    }

    public void SetTalentTips(UITalentButton button) => talentTips.Show(button);

    public void Btn_OnCloseTalentTipsClick() => talentTips.Node.On = false;

    protected override void OnWake()
    {
        itemList = new UITalentItem?[Config.GetMaxInfoLevel()];
        levelsDown = [.. itemList.Select(_ => 1)];
        foreach (var talent in Config.Rows)
            levelsDown[talent.levelLimit - 1] = Math.Max(levelsDown[talent.levelLimit - 1], Config.LevelsSinceLast(talent));
        groupTrans.Area!.Size = groupTrans.Area.Size with { Y = HeightOf(itemList.Length) + Margin };
    }

    protected override void OnEnable()
    {
        Markers.Instance.Refreshed += OnRefreshRedPoint;
        SetContentPosition();
    }

    protected override void OnDisable()
    {
        Markers.Instance.Refreshed -= OnRefreshRedPoint;
        Btn_OnCloseTalentTipsClick();
    }

    protected override void OnLateFrame()
    {
        scrollView.scrolls = !TalentGuide.IsLeading;
        if (View != shown)
            ShowRows();
    }

    private static float HeightOf(int level) => Margin + (level - 1) * Step;

    private void ShowRows()
    {
        shown = View;
        talentTips.Follow();
        journey.Show((shown.Low + shown.High) / 2 - Margin);
        for (var level = 1; level <= itemList.Length; level++)
        {
            var height = HeightOf(level);
            var isSeen = height + Step > shown.Low && height - levelsDown[level - 1] * Step < shown.High;
            if (isSeen)
                itemList[level - 1] ??= CreateItem(level);
            itemList[level - 1]?.Node.On = isSeen;
        }
    }

    private UITalentItem CreateItem(int level)
    {
        var row = itemGo.Model.Copy(groupTrans, false);
        row.Area!.Offset = new Vector2(0, HeightOf(level));

        // Lower levels are drawn later, over the ends of the paths that come down to them.
        row.Index = itemList.Skip(level).Count(higher => higher != null);
        var item = row.Get<UITalentItem>()!;
        item.InitData(level);
        return item;
    }
}
