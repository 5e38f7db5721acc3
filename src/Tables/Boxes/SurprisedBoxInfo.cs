namespace Tovik.Tables;

/// <summary>A surprise box.</summary>
public sealed record SurprisedBoxInfo : IKeyedRow<SurprisedBoxInfo>
{
    public int f_box_id;
    public int f_type;
    public int f_stage;
    public string f_price = "";
    public List<SurprisedBoxHave> surprisedBoxHaveToList = [];
    public List<SurprisedBoxHave> surprisedBoxRandomList = [];
    public int id;
    public int num;
    public int probability;

    public int Key => f_box_id;

    public static SurprisedBoxInfo Parse(Cells c) => new()
    {
        f_box_id = c.Int(0),
        f_type = c.Int(1),
        f_stage = c.Int(2),
        f_price = c.Text(3),
        surprisedBoxHaveToList = c.GroupsOrZero<SurprisedBoxHave>(4),
        surprisedBoxRandomList = c.GroupsOrZero<SurprisedBoxHave>(5),
        id = c.Int(0),
        num = c.Int(1),
        probability = c.Int(2),
    };
}
