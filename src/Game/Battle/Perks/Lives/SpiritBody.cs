using System.Numerics;

namespace Tovik.Game;

/// <summary>A deadly hit makes a spirit of him: nothing hurts it, and what it hits gives it life.</summary>
internal sealed class SpiritBody() : TimedPerk("StartSpiritualBody", 5)
{
    private const float Drain = 0.1f;
    private const float CoolDown = 0.5f;

    private int charges;

    /// <summary>More attack as a spirit; with it come shorter cool-downs.</summary>
    public float Power { get; set; }

    /// <summary>A charge is too dear to be spent while anything else can save him.</summary>
    public override bool ComesLast => true;

    public SpiritBody Charge()
    {
        charges++;
        return this;
    }

    public override bool Saves()
    {
        if (IsOn || Stats.spiritNum >= charges)
            return false;
        Stats.spiritNum++;
        Hero.StartInvincible(Seconds);
        Begin();
        return true;
    }

    public override void OnDamage(int damage, Vector3 at)
    {
        if (!IsOn)
            return;
        Hero.RecoveryHpReal(MathF.Max(1, damage * Drain), false);
        Looks.DrawSpark(at);
    }

    protected override void Give(bool on)
    {
        Stats.powerUp_SpiritualBodyUp = on ? Power : 0;
        Levels.SetCdReduction_SpiritualBody(on && Power > 0 ? CoolDown : 0);
        Looks.spirit.Show(on);
        Hero.SetPale(on);
    }
}
