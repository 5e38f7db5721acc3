namespace Tovik.Tables;

/// <summary>How far a goal of the surprise boxes has come, and what it gives.</summary>
public sealed class CollectionData
{
    public int f_value;
    public int state;
    public int id;
    public int num;
}
