/*
 * Being hurt begins the timed boost; Give writes the speed, or zero when switched off.
 */
namespace Tovik.Game;

/// <summary>A hit makes him run.</summary>
internal sealed class HurtSprint(float speed) : TimedPerk(nameof(HurtSprint), 5)
{
    public override void OnHurt(int loss, float left, bool isFar) => Begin();

    protected override void Give(bool on) => Stats.speedUp_BeHurt = on ? speed : 0;
}
