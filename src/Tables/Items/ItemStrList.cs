namespace Tovik.Tables;

/// <summary>An id and its number: a reward, or a privilege and its value.</summary>
public sealed class ItemStrList : IGroup<ItemStrList>
{
    public int id;
    public int num;

    public static ItemStrList Parse(List<string> list) => new()
    {
        id = Common.ParseInt(list[0]),
        num = Common.ParseInt(list[1]),
    };

    public static List<ItemStrList> ParseAwardClassInfo(List<string> groups) => IGroup<ItemStrList>.ParseAll(groups);
}
