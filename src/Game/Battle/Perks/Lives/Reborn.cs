namespace Tovik.Game;

/// <summary>However he got up again, he is stronger and has more HP from then on.</summary>
internal sealed class Reborn(float share) : Perk
{
    public override void OnRevived() => Stats.hpUp_ReviveTime = Stats.powerUp_ReviveTime = share;
}
