namespace Tovik.Game;

/// <summary>A chest that can be opened while its activity runs.</summary>
public sealed class ActivityBoxRecord
{
    public int index; // the round of the activity
    public int activityId;

    /// <summary>Its end, in universal time.</summary>
    public DateTime time => GeneralActivityControl.Instance.GetActivityEndTime(activityId);
}
