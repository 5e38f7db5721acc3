namespace Tovik.Game;

/// <summary>A prize on the ring of the ticket raffle, with what is left of it.</summary>
public sealed class UINewRaffleItem : RingLamp
{
    private const int LeftText = 6000027;

    public UIAwardItem cell = null!;
    public Text timesText = null!;

    /// <summary>Lies over what is sold out.</summary>
    public Node cancelGo = null!;

    private NewRaffleInfo row = new();

    public bool IsJackpot => row.IsJackpot;

    public void InitData(int id, int roundId, List<Picture> spList)
    {
        row = ConfigAssetsMgr.Instance._NewRaffleConfig.GetInfo(roundId, id)!;
        cell.InitData(new() { itemId = row.award.itemId, number = row.award.number });
        cell.loadImage.picture = spList[row.loadId - 1];
        InitRefresh();
    }

    public void InitRefresh()
    {
        HideAll();
        var data = RaffleDataMgr.Instance;
        var left = data.newRafRecord.isFinish ? 0 : Math.Max(0, row.number - data.GetCurRaffleTimes(row.unitIndex));
        cancelGo.On = left == 0;
        timesText.text = LanguageMgr.Format(LeftText, left);
    }
}
