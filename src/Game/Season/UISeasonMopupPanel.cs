/*
 * Shows the score of a mop-up and its rewards, with items of the same id merged into one cell that
 * bears their sum.
 */
namespace Tovik.Game;

/// <summary>What a mop-up has brought.</summary>
public sealed class UISeasonMopupPanel : Component
{
    public Text scroeText = null!;
    public Node groupTrans = null!;
    public Template itemGo = null!;

    private CellRow itemList = null!;

    public void InitData(long scoreNum, List<PropItem> items)
    {
        // Must come first: a component wakes when it is first shown, and OnWake makes the itemList
        // used below.
        Node.On = true;
        scroeText.text = Common.ConvertLongToString(scoreNum);
        itemList.Clear();
        foreach (var item in UISeasonReward.Merged(items))
            itemList.Add(itemGo).Get<UIAwardItem>()!.InitData(item);
        itemList.Show();
    }

    public void Btn_OnCloseClick() => Node.On = false;

    protected override void OnWake() => itemList = new(this, groupTrans);
}
