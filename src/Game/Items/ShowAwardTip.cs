using System.Numerics;

namespace Tovik.Game;

/// <summary>Shows next to a box what is in it.</summary>
public sealed class ShowAwardTip : UIScreen<ScoreAwardClass>
{
    private const float Corner = 60;

    public Node loadRect = null!;

    /// <summary>Points at the box, also when the bubble had to move aside.</summary>
    public Node arrowGo = null!;
    public Template itemGo = null!;
    public Node groupTrans = null!;
    public Text titleText = null!;

    /// <summary>By how much the bubble is larger than its cells.</summary>
    public Vector2 margin;

    private readonly List<Node> itemList = [];

    protected override void SetParams(ScoreAwardClass box)
    {
        foreach (var item in itemList)
            item.Destroy();
        itemList.Clear();
        titleText.text = LanguageMgr.GetMessageByTextId(box.titleId);
        foreach (var item in box.itemList)
        {
            var cell = itemGo.Model.Copy(groupTrans, false);
            cell.Get<UIAwardItem>()!.InitData(item);
            cell.On = true;
            itemList.Add(cell);
        }
        groupTrans.Get<Layout>()!.Arrange();
        loadRect.Area!.Size = groupTrans.Area!.Extent + margin;
        var at = UIDynamicEffectMgr.Instance.UIAnchoredPositionChange(box.boxTrans);
        Bubbles.Put(loadRect, at);
        var (bubble, reach) = (loadRect.Area, Math.Max(0, loadRect.Area.Size.X / 2 - Corner));
        arrowGo.Area!.Offset = new(Math.Clamp(at.X - bubble.Offset.X, -reach, reach), 0);
        arrowGo.On = bubble.Offset.Y + bubble.Low.Y > at.Y;
    }

    public void Btn_OnCloseCLick() => Node.On = false;
}
