namespace Tovik.Protocol;

/// <summary>A weapon in the collection. Each form is 0 (unknown), 1 (met) or 2 (claimed); the whole is 0, 3 (ready) or 4 (claimed).</summary>
public sealed record CollectionEntry(int skillId, int skillState, int buffState, int redSkillState, int state);
