namespace Tovik.Game;

/// <summary>Each time that he falls, luck may get him up with half his HP.</summary>
internal sealed class DailyRevive(int chance) : Perk
{
    public override bool Revives()
    {
        if (!Rolls(chance))
            return false;
        Hero.Revive(0.5f);
        return true;
    }
}
