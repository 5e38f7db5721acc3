namespace Tovik.Game;

// The energy: how it comes back, when it goes further, and what the arcane orb makes of it.
public sealed partial class RelicsSkillSys
{
    private const float SurgeTime = 5;

    private float curBluePower;
    private int maxBluePower = 1;

    /// <summary>What each whole second brings, and how much of the next one has passed.</summary>
    private float blueRecovery;
    private float cdTime;
    private Action endSurge = null!;

    /// <summary>Skills cost less by this share from now on; 0 when that is over.</summary>
    public Action<float>? OnBluePowerSurgeAction { get; set; }

    /// <summary>The share by which skills cost less at this moment.</summary>
    public float Surge => m_EnStruct.isBluePowerSurge ? m_EnStruct.bluePowerSurgePercent : 0;

    private float ArcaneBonus =>
        Math.Clamp(curBluePower / maxBluePower * (m_EnStruct.isHalfPowerLimit ? 2 : 1), 0, 1) * m_EnStruct.arcaneSkillReductionMax * 0.01f;

    public void GetBluePowerData(out float curValue, out int maxValue) => (curValue, maxValue) = (curBluePower, maxBluePower);

    public void AddBluePower(float num, bool isEffect)
    {
        if (num <= 0)
            return;
        curBluePower = MathF.Min(curBluePower + num, maxBluePower);
        OnBluePowerChangeAction.Raise();
        RefreshArcane();
        if (isEffect)
            Player.Instance.CreateBluePowerEffect();
    }

    public float GetEntrySpeed() => m_EnStruct.isHaveSpeedAdd ? ArcaneBonus : 0;

    public void PassiveSkill_LevelUp()
    {
        AddBluePower(m_EnStruct.levelUpRecoveryNum, true);
        var discount = Share(CheckEntryList(RelicEntry.SmallSurge) ? RelicEntry.SmallSurge : RelicEntry.Surge);
        if (discount == 0)
            return;
        (m_EnStruct.isBluePowerSurge, m_EnStruct.bluePowerSurgePercent) = (true, discount);
        OnBluePowerSurgeAction.Raise(discount);
        StartTimer(nameof(PassiveSkill_LevelUp), SurgeTime, endSurge);
    }

    private void EndSurge()
    {
        m_EnStruct.isBluePowerSurge = false;
        OnBluePowerSurgeAction.Raise(0f);
    }

    private void InitBluePower(AltarInfo altar)
    {
        var perks = ConfigAssetsMgr.Instance._entryConfig;
        maxBluePower = Math.Max(1, altar.bluePower + perks.Total(entryList, RelicEntry.Sum.EnergyLimit));
        blueRecovery = (altar.grow + perks.Total(entryList, RelicEntry.Sum.EnergyAMinute)) / 60f;
        (curBluePower, cdTime) = (AltarInfo.FirstEnergy, 0);
    }

    private void Recover(float delta)
    {
        if (curBluePower >= maxBluePower || (cdTime += delta) < 1)
            return;
        cdTime -= 1;
        AddBluePower(blueRecovery * (m_EnStruct.isDoubleRecovery ? 2 : 1), false);
    }

    /// <summary>Only a gain moves the bonus: what a release has spent tells with the next one.</summary>
    private void RefreshArcane()
    {
        if (!m_EnStruct.isOpenArcaneSkill)
            return;
        WeaponSkillManager.Instance.SetCdReduction_Relics(ArcaneBonus);
        Player.Instance.BluePowerChange();
    }
}
