namespace Tovik.Game.Battle;

// Countdowns by name. They stand still while the run does.
public sealed partial class Player
{
    private readonly List<TimerItem> timerList = [];

    /// <summary>Starts a countdown, or starts it again.</summary>
    public void StartTimer(string name, float time, Action cb)
    {
        var timer = timerList.Find(t => t.m_Name == name);
        if (timer == null)
            timerList.Add(timer = new(name));
        (timer.isOpen, timer.m_Cd, timer.cb) = (true, time, cb);
    }

    /// <summary>Ends a countdown without its call.</summary>
    public void EndTimer(string name) => timerList.Find(t => t.m_Name == name)?.isOpen = false;

    public float GetCDTime(string name) => timerList.Find(t => t.m_Name == name) is { isOpen: true } timer ? timer.m_Cd : 0;

    private void UpdateTimers(float delta)
    {
        for (var i = 0; i < timerList.Count; i++)
        {
            var timer = timerList[i];
            if (!timer.isOpen || (timer.m_Cd -= delta) > 0)
                continue;
            // Closed first: the call may start it again.
            timer.isOpen = false;
            timer.cb();
        }
    }

    private sealed class TimerItem(string name)
    {
        public readonly string m_Name = name;
        public bool isOpen;
        public float m_Cd;
        public Action cb = () => { };
    }
}
