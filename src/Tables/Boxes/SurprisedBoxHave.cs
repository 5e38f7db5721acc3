namespace Tovik.Tables;

/// <summary>Something a surprise box may hold, with its chance in percent; 0 where none is shown.</summary>
public sealed class SurprisedBoxHave : IGroup<SurprisedBoxHave>
{
    public int id;
    public int num;
    public int probability;

    public static SurprisedBoxHave Parse(List<string> list) => new()
    {
        id = Common.ParseInt(list[0]),
        num = Common.ParseInt(list[1]),
        probability = list.Count > 2 ? Common.ParseInt(list[2]) : 0,
    };

    /// <summary>As it is told between server and game; "0" for nothing.</summary>
    public static string Write(List<SurprisedBoxHave> contents) =>
        contents.Count == 0 ? "0" : string.Join('/', contents.Select(one => one.probability > 0 ? $"{one.id},{one.num},{one.probability}" : $"{one.id},{one.num}"));

    public static List<SurprisedBoxHave> ParseAwardClassInfo(List<string> groups) => IGroup<SurprisedBoxHave>.ParseAll(groups);
}
