namespace Tovik.Tables;

/// <summary>A table of the game's numbers, read from one sheet.</summary>
public abstract class AbstractConfig
{
    protected AbstractConfig() => Name = GetType().Name;

    /// <summary>The name of its sheet; several sheets may have the same kind of rows.</summary>
    public string Name { get; internal set; }

    /// <summary>The file that it was read from, if any.</summary>
    public string? Path { get; internal set; }

    public virtual bool IsEmpty => true;

    /// <summary>The line of the sheet on which a row stands, given itself or its key; 0 when there is none.</summary>
    public virtual int LineOf(object row) => 0;

    /// <summary>Replaces all rows by those of the sheet. A faulty sheet changes nothing.</summary>
    public abstract void reset(Sheet sheet);

    /// <summary>Builds what the lookups need; they do it themselves when nobody did.</summary>
    public virtual void initDict() { }
}
