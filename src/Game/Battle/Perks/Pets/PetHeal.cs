namespace Tovik.Game;

/// <summary>Now and then the pet tends a hero who has lost half his HP: at once, or in each of the next seconds.</summary>
internal sealed class PetHeal(int kind, string timer, int hp, int seconds) : RepeatingPerk(timer, 10)
{
    private const float Below = 0.5f;
    private const int Chance = 30;

    private Action? step;
    private int left;

    protected override void Act()
    {
        if (Hero.GetHpPercent() >= Below || !PetPerks.Works(kind, Chance))
            return;
        left = seconds;
        if (seconds == 0)
            Tend();
        else
            Wait();
    }

    private void Wait() => Hero.StartTimer("PetSkillRecoveryPerSeconds", 1, step ??= Tend);

    private void Tend()
    {
        if (--left > 0)
            Wait();
        Looks.ShowHealing();
        Hero.RecoveryHpReal(hp, false);
    }
}
