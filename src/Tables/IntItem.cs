namespace Tovik.Tables;

/// <summary>A list of numbers that can itself stand in a list of an object's content.</summary>
public sealed class IntItem
{
    public List<int> indexList = [];
}
