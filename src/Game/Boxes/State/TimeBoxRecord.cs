namespace Tovik.Game;

/// <summary>A box that the player holds. It is ready when its time is over, whoever asks.</summary>
public sealed class TimeBoxRecord
{
    public int boxId;
    public string boxInsId = "";

    /// <summary>A box is raised once at most.</summary>
    public int levellUpTimes;

    /// <summary>Null while it is locked.</summary>
    public DateTime? readyAt;

    public int state => readyAt is not { } moment ? BoxState.Locked : moment.IsPast() ? BoxState.Ready : BoxState.Unlocking;

    /// <summary>Null while it is locked.</summary>
    public double? SecondsLeft => readyAt is { } moment ? Math.Max(0, (moment - Moments.Now).TotalSeconds) : null;

    /// <summary>So many seconds it takes in all. VIP shortens them.</summary>
    public int Wait => Row.lockTime * (100 - VipDataMgr.Instance.GetVIPAddValue(BoxRules.ShorterWait)) / 100;

    /// <summary>How much of its wait is over.</summary>
    public float Ripeness => SecondsLeft is { } left ? Math.Max(0, 1 - (float)left / Wait) : 0;

    public PetBoxInfo Row => ConfigAssetsMgr.Instance._petBoxConfig[boxId];

    /// <summary>What it costs to open it now, before the discount of the privilege.</summary>
    public int FullPrice => Row.PriceAtOnce(SecondsLeft);

    /// <summary>The diamonds that are paid for it.</summary>
    public int Price => ConfigAssetsMgr.Instance.Discounted(FullPrice, BoxStageDataMgr.Instance.priRecord.isOpen);

    public static TimeBoxRecord Of(TimeBoxEntry entry)
    {
        var record = new TimeBoxRecord { boxInsId = entry.boxInsId };
        record.Take(entry);
        return record;
    }

    public void Take(TimeBoxEntry entry) =>
        (boxId, levellUpTimes, readyAt) = (entry.boxId, entry.lvUp, entry.state == BoxState.Locked ? null : Moments.In(entry.completeSeconds));
}
