namespace Tovik.Game;

/// <summary>Kills make him faster for the rest of the run.</summary>
internal sealed class KillSpeed(int every) : KillCounter(every)
{
    private const float Step = 0.015f;
    private const float Most = 0.15f;

    protected override ref int Kills => ref Stats.killNum_Speed;

    protected override void Act()
    {
        if (Stats.speedUp_KillTwoHandredEnemy < Most)
            Looks.Play(Looks.gain);
        Stats.speedUp_KillTwoHandredEnemy = MathF.Min(Stats.speedUp_KillTwoHandredEnemy + Step, Most);
    }
}
