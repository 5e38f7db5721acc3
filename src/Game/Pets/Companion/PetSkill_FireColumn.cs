using System.Numerics;

namespace Tovik.Game;

/// <summary>Lets a bottle of fire fall on somebody.</summary>
public sealed class PetSkill_FireColumn : PetSpell
{
    protected override Node? Choose(PetAtkSkillInfo info) => Pet.GetRandomEnemy(triggerRadius);

    protected override void Cast(PetAtkSkillInfo info, Vector3 at) => Take<Bullet_FireColumn>(info, at).InitData(info, attackPowerBase);
}
