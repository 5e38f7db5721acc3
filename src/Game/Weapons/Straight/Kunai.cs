namespace Tovik.Game;

/// <summary>A plain throwing knife.</summary>
public sealed class Kunai : StraightBullet
{
    public void InitData(WeaponSkillInfo info) => Launch(info);
}
