namespace Tovik.Game;

/// <summary>A sweep of the sword around the hero.</summary>
public sealed class SSA_Sword : Sweep
{
    public void InitData(WeaponSkillInfo info, float distancePre) => Begin(info, 1, distancePre);
}
