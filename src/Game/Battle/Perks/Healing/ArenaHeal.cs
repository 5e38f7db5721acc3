namespace Tovik.Game;

/// <summary>He enters a boss's arena refreshed.</summary>
internal sealed class ArenaHeal(float share) : Perk
{
    public override void OnBossArena() => Heal(share);
}
