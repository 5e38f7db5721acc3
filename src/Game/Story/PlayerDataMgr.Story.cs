namespace Tovik.Game;

// How far the story has been told.
public sealed partial class PlayerDataMgr
{
    /// <summary>Stories up to this one were seen.</summary>
    public int maxStoryId;

    /// <summary>A story begins (true) or ends.</summary>
    public Action<Enums.StoryType, bool>? OnStoryStartOrEndAction;

    public void LoadingStoryData(int storyId) => maxStoryId = storyId;

    public bool CheckStoryId(int index) => index <= maxStoryId;

    /// <summary>A dialogue was told up to this line; it may reveal a weapon.</summary>
    public void AddStoryId(int index)
    {
        if (index < maxStoryId)
            return;
        maxStoryId = index;
        if (Tables._skillCollectConfig.GetSkillId(index) is not 0 and var skillId)
            LockedSkillCollectRecord(skillId, 1);
    }
}
