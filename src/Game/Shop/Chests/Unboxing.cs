namespace Tovik.Game;

/// <summary>The stage on which something bursts open: piece by piece or all at once, and at the end the whole list.</summary>
public sealed class Unboxing : Component
{
    public Reveal reveal = null!;

    /// <summary>One piece after the other, and then all of them.</summary>
    public Node openBoxPanel = null!;
    public Node showPanel = null!;
    public Node groupTrans = null!;
    public Template itemGo = null!;
    public Node progressGo = null!;
    public Text progressText = null!;
    public Node skipBtnGo = null!;
    public Node continueBtnGo = null!;

    /// <summary>A tap anywhere. Once all has been seen it must not stand in the way of keys.</summary>
    public Button goOn = null!;

    private readonly TapLock tapLock = new();
    private CellRow cells = null!;
    private List<PropItem> items = [];
    private bool isList;
    private int shown;

    /// <summary>Called when all has been seen; null from then on.</summary>
    private Action? end;
    private bool isShown;

    /// <param name="boxId">What it looks like.</param>
    /// <param name="won">In the order in which it comes out.</param>
    /// <param name="asList">There is a list at the end.</param>
    /// <param name="ended">All has been seen.</param>
    public void Begin(int boxId, List<PropItem> won, bool asList, Action ended)
    {
        items = won;
        isList = asList;
        end = ended;
        shown = 0;
        StopRoutines();
        cells.Clear();
        foreach (var item in won)
        {
            var cell = cells.Add(itemGo).Get<UIAwardItem>()!;
            cell.InitData(item);
            cell.EquipmentBodyInit();
        }
        (openBoxPanel.On, showPanel.On, goOn.usable) = (true, false, true);
        reveal.SetDown(boxId);
        if (won.Count > 0)
            ShowItemInfo();
        else
            Btn_OnSkipClick();
    }

    public void Btn_OnContinueClick()
    {
        if (!isShown || tapLock.Holds || end == null)
            return;
        if (++shown < items.Count)
            ShowItemInfo();
        else
            Btn_OnSkipClick();
    }

    public void Btn_OnSkipClick()
    {
        (openBoxPanel.On, showPanel.On) = (false, true);
        skipBtnGo.On = progressGo.On = continueBtnGo.On = false;
        cells.Show();
        Finish();
    }

    protected override void OnWake() => cells = new(this, groupTrans);

    private void ShowItemInfo()
    {
        isShown = continueBtnGo.On = false;
        skipBtnGo.On = progressGo.On = isList;
        progressText.text = $"{shown + 1}/{items.Count}";
        reveal.Bring(items[shown], () =>
        {
            isShown = true;
            tapLock.Begin();
            continueBtnGo.On = isList;
            if (!isList)
                Finish();
        });
    }

    private void Finish()
    {
        var ended = end;
        (end, goOn.usable) = (null, false);
        ended?.Invoke();
    }
}
