/*
 * Holds a goal of the number board and measures a day against it, with Mission deciding which of
 * the day's two figures Done returns.
 */
namespace Tovik.Tables;

/// <summary>A goal of the 2048 game.</summary>
public sealed record MergeInfo : IKeyedRow<MergeInfo>
{
    public int f_index;
    public int f_taskid;
    public int f_mission; // a BoardMission
    public int f_value;
    public int f_desid;
    public string f_description = "";
    public List<ItemStrList> f_reward = [];

    public int Key => f_index;

    /// <summary>
    /// A cast without a check. With score 900 and best tile 6, mission 3 makes Done return 6, and
    /// any other number makes it return 900.
    /// </summary>
    public BoardMission Mission => (BoardMission)f_mission;

    /// <summary>How far a day has come towards it.</summary>
    public int Done(int dayScore, int maxLevel) => Mission == BoardMission.Tile ? maxLevel : dayScore;

    public static MergeInfo Parse(Cells c) => new()
    {
        f_index = c.Int(0),
        f_taskid = c.Int(1),
        f_mission = c.Int(2),
        f_value = c.Int(3),
        f_desid = c.Int(4),
        f_description = c.Text(5),
        f_reward = c.Groups<ItemStrList>(6),
    };
}
