namespace Tovik.Tables;

/// <summary>The reward of an opening.</summary>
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
