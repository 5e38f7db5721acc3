namespace Tovik.Game;

/// <summary>A perk that acts every so many seconds, from the run's start unless it says otherwise.</summary>
internal abstract class RepeatingPerk(string timer, float period) : Perk
{
    private Action? due;

    public float Period { get; set; } = period;

    protected bool IsRunning { get; private set; }

    public override void OnBegin() => Start();

    protected abstract void Act();

    /// <summary>A whole period begins now.</summary>
    protected void Start()
    {
        IsRunning = true;
        Hero.StartTimer(timer, Period, due ??= Due);
    }

    protected void Stop()
    {
        IsRunning = false;
        Hero.EndTimer(timer);
    }

    private void Due()
    {
        Start();
        Act();
    }
}
