namespace Tovik.Game;

/// <summary>He heals all the time.</summary>
internal sealed class Regeneration(float share) : RepeatingPerk(nameof(Regeneration), 3)
{
    public override void OnBegin()
    {
        // Act reads the share back from here, so changing this field changes the next heal.
        Stats.hpRecovery_Entry1 = share;
        Start();
    }

    protected override void Act() => Heal(Stats.hpRecovery_Entry1);
}
