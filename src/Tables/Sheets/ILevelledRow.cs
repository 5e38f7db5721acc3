namespace Tovik.Tables;

/// <summary>A row that describes one level of a thing.</summary>
public interface ILevelledRow<T, TType> : IRow<T> where T : ILevelledRow<T, TType>
{
    TType Type { get; }
    int Level { get; }
}
