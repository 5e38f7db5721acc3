namespace Tovik.Game;

/// <summary>A prize on the ring of the daily raffle.</summary>
public sealed class UIRaffleItem : RingLamp
{
    public UIAwardItem cell = null!;

    /// <summary>Lies over what was won.</summary>
    public Node cancelGo = null!;

    private int index;

    public void InitData(int id, List<Picture> spList)
    {
        index = id;
        var row = ConfigAssetsMgr.Instance._RaffleConfig.GetInfo(id)!;
        cell.InitData(new() { itemId = row.itemId, number = row.itemNum });
        cell.loadImage.picture = spList[row.loadId - 1];
        InitRefresh();
    }

    public void InitRefresh()
    {
        HideAll();
        cancelGo.On = RaffleDataMgr.Instance.raRecord.getList.Contains(index);
    }
}
