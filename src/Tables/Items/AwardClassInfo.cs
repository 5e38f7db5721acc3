/*
 * Holds an item id and a count, read from a group of texts.
 */
namespace Tovik.Tables;

/// <summary>A reward as the tables write it.</summary>
public sealed class AwardClassInfo : IGroup<AwardClassInfo>
{
    public int itemId;
    public int number;

    /// <summary>
    /// Fewer than two texts throw; further ones are ignored.
    /// </summary>
    public static AwardClassInfo Parse(List<string> list) => new()
    {
        itemId = Common.ParseInt(list[0]),
        number = Common.ParseInt(list[1]),
    };

    public static List<AwardClassInfo> ParseAwardClassInfo(List<string> groups) => IGroup<AwardClassInfo>.ParseAll(groups);

    /// <summary>
    /// A new item each time, whose weight stays 0.
    /// </summary>
    public PropItem ConversionPropItem() => new() { itemId = itemId, number = number };
}
