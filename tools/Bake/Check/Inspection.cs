namespace Tovik.Bake.Check;

/// <summary>What the rules look at, and what they find.</summary>
public sealed class Inspection(ConfigTables tables, Names names)
{
    public ConfigTables Tables => tables;
    public Names Names => names;

    /// <summary>One line for each mistake: file, line, row, what is wrong.</summary>
    public List<string> Findings { get; } = [];

    /// <summary>What can be won, and where.</summary>
    public List<(Place At, int ItemId)> Given { get; } = [];

    /// <summary>What is asked for, and where.</summary>
    public List<(Place At, int ItemId)> Taken { get; } = [];

    /// <summary>Looks at each row that a lookup can find.</summary>
    public void Each<TRow>(KeyedConfig<TRow> table, Action<TRow, Place> look) where TRow : class, IKeyedRow<TRow>
    {
        foreach (var row in table.Rows)
            look(row, At(table, row.Key));
    }

    /// <summary>A row by its key, or whatever else a finding is to name. The line is that of the key, or of the row given last.</summary>
    public Place At(AbstractConfig table, object name, object? row = null) => new(this, table, name, row ?? name);

    /// <summary>Rows that the code asks for by their number.</summary>
    public void Needs<TRow>(KeyedConfig<TRow> table, IEnumerable<int> keys) where TRow : class, IKeyedRow<TRow>
    {
        if (table.KeyCount == 0)
            return;
        foreach (var key in keys)
            At(table, key).Need(table.GetInfo(key) != null, "is missing");
    }

    /// <summary>Keys from 1 without a gap: lookups beyond the table take the nearest row.</summary>
    public void Unbroken<TRow>(KeyedConfig<TRow> table) where TRow : class, IKeyedRow<TRow>
    {
        var expected = 1;
        foreach (var key in table.Keys.Order())
        {
            At(table, key).Need(key == expected, $"the numbers run from 1 without a gap: {expected} is missing");
            expected = key + 1;
        }
    }
}
