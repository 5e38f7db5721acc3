namespace Tovik.Tables;

/// <summary>A row that is looked up by a number.</summary>
public interface IKeyedRow<T> : IRow<T> where T : IKeyedRow<T>
{
    int Key { get; }
}
