/*
 * Builds two untyped talent calls; `talentId` travels as `f_index`.
 */
namespace Tovik.Game;

public sealed partial class ServerSystem
{
    public static Call RoleTalentData() => new(Op.RoleTalentData);

    public static Call UnlockedRoleTalent(int talentId) => new(Op.UnlockedRoleTalent, ("f_index", talentId));
}
