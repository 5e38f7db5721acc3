/*
 * Sets up its cells and fetches the card state anew each time it is enabled; closing switches the
 * page off first, then refreshes its module and invokes the dequeue action.
 */
namespace Tovik.Game;

/// <summary>The page of the month and week cards.</summary>
public sealed class UIMonthCardPanel : Component
{
    private const int RedPointModule = 3;

    public List<UIMonthCardItem> itemList = [];

    public void Btn_OnCloseClick()
    {
        Node.On = false;
        WindowNodeControl.Instance?.RefreshState([RedPointModule]);
        WindowNodeControl.Instance?.OnDequeueActionInvoke();
    }

    protected override void OnEnable()
    {
        foreach (var card in itemList)
            card.InitData("CardPanel");
        Loads.Instance.Fetch(Op.MonthCardStatue);
    }
}
