namespace Tovik.Game;

/// <summary>Critical hits heal.</summary>
internal sealed class CriticalHeal(float share) : Perk
{
    public override void OnCritical() => Heal(share);
}
