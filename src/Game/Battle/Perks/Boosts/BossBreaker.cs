namespace Tovik.Game;

/// <summary>He is stronger for a while when a boss arrives.</summary>
internal sealed class BossBreaker(float power) : TimedPerk(nameof(BossBreaker), 5)
{
    public override void OnBossComing() => Begin();

    protected override void Give(bool on) => Stats.powerUp_BossComing = on ? power : 0;
}
