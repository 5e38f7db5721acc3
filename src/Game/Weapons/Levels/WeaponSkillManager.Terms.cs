namespace Tovik.Game;

// What perks, pets and relics take off the cool-downs. Each has a term of its own, so that it can end without the others.
public sealed partial class WeaponSkillManager
{
    private const float MostByKills = 0.2f;

    private float cdReduction;
    private float cdReduction_one;
    private float cdReduction_RecoveryHp;
    private float cdReduction_Challenge;
    private float cdReduction_pet;
    private float cdReduction_spiritualBody;
    private float cdReduction_hpShield;
    private float cdReduction_normal;
    private float cdReduction_Relics;
    private float duration_add;
    private float skillSize_Add;

    public float GetCDReduction_pet => cdReduction_pet;

    private float CoolDownFactor =>
        (2 - TovikOptionsMgr.Instance.GetAddValue(Enums.AttributeType.AddCd) - cdReduction - cdReduction_RecoveryHp - cdReduction_one -
            cdReduction_pet - cdReduction_spiritualBody - cdReduction_hpShield - cdReduction_normal - cdReduction_Relics) *
        (1 - cdReduction_Challenge);

    /// <summary>
    /// What the last run's pet and relics took off is over. It stands apart from <see cref="Loading"/>, because relics set
    /// their term for the new run before that.
    /// </summary>
    public void ForgetPetAndRelics() => cdReduction_pet = cdReduction_Relics = 0;

    /// <summary>Every launcher reads its cool-down again.</summary>
    public void RefreshCD() => Global<WeaponSys>.Value?.RefreshLauncher(default);

    public void AddCdReduction(float step) => Set(ref cdReduction, MathF.Min(cdReduction + step, MostByKills));

    public void CdReduction_One(float step) => Set(ref cdReduction_one, step);

    public void AddCdReduction_RecoveryHp(float percent) => Set(ref cdReduction_RecoveryHp, percent);

    public void SetCdReduction_Challenge(float step) => Set(ref cdReduction_Challenge, step);

    public void CdReduction_Pet(float step) => Set(ref cdReduction_pet, step);

    public void SetCdReduction_SpiritualBody(float step) => Set(ref cdReduction_spiritualBody, step);

    public void SetCdReduction_HpShield(float step) => Set(ref cdReduction_hpShield, step);

    /// <summary>Unlike the others this one adds up.</summary>
    public void SetCdReduction_Normal(float step) => Set(ref cdReduction_normal, cdReduction_normal + step);

    public void SetCdReduction_Relics(float step) => Set(ref cdReduction_Relics, step);

    /// <summary>Launchers learn of it at their next refresh.</summary>
    public void SetDuration_Add(float pra) => duration_add += pra;

    /// <summary>Launchers learn of it at their next refresh.</summary>
    public void SetSkillSize_Add(float add) => skillSize_Add += add;

    private void Set(ref float term, float value)
    {
        if (term == value)
            return;
        term = value;
        RefreshCD();
    }
}
