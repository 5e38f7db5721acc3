namespace Tovik.Game;

/// <summary>Now and then a kill heals.</summary>
internal sealed class KillHeal(int chance) : Perk
{
    private const float Share = 0.01f;

    public override void OnKill()
    {
        if (Rolls(chance))
            Heal(Share);
    }
}
