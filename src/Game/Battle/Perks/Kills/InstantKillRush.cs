namespace Tovik.Game;

/// <summary>After an instant kill he and his weapons are faster.</summary>
internal sealed class InstantKillRush(float speed) : TimedPerk(nameof(InstantKillRush), 5)
{
    private const float CoolDown = 0.15f;

    public override void OnInstantKill() => Begin();

    protected override void Give(bool on)
    {
        Stats.speedUp_Seckill = on ? speed : 0;
        Levels.CdReduction_One(on ? CoolDown : 0);
    }
}
