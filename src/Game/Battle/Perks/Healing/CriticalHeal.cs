namespace Tovik.Game;

/// <summary>Critical hits heal, once a second: a weapon that hits a whole crowd would make its hero immortal.</summary>
internal sealed class CriticalHeal(float share) : Perk
{
    private const float Every = 1;

    private double next;

    public override void OnCritical()
    {
        if (GameTime.Now < next)
            return;
        next = GameTime.Now + Every;
        Heal(share);
    }
}
