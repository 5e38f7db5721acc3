namespace Tovik.Game;

/// <summary>Once in a long while a sickle calls Death, who stands behind him and lends him strength.</summary>
internal sealed class DeathPossession(float power) : TimedPerk(nameof(DeathPossession), 5)
{
    private const float Chance = 0.3f;
    private const float Speed = 0.2f;

    public override void OnSickle()
    {
        if (Rand.Percent(Chance))
            Begin();
    }

    protected override void Give(bool on)
    {
        (Stats.powerUp_DeathPossession, Stats.speedUp_DeathPossession) = on ? (power, Speed) : (0, 0);
        Looks.death.Show(on);
    }
}
