namespace Tovik.Tables;

/// <summary>The talents.</summary>
public sealed class TalentConfig : KeyedConfig<TalentInfo>
{
    /// <summary>The ids of each of the two lines follow one another from these.</summary>
    public const int FirstNormalTalent = 1001;
    public const int FirstMainTalent = 2001;

    public List<TalentInfo> GetInfo(int typeId, int level) =>
        [.. Rows.Where(row => row.talentType == typeId && row.levelLimit == level).OrderBy(row => row.sortId)];

    public List<int> GetAllMainTalentList() => [.. Rows.Where(row => row.IsSpecial).Select(row => row.index)];

    /// <summary>The first talent that does this.</summary>
    public TalentInfo? OfKind(int attributeType) => Rows.FirstOrDefault(row => row.attributeType == attributeType);

    /// <summary>How many levels lower the talent before this one stands; 0 for the first of a line.</summary>
    public int LevelsSinceLast(TalentInfo talent) => talent.beforeId != 0 && GetInfo(talent.beforeId) is { } last ? talent.levelLimit - last.levelLimit : 0;

    public int GetMaxInfoLevel() => Rows.Select(row => row.levelLimit).Append(1).Max();

    public int GetMaxCount() => KeyCount;

    /// <summary>The last normal talent that a role level opens.</summary>
    public int GetLevelLimitMax(int level) =>
        Rows.Where(row => row.levelLimit == level && !row.IsSpecial).Select(row => row.index).Append(FirstNormalTalent).Max();
}
