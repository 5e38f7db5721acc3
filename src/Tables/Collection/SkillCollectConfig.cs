namespace Tovik.Tables;

/// <summary>The collection of weapons.</summary>
public sealed class SkillCollectConfig : KeyedConfig<SkillCollectInfo>
{
    public int GetMaxNum() => KeyCount;

    public SkillCollectInfo? OfSkill(int skillId) => Rows.FirstOrDefault(row => row.skillId == skillId);

    public List<int> GetSkillListByAttribute(int attributeId) =>
        [.. Rows.Where(row => row.attributeId == attributeId).Select(row => row.skillId)];

    /// <summary>The weapon that a story reveals; 0 when it reveals none.</summary>
    public int GetSkillId(int storyId) => storyId == 0 ? 0 : Rows.LastOrDefault(row => row.lockStoryId == storyId)?.skillId ?? 0;
}
