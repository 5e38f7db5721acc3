namespace Tovik.Game;

/// <summary>A golden bubble that takes one hit. What came with it ends when it breaks.</summary>
internal sealed class HolyShield : Perk
{
    private const float MostHp = 0.2f;

    public bool OpensByMeat { get; set; }

    /// <summary>Seconds in which nothing hurts him after it broke.</summary>
    public float RestAfter { get; set; }

    /// <summary>Share by which his HP grow each time it breaks.</summary>
    public float HpAfter { get; set; }

    public bool IsOpen => Stats.isHolyShield;

    public void Open() => Looks.holyShield.Show(Stats.isHolyShield = true);

    public override void OnGoOn() => Looks.holyShield.Show(Stats.isHolyShield);

    public override void OnMeat()
    {
        if (OpensByMeat)
            Open();
    }

    public override bool Absorbs()
    {
        if (!Stats.isHolyShield)
            return false;
        Looks.holyShield.Show(Stats.isHolyShield = false);
        Looks.Play(Looks.shieldBreak);
        Stats.speedUp_ShieldKeep = Stats.powerUp_ShieldShow = 0;
        if (RestAfter > 0)
            Hero.StartInvincible(RestAfter);
        Stats.hpUp_ShieldHide = MathF.Min(Stats.hpUp_ShieldHide + HpAfter, MostHp);
        Hero.FitHp();
        return true;
    }
}
