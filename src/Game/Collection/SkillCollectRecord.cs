namespace Tovik.Game;

/// <summary>A weapon in the collection. Each of its states is a <see cref="CollectState"/>.</summary>
public sealed class SkillCollectRecord
{
    /// <summary>The weapon.</summary>
    public int index;
    public int skillState;
    public int redSkillState;

    /// <summary>The reward for both forms together.</summary>
    public int getState;
}
