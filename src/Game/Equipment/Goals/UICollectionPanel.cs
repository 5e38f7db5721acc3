namespace Tovik.Game;

/// <summary>The goals of the equipment collection, first those that can be claimed.</summary>
public sealed class UICollectionPanel : Component
{
    public CellList list = null!;

    private List<int> order = [];

    public void Btn_OnCloseClick() => Node.On = false;

    protected override void OnEnable()
    {
        // Sorted only now: a row doesn't jump away from under the finger that claimed it.
        order = [.. ConfigAssetsMgr.Instance._collectionConfig.Keys.OrderBy(index => PlayerDataMgr.Instance.GetCollectionRecord(index).statue switch
        {
            AwardStatue.Claimable => 0,
            AwardStatue.NotReached => 1,
            _ => 2,
        })];
        EquipmentDataMgr.Instance.OnRefreshEquipmentAction += Refresh;
        list.ToTop();
        Refresh();
    }

    protected override void OnDisable() => EquipmentDataMgr.Instance.OnRefreshEquipmentAction -= Refresh;

    private void Refresh() => list.Show(order.Count, (row, i) => row.Get<UICollectionItem>()!.InitData(order[i]));
}
