namespace Tovik.Tables;

/// <summary>A level of a relic.</summary>
public sealed record RelicsInfo : IKeyedRow<RelicsInfo>
{
    public int index;
    public int relicsId;
    public Enums.RelicsType type;
    public int quality;
    public int pieceId;
    public int lv;
    public int growUpPay; // pieces to reach this level
    public List<int> skillParams = []; // also the numbers of its description
    public int bluePower; // energy that a use costs
    public float cd;
    public List<int> entryList = [];
    public int desId;
    public int nameId;
    public int skillNameId;

    public int Key => index;

    public static RelicsInfo Parse(Cells c) => new()
    {
        index = c.Int(0),
        relicsId = c.Int(1),
        type = (Enums.RelicsType)c.Int(2),
        quality = c.Int(3),
        pieceId = c.Int(4),
        lv = c.Int(5),
        growUpPay = c.Int(6),
        skillParams = c.IntsOrZero(7, ','),
        bluePower = c.Int(8),
        cd = c.Float(9),
        entryList = c.IntsOrZero(10, ','),
        desId = c.Int(11),
        nameId = c.Int(12),
        skillNameId = c.Int(15),
    };
}
