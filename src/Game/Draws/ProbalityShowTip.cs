namespace Tovik.Game;

/// <summary>The odds of a draw: first what is sure, then each quality from the highest down with all that it can bring.</summary>
public sealed class ProbalityShowTip : UIScreen<ProbalityShowMes>
{
    public Node groupTrans = null!;
    public Template itemGo = null!;

    /// <summary>The row of what is sure.</summary>
    public Template regularItemGo = null!;
    public ScrollView scroll = null!;

    public void Btn_OnCloseClick() => Hide();

    protected override void SetParams(ProbalityShowMes draw)
    {
        foreach (var row in groupTrans.Children.ToArray())
            row.Destroy();
        if (draw.regularList.Count > 0)
            regularItemGo.Make(groupTrans).Get<UIProbalityShowItem>()!.InitRegularShow(draw.regularList);
        for (var quality = draw.showStrList.Count; quality > 0; quality--)
            if (draw.showStrList[quality - 1] is var rate and not "0")
                itemGo.Make(groupTrans).Get<UIProbalityShowItem>()!.InitData(quality, false, rate,
                    draw.pool.Where(item => (int)ConfigAssetsMgr.Instance._itemConfig[item.itemId].quality == quality));
        scroll.Value = 0;
    }
}
