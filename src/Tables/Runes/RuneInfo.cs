namespace Tovik.Tables;

/// <summary>A rune at one step of its quality.</summary>
public sealed record RuneInfo : IKeyedRow<RuneInfo>
{
    public int index;
    public int runeId;
    public Enums.RuneType type;
    public int skillId; // the weapon whose runes these are
    public int qualityIndex; // the step of its family
    public Enums.RuneQuality quality;
    public int childQua; // the step within the quality
    public int value;
    public List<int> entryList = [];
    public int composeMatNum; // runes that the next step takes
    public string iconName = "";
    public int nameId;
    public string itemName = "";
    public int price;

    public int Key => runeId;

    public static RuneInfo Parse(Cells c) => new()
    {
        index = c.Int(0),
        runeId = c.Int(1),
        type = (Enums.RuneType)c.Int(2),
        skillId = c.Int(3),
        qualityIndex = c.Int(4),
        quality = (Enums.RuneQuality)c.Int(5),
        childQua = c.Int(6),
        value = c.Int(7),
        entryList = c.IntsOrZero(8, ','),
        composeMatNum = c.Int(9),
        iconName = c.Text(10),
        nameId = c.Int(11),
        itemName = c.Text(12),
        price = c.Int(13),
    };
}
