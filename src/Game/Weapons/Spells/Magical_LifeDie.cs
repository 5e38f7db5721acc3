namespace Tovik.Game;

/// <summary>A circle that lights up and takes the life of all who still stand in it.</summary>
public sealed class Magical_LifeDie : Sweep
{
    protected override bool Bangs => false;

    public void InitData(WeaponSkillInfo info, float damageUpPre) => Begin(info, 1 + damageUpPre, 1);
}
