namespace Tovik.Game;

/// <summary>Whoever found no experience for a while is given a share of a level.</summary>
internal sealed class IdleExperience(float share) : RepeatingPerk(nameof(IdleExperience), 10)
{
    public override void OnExperience() => Start();

    protected override void Act()
    {
        Hero.AddExperienceValue((int)MathF.Round(share * Hero.nextLevelUpExperienceValue));
        Looks.Play(Looks.gain);
    }
}
