namespace Tovik.Game;

/// <summary>A page of the carousel: a chapter's island, and below it its stages on a line.</summary>
public sealed class UIChapterItem : Component
{
    public Island island = null!;
    public Node lockedGo = null!;

    /// <summary>The light around the page in the middle.</summary>
    public Node effectGo = null!;
    public Group canvasGroup = null!;

    /// <summary>The line with its stages. A neighbour's is not seen.</summary>
    public Group unitGroup = null!;
    public List<UIChapterUnitItem> unitList = [];
    public Image fillImage = null!;

    /// <summary>The island that is still to come.</summary>
    public Picture waitSp = null!;

    private int m_ChapterId;
    private UILevelAtNormal m_Panel = null!;

    private static StageConfig Stages => ConfigAssetsMgr.Instance._stageConfig;

    private bool IsComingSoon => m_ChapterId > Stages.MaxChapterNum();

    public void InitData(int chapterId, UILevelAtNormal panel)
    {
        (m_ChapterId, m_Panel) = (chapterId, panel);
        Refresh();
    }

    public void Refresh()
    {
        var (stages, highest) = (Stages.GetInfoList(m_ChapterId), PlayerDataMgr.Instance.curChapterId);
        unitGroup.Node.On = !IsComingSoon && stages[0].stageId <= highest;
        lockedGo.On = !IsComingSoon && !unitGroup.Node.On;
        if (IsComingSoon)
        {
            island.ShowBare(waitSp);
            return;
        }
        for (var i = 0; i < unitList.Count; i++)
            unitList[i].InitData(stages[i].stageId, this);
        fillImage.fill = (highest - stages[0].stageId) / (unitList.Count - 1f);
        Mark(Math.Clamp(highest, stages[0].stageId, stages[^1].stageId));
    }

    public void RefreshChests()
    {
        // It may have opened while the menu stands, by a late result or on another device.
        if (lockedGo.On)
            Refresh();
        else if (unitGroup.Node.On)
            foreach (var unit in unitList)
                unit.Refresh();
    }

    public void SelectStage(int stageId)
    {
        if (!IsComingSoon)
            Mark(stageId);
        m_Panel.StageInfoShow(stageId);
    }

    /// <param name="distance">From the middle of the view, in pages.</param>
    public void OnValueChange(float distance)
    {
        var near = 1 - Math.Min(1, MathF.Abs(distance));
        canvasGroup.alpha = 0.5f + 0.5f * near;
        Node.Scale = new(0.75f + 0.25f * near);
        unitGroup.alpha = near * near;
        // Beyond the neighbours there is nothing to draw.
        island.Node.On = MathF.Abs(distance) < 2;
    }

    public void OnSetIndex(int index)
    {
        unitGroup.touch = index + 1 == m_ChapterId;
        island.IsAlive = effectGo.On = unitGroup.touch && unitGroup.Node.On;
    }

    private void Mark(int stageId)
    {
        island.Show(Stages[stageId], lockedGo.On);
        foreach (var unit in unitList)
            unit.Select(stageId);
    }
}
