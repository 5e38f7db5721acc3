namespace Tovik.Tables;

/// <summary>A table whose rows are looked up by a number. Of several rows with one key the last counts.</summary>
public abstract class KeyedConfig<TRow> : RowConfig<TRow> where TRow : class, IKeyedRow<TRow>
{
    private OrderedDictionary<int, TRow>? dic;

    protected virtual bool FirstRowWins => false;

    /// <summary>One row a key, in the order in which the keys first appear.</summary>
    public IEnumerable<TRow> Rows => Dic.Values;
    public IEnumerable<int> Keys => Dic.Keys;
    public int KeyCount => Dic.Count;

    private OrderedDictionary<int, TRow> Dic
    {
        get
        {
            EnsureDict();
            return dic!;
        }
    }

    /// <summary>The row that must be there.</summary>
    public TRow this[int key] => GetInfo(key) ?? throw new KeyNotFoundException($"{GetType().Name} has no row {key}");

    public virtual TRow? GetInfo(int key) => Dic.TryGetValue(key, out var row) ? row : null;

    public override int LineOf(object row) => base.LineOf(row is int key && Dic.TryGetValue(key, out var found) ? found : row);

    public override void reset(Sheet sheet)
    {
        base.reset(sheet);
        dic = null;
        var known = new HashSet<int>(lists.Count);
        for (var i = 0; i < lists.Count; i++)
            if (!known.Add(lists[i].Key))
                sheet.Rows[i].Warn(0, "stands there twice");
    }

    public override void initDict()
    {
        var rows = new OrderedDictionary<int, TRow>(lists.Count);
        foreach (var row in lists)
        {
            if (FirstRowWins)
                rows.TryAdd(row.Key, row);
            else
                rows[row.Key] = row;
        }
        dic = rows;
    }

    protected void EnsureDict()
    {
        if (dic == null)
            initDict();
    }

    /// <summary>For tables with keys from 1 without a gap: a key before or after them means the nearest one.</summary>
    protected TRow? Nearest(int key, int last) => Dic.TryGetValue(key < 1 ? 1 : Math.Min(key, last), out var row) ? row : null;
}
