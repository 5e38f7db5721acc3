namespace Tovik.Game;

/// <summary>Once a run the pet may get him up with half his HP.</summary>
internal sealed class PetRevive(int kind, int chance) : Perk
{
    public override bool Revives()
    {
        if (Hero.petSkillReviveNum > 0 || !PetPerks.Works(kind, chance))
            return false;
        Hero.petSkillReviveNum++;
        Hero.Revive(0.5f);
        return true;
    }
}
