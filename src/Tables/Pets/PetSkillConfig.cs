namespace Tovik.Tables.Pets;

/// <summary>The passive skills of the pets.</summary>
public sealed class PetSkillConfig : KeyedConfig<PetSkillInfo>
{
    public int RandomSkill(Random random) => random.Next(1, KeyCount + 1);
}
