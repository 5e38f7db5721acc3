namespace Tovik.Game;

/// <summary>A holy sword that flies straight through many.</summary>
public sealed class Magical_DivineSword : SpellShot
{
    public void InitData(WeaponSkillInfo info, float damageUpPre) => Launch(info, damageUpPre);
}
