namespace Tovik.Tables;

/// <summary>Anything that can be owned, shown or picked up.</summary>
public sealed record ItemInfo : IKeyedRow<ItemInfo>
{
    public int itemId;
    public int nameId;
    public string name = "";
    public int itemType;
    public Enums.UseType useType;
    public string iconName = ""; // the small picture
    public string loadSpName = ""; // the cell behind it
    public string frameName = ""; // "UI_None": no frame
    public string templateName = ""; // what lies on the ground in a run; for a hero, his figure
    public float propValue; // in diamonds
    public Enums.PropQuality quality;
    public int desId;

    public int Key => itemId;

    /// <summary>The wallet keeps a balance of it, though it is no currency.</summary>
    public bool IsToken => itemType == 16;

    public static ItemInfo Parse(Cells c) => new()
    {
        itemId = c.Int(0),
        nameId = c.Int(1),
        name = c.Text(2),
        itemType = c.Int(3),
        useType = (Enums.UseType)c.Int(4),
        iconName = c.Text(5),
        loadSpName = c.Text(6),
        frameName = c.Text(7),
        templateName = c.Text(8),
        propValue = c.Float(9),
        quality = (Enums.PropQuality)c.Int(10),
        desId = c.Int(11),
    };
}
