/*
 * Draws the hero, the worn slots, the bag and the merge red point from the rune data. InitData
 * redraws all of it, on enabling and after each rune refresh, so the parts do not drift apart.
 */
namespace Tovik.Game;

/// <summary>The rune page of the role panel: six slots around the hero, and the runes that are not worn.</summary>
public sealed class UIRunePanel : Component
{
    public UIRoleGroup roleGroup = null!;
    public List<UIRuneWearItem> wearList = [];
    public CellList runeList = null!;
    public Node runeComposeRedPoint = null!;

    private static RuneDataMgr Runes => RuneDataMgr.Instance;

    public void InitData()
    {
        RefreshRuneInfo();
        roleGroup.RefreshRoleInfo();
        wearList.ForEach(slot => slot.RefreshWearInfo());
        runeComposeRedPoint.On = Runes.CheckEveryOneComposeRune();
    }

    public void Btn_OnRuneComposeClick() => UIMgr.Instance.ShowDlg(UIDlgId.RuneCompose);

    protected override void OnEnable()
    {
        Runes.OnRefreshRuneAction += InitData;
        InitData();
        // Comes after the handler is attached and the held data is drawn, so the page is filled
        // meanwhile and a refresh raised later redraws it.
        Loads.Instance.Fetch(Op.GetRuneData);
    }

    protected override void OnDisable() => Runes.OnRefreshRuneAction -= InitData;

    private void RefreshRuneInfo()
    {
        var bag = RuneOrder.Sort(Runes.GetRuneDic().Values.Where(rune => rune.positionId == 0), EquipmentDataMgr.Instance.GetSortId());
        runeList.Show(bag.Count, (cell, i) => cell.Get<UIRuneItem>()!.InitData(bag[i].onlyId));
    }
}
