namespace Tovik.Server;

/// <summary>One round of an activity, with its own counts, claims and purchases.</summary>
/// <param name="Index">Given once in an account, since later requests name nothing else.</param>
public sealed record ActivityRun(ActivationInfo Row, int Index, DateTimeOffset Begins, DateTimeOffset Ends)
{
    public int ActivityId => Row.activityId;

    public ActivityEntry ToEntry() => new(ActivityId, Begins.ToUnixTimeMilliseconds(), Ends.ToUnixTimeMilliseconds(), Index);
}
