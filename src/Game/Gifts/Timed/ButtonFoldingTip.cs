using System.Numerics;

namespace Tovik.Game;

/// <summary>Unfolds a button for each timed gift, beside the menu's button that was pressed: its argument.</summary>
public sealed class ButtonFoldingTip : UIScreen<Node>
{
    public Node timeGiftGroup = null!;
    public Node gridGo = null!;
    public Vector2 stepVec = new(108, 0);

    /// <summary>By how much the bubble is larger than its buttons.</summary>
    public Vector2 margin;
    public List<UITimeGiftBtn> timeGiftList = [];

    private Vector2 from;

    public void RefreshTimeGiftBtn()
    {
        foreach (var button in timeGiftList)
            button.Refresh();
        gridGo.Get<Layout>()!.Arrange();
        timeGiftGroup.Area!.Size = gridGo.Area!.Extent + margin;
        Bubbles.Put(timeGiftGroup, from + stepVec);
        if (!timeGiftList.Exists(button => button.Node.On))
            Btn_OnCloseClick();
    }

    public void Btn_OnCloseClick() => Node.On = false;

    protected override void SetParams(Node button)
    {
        from = UIDynamicEffectMgr.Instance.UIAnchoredPositionChange(button);
        ShopDataMgr.Instance.IsTimeGiftNew = false;
        ShopDataMgr.Instance.CheckTimeGiftData();
    }

    protected override void OnEnable() => ShopDataMgr.Instance.OnTimeGiftRefreshAction += RefreshTimeGiftBtn;

    protected override void OnDisable() => ShopDataMgr.Instance.OnTimeGiftRefreshAction -= RefreshTimeGiftBtn;
}
