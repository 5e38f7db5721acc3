namespace Tovik.Game;

/// <summary>A chest that can be opened while its activity runs.</summary>
public sealed class ActivityBoxRecord
{
    public int index; // the round of the activity
    public int activityId;
    public DateTime time; // its end, in local time
}
