namespace Tovik.Game;

/// <summary>Healed out of danger, his weapons are faster for a while.</summary>
internal sealed class SecondWind(float coolDown) : TimedPerk(nameof(SecondWind), 5)
{
    private const float Danger = 0.3f;

    public override void OnHealed(float before, float now)
    {
        if (before >= Danger || now < Danger)
            return;
        Begin();
        Looks.Play(Looks.gain);
    }

    protected override void Give(bool on) => Levels.AddCdReduction_RecoveryHp(on ? coolDown : 0);
}
