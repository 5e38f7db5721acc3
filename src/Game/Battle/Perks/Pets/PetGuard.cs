namespace Tovik.Game;

/// <summary>Each minute the pet softens all hits for some seconds.</summary>
internal sealed class PetGuard(int kind, float seconds, float reduction) : RepeatingPerk("PetSkillEntryHurtDown", 60)
{
    protected override void Act()
    {
        Guard(reduction);
        Hero.StartTimer("PetSkillEntryReduction", seconds, static () => Guard(0));
        PetPerks.Announce(kind);
    }

    private static void Guard(float share)
    {
        Stats.reduction_PetSkill = share;
        Looks.guard.Show(share > 0);
    }
}
