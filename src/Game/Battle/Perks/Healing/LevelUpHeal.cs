namespace Tovik.Game;

/// <summary>A new level heals.</summary>
internal sealed class LevelUpHeal(float share) : Perk
{
    public override void OnLevelUp() => Heal(share);
}
