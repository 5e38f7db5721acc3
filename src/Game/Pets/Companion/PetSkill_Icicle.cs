/*
 * Gives PetSpell its target and its icicle.
 */
using System.Numerics;

namespace Tovik.Game;

/// <summary>Shoots icicles at the nearest enemy.</summary>
public sealed class PetSkill_Icicle : PetSpell
{
    /// <summary>
    /// Null when nobody is in reach; PetSpell then asks again next frame.
    /// </summary>
    protected override Node? Choose(PetAtkSkillInfo info) => Pet.GetCloseInEnemy(triggerRadius);

    protected override void Cast(PetAtkSkillInfo info, Vector3 at) => Aim<Bullet_Icicle>(info, at).InitData(info, attackPowerBase);
}
