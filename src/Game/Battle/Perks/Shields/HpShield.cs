namespace Tovik.Game;

/// <summary>Healing beyond all HP gathers in a second bar, which hits use up first.</summary>
internal sealed class HpShield(float hpShieldPercent) : Perk
{
    /// <summary>More attack and shorter cool-downs for as long as something is in it.</summary>
    public float Bonus { get; set; }

    public bool IsFull => Stats.hpShieldNum >= Most;

    private int Most => (int)MathF.Round(hpShieldPercent * Stats.GetTotalHp());

    public override void OnGoOn()
    {
        var hp = Stats.hpShieldNum;
        Stats.hpShieldNum = 0;
        Fill(Math.Min(hp, Most));
    }

    public override void OnOverflow(int hp) => Fill(Math.Min(Stats.hpShieldNum + hp, Most));

    public override void OnLoss(ref int loss, bool isFar)
    {
        var taken = Math.Min(loss, Stats.hpShieldNum);
        loss -= taken;
        Fill(Stats.hpShieldNum - taken);
    }

    private void Fill(int hp)
    {
        if (hp == Stats.hpShieldNum)
            return;
        var holds = hp > 0;
        if (holds != Stats.hpShieldNum > 0)
        {
            Sound(holds ? Looks.hpShieldUp : Looks.hpShieldDown);
            Levels.SetCdReduction_HpShield(Stats.powerUp_HpShieldUp = holds ? Bonus : 0);
        }
        Stats.hpShieldNum = hp;
        UIDynamicEffectMgr.Instance?.UpdatePlayerHpShield((float)hp / Math.Max(1, Most));
    }
}
