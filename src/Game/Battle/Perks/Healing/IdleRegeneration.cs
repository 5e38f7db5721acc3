namespace Tovik.Game;

/// <summary>He heals from when the stick is let go until it is taken again.</summary>
internal sealed class IdleRegeneration(float share) : RepeatingPerk(nameof(IdleRegeneration), 2)
{
    // He stands as the run begins.
    public override void OnBegin()
    {
        Stats.hpRecovery_Entry2 = share;
        Start();
    }

    public override void OnStand(bool stands)
    {
        if (stands)
            Start();
        else
            Stop();
    }

    protected override void Act() => Heal(Stats.hpRecovery_Entry2);
}
