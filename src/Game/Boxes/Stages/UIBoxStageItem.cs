namespace Tovik.Game;

/// <summary>A box stage as an island, with its stars and the box that it brings most often.</summary>
public sealed class UIBoxStageItem : Component
{
    public Island island = null!;
    public Image boxImage = null!;
    public Node lockedGo = null!;
    public Group canvasGroup = null!;

    /// <summary>A neighbour's stars are not seen.</summary>
    public Group starGroup = null!;
    public List<UIStarItem> starList = [];

    /// <summary>The island that is still to come.</summary>
    public Picture waitSp = null!;

    private int m_ChapterId;

    private static ConfigAssetsMgr Tables => ConfigAssetsMgr.Instance;

    private bool IsComingSoon => m_ChapterId > Tables._boxStageConfig.MaxChapterNum();

    private bool IsReached => !IsComingSoon && m_ChapterId <= BoxStageDataMgr.Instance.curStageId;

    public void InitData(int chapterId)
    {
        m_ChapterId = chapterId;
        Refresh();
    }

    public void Refresh()
    {
        lockedGo.On = !IsComingSoon && !IsReached;
        (starGroup.Node.On, boxImage.Node.On) = (!IsComingSoon, IsReached);
        if (IsComingSoon)
        {
            island.ShowBare(waitSp);
            return;
        }
        var stage = Tables._boxStageConfig[m_ChapterId];
        island.Show(stage, !IsReached);
        boxImage.picture = ItemFace.IconOf(Tables._probabilityConfig[stage.boxStageDropId].content.itemList.MaxBy(box => box.weight)!.itemId);
        for (var i = 0; i < starList.Count; i++)
            starList[i].SetActive(i < BoxStageDataMgr.Instance.GetStarNum(m_ChapterId));
    }

    /// <param name="distance">From the middle of the view, in pages.</param>
    public void OnValueChange(float distance)
    {
        var near = 1 - Math.Min(1, MathF.Abs(distance));
        canvasGroup.alpha = 0.5f + 0.5f * near;
        Node.Scale = new(0.75f + 0.25f * near);
        starGroup.alpha = near * near;
        // Beyond the neighbours there is nothing to draw.
        canvasGroup.Node.On = MathF.Abs(distance) < 2;
    }

    public void OnSetIndex(int index) => island.IsAlive = index + 1 == m_ChapterId && IsReached;
}
