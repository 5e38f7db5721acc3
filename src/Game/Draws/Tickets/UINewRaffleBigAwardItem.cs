namespace Tovik.Game;

/// <summary>A station of the ticket raffle: the jackpot of a round, won, ahead or the next one.</summary>
public sealed class UINewRaffleBigAwardItem : Component
{
    private const int JackpotText = 7040017;

    public Text titleText = null!;
    public UIAwardItem cell = null!;
    public Node getGo = null!;
    public Node lockedGo = null!;
    public Node activeGo = null!;

    /// <summary>Rises by so much to make room for the engine.</summary>
    public Node liftGo = null!;
    public float lift;

    /// <summary>Where the engine stands while this round is on.</summary>
    public Node stopGo = null!;

    public void Refresh(int round, NewRaffleRecord record, List<Picture> spList)
    {
        var row = ConfigAssetsMgr.Instance._NewRaffleConfig.GetBigInfo(round, 1)!;
        cell.InitData(new() { itemId = row.award.itemId, number = row.award.number });
        cell.loadImage.picture = spList[row.loadId - 1];
        titleText.text = LanguageMgr.Format(JackpotText, round);
        getGo.On = round < record.curRoundId || record.isFinish;
        lockedGo.On = round > record.curRoundId;
        activeGo.On = !getGo.On && !lockedGo.On;
        liftGo.Area!.Offset = new(0, activeGo.On ? lift : 0);
    }
}
