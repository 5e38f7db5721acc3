namespace Tovik.Core;

/// <summary>One-shot countdowns by name. Their owner drives them, so they stand still whenever he does.</summary>
public sealed class Timers
{
    private readonly List<TimerItem> timerList = [];

    /// <summary>Starts a countdown, or starts it again.</summary>
    public void Start(string name, float time, Action? cb)
    {
        var timer = Find(name);
        if (timer == null)
            timerList.Add(timer = new(name));
        (timer.isOpen, timer.m_Cd, timer.cb) = (true, time, cb);
    }

    /// <summary>Ends a countdown without its call.</summary>
    public void End(string name) => Find(name)?.isOpen = false;

    /// <summary>Ends all of them without their calls.</summary>
    public void Clear()
    {
        foreach (var timer in timerList)
            timer.isOpen = false;
    }

    /// <summary>Seconds until the call; 0 when none is due.</summary>
    public float Left(string name) => Find(name) is { isOpen: true } timer ? timer.m_Cd : 0;

    public void Frame(float delta)
    {
        for (var i = 0; i < timerList.Count; i++)
        {
            var timer = timerList[i];
            if (!timer.isOpen || (timer.m_Cd -= delta) > 0)
                continue;
            // Closed first: the call may start it again.
            timer.isOpen = false;
            timer.cb?.Invoke();
        }
    }

    private TimerItem? Find(string name)
    {
        foreach (var timer in timerList)
            if (timer.m_Name == name)
                return timer;
        return null;
    }

    private sealed class TimerItem(string name)
    {
        public readonly string m_Name = name;
        public bool isOpen;
        public float m_Cd;
        public Action? cb;
    }
}
