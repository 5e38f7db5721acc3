namespace Tovik.Game;

/// <summary>A skill that is nothing but a chance. Whoever asks for it does what it promises.</summary>
internal sealed class PetLuck(int kind, int chance, int outOf) : Perk
{
    public override bool IsLucky(int petSkill) => petSkill == kind && PetPerks.Works(kind, chance, outOf);
}
