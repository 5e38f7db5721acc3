namespace Tovik.Game;

/// <summary>Gear gets him up once a run, as well as the best piece can.</summary>
internal sealed class GearRevive : Perk
{
    private float share;
    private HolyShield? shield;
    private float power;

    public void Offer(float hp) => share = MathF.Max(share, hp);

    /// <summary>With all HP, under a shield, and stronger while that holds.</summary>
    public void Offer(HolyShield under, float attack) => (share, shield, power) = (1, under, attack);

    public override bool Revives()
    {
        if (Hero.reviveNum > 0)
            return false;
        Hero.reviveNum++;
        Hero.Revive(share);
        Stats.powerUp_ShieldShow = power;
        shield?.Open();
        return true;
    }
}
