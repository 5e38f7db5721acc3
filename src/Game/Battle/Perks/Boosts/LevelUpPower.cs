namespace Tovik.Game;

/// <summary>He is stronger for a while after each level.</summary>
internal sealed class LevelUpPower(float power) : TimedPerk(nameof(LevelUpPower), 5)
{
    public override void OnLevelUp() => Begin();

    protected override void Give(bool on) => Stats.powerUp_LevelUp = on ? power : 0;
}
