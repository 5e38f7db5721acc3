namespace Tovik.Game;

/// <summary>Healing beyond all HP gathers in a second bar, which hits use up first.</summary>
internal sealed class HpShield(float hpShieldPercent) : Perk
{
    private int curHpShieldNum;

    /// <summary>More attack and shorter cool-downs for as long as something is in it.</summary>
    public float Bonus { get; set; }

    private int Most => (int)MathF.Round(hpShieldPercent * Stats.GetTotalHp());

    public override void OnOverflow(int hp) => Fill(Math.Min(curHpShieldNum + hp, Most));

    public override void OnLoss(ref int loss, bool isFar)
    {
        var taken = Math.Min(loss, curHpShieldNum);
        loss -= taken;
        Fill(curHpShieldNum - taken);
    }

    private void Fill(int hp)
    {
        if (hp == curHpShieldNum)
            return;
        var holds = hp > 0;
        if (holds != curHpShieldNum > 0)
        {
            Sound(holds ? Looks.hpShieldUp : Looks.hpShieldDown);
            Levels.SetCdReduction_HpShield(Stats.powerUp_HpShieldUp = holds ? Bonus : 0);
        }
        curHpShieldNum = hp;
        UIDynamicEffectMgr.Instance?.UpdatePlayerHpShield((float)hp / Math.Max(1, Most));
    }
}
