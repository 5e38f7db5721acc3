namespace Tovik.Game;

/// <summary>He runs faster for a while after his mind field broke.</summary>
internal sealed class MindFlight(float speed) : TimedPerk(nameof(MindFlight), 10)
{
    protected override void Give(bool on) => Stats.speedUp_PsychokinesisClose = on ? speed : 0;
}
