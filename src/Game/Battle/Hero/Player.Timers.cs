namespace Tovik.Game;

// Countdowns by name. They stand still while the run does.
public sealed partial class Player
{
    private readonly Timers timerList = new();

    public void StartTimer(string name, float time, Action cb) => timerList.Start(name, time, cb);

    /// <summary>Ends a countdown without its call.</summary>
    public void EndTimer(string name) => timerList.End(name);

    public float GetCDTime(string name) => timerList.Left(name);
}
