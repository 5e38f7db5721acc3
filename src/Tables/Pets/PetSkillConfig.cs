namespace Tovik.Tables;

/// <summary>The passive skills of the pets.</summary>
public sealed class PetSkillConfig : KeyedConfig<PetSkillInfo>
{
    /// <param name="draw">Draws a number from the first up to but not including the second.</param>
    public int RandomSkill(Func<int, int, int> draw) => draw(1, KeyCount + 1);
}
