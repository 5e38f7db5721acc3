namespace Tovik.Tables;

/// <summary>The talents.</summary>
public sealed class TalentConfig : KeyedConfig<TalentInfo>
{
    /// <summary>The ids of each of the two lines follow one another from these.</summary>
    public const int FirstNormalTalent = 1001;
    public const int FirstMainTalent = 2001;

    public List<TalentInfo> GetInfo(int typeId, int level) =>
        [.. Rows.Where(row => row.talentType == typeId && row.levelLimit == level).OrderBy(row => row.sortId)];

    public List<int> GetAllMainTalentList() => [.. Rows.Where(row => row.talentType == 2).Select(row => row.index)];

    /// <summary>The first talent that does this.</summary>
    public TalentInfo? OfKind(int attributeType) => Rows.FirstOrDefault(row => row.attributeType == attributeType);

    public int GetMaxInfoLevel() => Rows.Select(row => row.levelLimit).Append(1).Max();

    public int GetMaxCount() => KeyCount;

    /// <summary>The last normal talent that a role level opens.</summary>
    public int GetLevelLimitMax(int level) =>
        Rows.Where(row => row.levelLimit == level && row.talentType == 1).Select(row => row.index).Append(FirstNormalTalent).Max();
}
