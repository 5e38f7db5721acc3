namespace Tovik.Tables;

/// <summary>An item and how many of it: every reward is shown, rolled and granted so. The weight is for rolls.</summary>
public sealed class PropItem : IGroup<PropItem>
{
    public int itemId;
    public int weight;
    public int number;

    public static PropItem Parse(List<string> list) => new()
    {
        itemId = Common.ParseInt(list[0]),
        weight = Common.ParseInt(list[1]),
        number = Common.ParseInt(list[2]),
    };
}
