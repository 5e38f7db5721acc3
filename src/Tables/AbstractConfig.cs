namespace Tovik.Tables;

/// <summary>A table of the game's numbers, read from one sheet.</summary>
public abstract class AbstractConfig
{
    protected AbstractConfig() => Name = GetType().Name;

    /// <summary>The name of its sheet; several sheets may have the same kind of rows.</summary>
    public string Name { get; internal set; }

    /// <summary>Replaces all rows by those of the sheet. A faulty sheet changes nothing.</summary>
    public abstract void reset(Sheet sheet);

    /// <summary>Builds what the lookups need; they do it themselves when nobody did.</summary>
    public virtual void initDict() { }
}
