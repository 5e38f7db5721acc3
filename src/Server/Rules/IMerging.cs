namespace Tovik.Server;

/// <summary>A thing that merges with others of its kind.</summary>
public interface IMerging<T>
{
    int Id { get; }

    /// <summary>Its row in the table; equal things have the same.</summary>
    int Row { get; }

    /// <summary>The greatest of equal things is most worth keeping.</summary>
    IComparable Worth { get; }

    /// <summary>How many others a merge uses up.</summary>
    int Needs(ConfigTables tables);

    /// <summary>False for every material when it is at the top.</summary>
    bool Takes(ConfigTables tables, T material);

    /// <summary>Whether a quick merge takes it together with its equals.</summary>
    bool IsQuick(ConfigTables tables);

    void BecomeNext(Turn turn, List<T> materials);
}
