namespace Tovik.Tables;

/// <summary>A weapon of the collection, and the story that reveals it.</summary>
public sealed record SkillCollectInfo : IKeyedRow<SkillCollectInfo>
{
    public int index;
    public int skillId;
    public int lockStoryId; // the last line of the dialogue that reveals it; 0: none does
    public int skillDesId;
    public int attributeId; // its partner
    public int attributeDesId;
    public int redSkillDesId;
    public int rewardItemId;
    public int rewardItemNum;

    public int Key => index;

    /// <summary>The whole pays the row's reward, each form half of it, rounded up. The type is a <see cref="CollectReward"/>.</summary>
    public AwardClassInfo Reward(int type) => new() { itemId = rewardItemId, number = type == CollectReward.Whole ? rewardItemNum : (rewardItemNum + 1) / 2 };

    public static SkillCollectInfo Parse(Cells c) => new()
    {
        index = c.Int(0),
        skillId = c.Int(1),
        lockStoryId = c.Int(2),
        skillDesId = c.Int(3),
        attributeId = c.Int(4),
        attributeDesId = c.Int(5),
        redSkillDesId = c.Int(6),
        rewardItemId = c.Int(7),
        rewardItemNum = c.Int(8),
    };
}
