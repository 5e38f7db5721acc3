namespace Tovik.Tables;

/// <summary>A table of things that rise in levels: one row for each type and level.</summary>
public abstract class LevelledConfig<TRow, TType> : RowConfig<TRow>
    where TRow : class, ILevelledRow<TRow, TType>
    where TType : struct, Enum
{
    private OrderedDictionary<TType, List<TRow>>? types;

    /// <summary>The rows of each type from its first level up; the types in the order in which they first appear.</summary>
    public IReadOnlyDictionary<TType, List<TRow>> Types
    {
        get
        {
            if (types == null)
                initDict();
            return types!;
        }
    }

    /// <summary>The row of that level; above the top level, the top row.</summary>
    public TRow? GetInfo(TType type, int level) =>
        level >= 1 && Types.TryGetValue(type, out var rows) ? rows[Math.Min(level, rows.Count) - 1] : null;

    public int MaxLevel(TType type) => Types.TryGetValue(type, out var rows) ? rows.Count : 0;

    public bool IsAtMaxLevel(TType type, int iCurLevel) => iCurLevel >= MaxLevel(type);

    public override void reset(Sheet sheet)
    {
        base.reset(sheet);
        types = null;
    }

    public override void initDict()
    {
        var types = new OrderedDictionary<TType, List<TRow>>();
        foreach (var group in lists.GroupBy(row => row.Type))
            types[group.Key] = [.. group.OrderBy(row => row.Level)];
        this.types = types;
    }
}
