namespace Tovik.Game;

/// <summary>A perk that gives something for some seconds and then takes it back. Begun again, it lasts anew.</summary>
internal abstract class TimedPerk(string timer, float seconds) : Perk
{
    private Action? end;

    public float Seconds { get; set; } = seconds;

    public bool IsOn { get; private set; }

    public void Begin()
    {
        Hero.StartTimer(timer, Seconds, end ??= () => Give(IsOn = false));
        if (!IsOn)
            Give(IsOn = true);
    }

    /// <summary>Gives what it has, or takes it back.</summary>
    protected abstract void Give(bool on);
}
