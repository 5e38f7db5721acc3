namespace Tovik.Game;

/// <summary>A burst of blades all around the hero.</summary>
public sealed class KnifeAround : Sweep
{
    public void InitData(WeaponSkillInfo info, float hurtMul) => Begin(info, hurtMul, 1);
}
