namespace Tovik.Tables;

/// <summary>A level of the pets' tree.</summary>
public sealed record TreeExpInfo : IKeyedRow<TreeExpInfo>
{
    public int index;
    public int exp; // to reach this level
    public int outPutTime; // seconds
    public int itemId;
    public int itemNum;
    public int volume; // what it holds
    public string str = "";

    public int Key => index;

    public static TreeExpInfo Parse(Cells c) => new()
    {
        index = c.Int(0),
        exp = c.Int(1),
        outPutTime = c.Int(2),
        itemId = c.Int(3),
        itemNum = c.Int(4),
        volume = c.Int(5),
        str = c.Text(6),
    };
}
