/*
 * Keeps countdowns as records found by name, each holding its end as a time on the world's clock.
 * Regist opens a record or takes over the one of that name, OnFrame goes through the open ones
 * about once a second, and Tell reports the time left or ends the countdown. Remove only closes a
 * record, so the list never shrinks and a callback may call it during a pass.
 */
namespace Tovik.Core;

/// <summary>Named countdowns, told once a second of game time how long they have left.</summary>
public sealed class TimeUpdate : Component
{
    private readonly List<UpdateTimeRecord> updateList = [];
    private double cdTime;

    public static TimeUpdate Instance => Global.Lasting<TimeUpdate>("TimeUpdate");

    private static double Now => World.Current.Clock.Now;

    protected override void OnWake() => cdTime = Now;

    public void Regist(string updateName, double seconds, Action<double>? perSecondAction, Action? endAction)
    {
        var record = updateList.Find(r => r.updateName == updateName);
        if (record == null)
            updateList.Add(record = new(updateName));
        record.isOpen = true;
        record.timeStamp = Now + seconds;
        record.perSecondAction = perSecondAction;
        record.endAction = endAction;
        perSecondAction?.Invoke(seconds);
    }

    public void Remove(string updateName)
    {
        if (updateList.Find(r => r.updateName == updateName) is { } record)
            record.isOpen = false;
    }

    protected override void OnFrame()
    {
        if (Now < cdTime + 1)
            return;
        // Counts on from this pass, so one long frame brings a single pass and not several to
        // catch up.
        cdTime = Now;
        // Callbacks may register more, which are then told in the same pass.
        for (var i = 0; i < updateList.Count; i++)
        {
            var record = updateList[i];
            if (!record.isOpen)
                continue;
            try
            {
                record.Tell(cdTime);
            }
            catch (Exception error)
            {
                World.Current.Log.Failure(record.updateName, error);
            }
        }
    }

    private sealed class UpdateTimeRecord(string updateName)
    {
        public readonly string updateName = updateName;
        public bool isOpen;
        public double timeStamp;
        public Action<double>? perSecondAction;
        public Action? endAction;

        public void Tell(double now)
        {
            // With 3 seconds registered at 10 and passes at 10.4, 11.4, 12.4 and 13.4, it tells
            // 2.6, 1.6 and 0.6, then ends.
            if (timeStamp >= now)
            {
                perSecondAction?.Invoke(timeStamp - now);
                return;
            }
            // Closed first: the callback may start the same countdown again.
            isOpen = false;
            endAction?.Invoke();
        }
    }
}
