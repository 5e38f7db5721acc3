using System.Numerics;

namespace Tovik.Game;

/// <summary>Breathes lightning at the nearest enemy, as soon as one is within its reach.</summary>
public sealed class PetSkill_ThunderFire : PetSpell
{
    protected override Node? Choose(PetAtkSkillInfo info) => Pet.GetCloseInEnemy(MathF.Min(triggerRadius, Bullet_ThunderFire.Length * info.size));

    protected override void Cast(PetAtkSkillInfo info, Vector3 at) => Aim<Bullet_ThunderFire>(info, at).InitData(info, attackPowerBase);
}
