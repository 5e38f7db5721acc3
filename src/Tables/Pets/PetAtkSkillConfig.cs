namespace Tovik.Tables;

/// <summary>The attacks of the fighting pets.</summary>
public sealed class PetAtkSkillConfig : KeyedConfig<PetAtkSkillInfo>
{
    public PetAtkSkillInfo? GetInfo(Enums.PetSkillType type, int lv) => Rows.LastOrDefault(row => row.type == type && row.lv == lv);
}
