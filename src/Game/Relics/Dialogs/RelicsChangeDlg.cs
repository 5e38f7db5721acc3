/*
 * Lists the unworn, unlocked relics that fit one slot, below the relic now worn there. SetParams
 * opens it for a slot, and CreateItem fills it, also when the relics change while it is open. The
 * choice itself is made in UIRelicsChangeItem, which calls CloseFor after the server's answer.
 */
namespace Tovik.Game;

/// <summary>The relic in a slot, and those that could take its place.</summary>
public sealed class RelicsChangeDlg : UIScreen<string>
{
    private const float ShortList = 763;
    private const float LongList = 1080;

    public UIRelicsChangeItem curChangeItem = null!;
    public Template itemGo = null!;
    public Node groupTrans = null!;
    public ScrollView scrollRect = null!;
    public Node noneGo = null!;

    private readonly List<UIRelicsChangeItem> itemList = [];
    private int curSlotId;

    private static AltarDataMgr Altar => AltarDataMgr.Instance;

    public void CreateItem(int slotId, int relicsId)
    {
        curSlotId = slotId;
        // The assignment is meant: it shows or hides the worn relic's entry and decides whether to
        // fill it.
        if (curChangeItem.Node.On = relicsId > 0)
            curChangeItem.InitData(relicsId, true, slotId);
        scrollRect.Node.Area!.Size = scrollRect.Node.Area.Size with { Y = relicsId > 0 ? ShortList : LongList };

        // Relics worn in any slot are left out, so the current one is not offered twice.
        var fitting = ConfigAssetsMgr.Instance._RelicsConfig.GetIndexList(Altar.GetAltarSlotData(slotId).type)
            .FindAll(id => Altar.GetRelicsRecord(id) is { isUnlocked: true, slotId: 0 });
        // Entries are reused: the list grows to the longest need, and the loop below hides the
        // surplus. With five entries and three fitting relics, the last two are switched off.
        while (itemList.Count < fitting.Count)
            itemList.Add(itemGo.Make(groupTrans).Get<UIRelicsChangeItem>()!);
        for (var i = 0; i < itemList.Count; i++)
            if (itemList[i].Node.On = i < fitting.Count)
                itemList[i].InitData(fitting[i], false, slotId);
        noneGo.On = fitting.Count == 0;
    }

    /// <summary>A relic has gone into that slot. The dialog may show another one by now.</summary>
    public void CloseFor(int slotId)
    {
        if (slotId == curSlotId)
            Hide();
    }

    public void Btn_OnCloseClick() => Hide();

    /// <param name="argument">The slot and the relic in it, as in "101/81104" or "101/0".</param>
    protected override void SetParams(string argument)
    {
        var parts = Common.ParseCommaStringToInt(argument, '/');
        CreateItem(parts[0], parts[1]);
        // Scrolling back happens here and not in CreateItem, so a refresh leaves the scroll value
        // alone.
        scrollRect.Value = 0;
    }

    protected override void OnEnable() => Altar.OnRelicsRefreshAction += Refresh;

    protected override void OnDisable() => Altar.OnRelicsRefreshAction -= Refresh;

    private void Refresh() => CreateItem(curSlotId, Altar.GetOnWearUpRelicsId(curSlotId));
}
