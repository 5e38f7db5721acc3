namespace Tovik.Game;

/// <summary>Each minute a flower may open over his head. While it blooms, ordinary enemies fall at the first hit.</summary>
internal sealed class ForgetMe(int kind, int chance) : RepeatingPerk("PetSkillEntryForgetMe", 60)
{
    private const float Lasts = 15;

    private bool isForgetMeState;

    public override bool KillsOutright() => isForgetMeState;

    protected override void Act()
    {
        if (!PetPerks.Works(kind, chance))
            return;
        Looks.forgetMe.Show(isForgetMeState = true);
        Hero.StartTimer("StartForgetMe", Lasts, () => Looks.forgetMe.Show(isForgetMeState = false));
    }
}
