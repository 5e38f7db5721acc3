/*
 * Mirrors the daily raffle that the server last told. LoadingData replaces the whole record and
 * raises both events; the two Click methods only note a draw that was answered and raise nothing,
 * so their caller refreshes its own view.
 */
namespace Tovik.Game;

// The daily raffle.
public sealed partial class RaffleDataMgr
{
    public RaffleRecord raRecord = new();

    /// <summary>It was loaded anew.</summary>
    public event Action? OnRaffleRefreshAction;

    public bool IsRaffleOpen => raRecord.Ends > World.Current.Clock.Utc();

    public bool IsAllWon => raRecord.getList.Count >= Tables._RaffleConfig.GetMaxLevel();

    public bool CheckDailyRaffleRedPoint() => IsRaffleOpen && !raRecord.isVideoGet && !IsAllWon;

    public void LoadingData(DailyRaffleReply reply)
    {
        // The time left counts from now: a cdTime of 3600 keeps the raffle open for an hour.
        raRecord = new()
        {
            cdTime = reply.verbTime,
            dateTime = World.Current.Clock.Utc(),
            getList = [.. reply.pickedIds],
            isVideoGet = reply.dailyPickup,
            diamondNum = reply.nextPickupCost,
        };
        OnRaffleRefreshAction.Raise();
        EventManager.Instance.OnMainRedPointRefreshEvent.Raise();
    }

    public void ClickRaffle_Video(int addId)
    {
        raRecord.isVideoGet = true;
        Win(addId);
    }

    /// <param name="diamondNum">What the next one costs.</param>
    public void ClickRaffle_Diamond(int addId, int diamondNum)
    {
        raRecord.diamondNum = diamondNum;
        Win(addId);
    }

    private void Win(int cell)
    {
        // IsAllWon goes by the length of this list, so a cell may stand in it only once.
        if (!raRecord.getList.Contains(cell))
            raRecord.getList.Add(cell);
    }
}
