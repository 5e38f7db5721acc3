namespace Tovik.Tables;

/// <summary>A record that is filled from one row of a sheet.</summary>
public interface IRow<T> where T : IRow<T>
{
    static abstract T Parse(Cells cells);
}
