namespace Tovik.Tables;

/// <summary>A reward on the way of the surprise boxes.</summary>
public sealed class OpenRewardHave : IGroup<OpenRewardHave>
{
    public int id;
    public int num;

    public static OpenRewardHave Parse(List<string> list) => new()
    {
        id = Common.ParseInt(list[0]),
        num = Common.ParseInt(list[1]),
    };
}
