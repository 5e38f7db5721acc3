namespace Tovik.Game;

/// <summary>On the shooting range he always gets up, once all his own perks have had their turn.</summary>
internal sealed class EndlessRevive : Perk
{
    public override bool Revives()
    {
        Hero.Revive(1);
        return true;
    }
}
