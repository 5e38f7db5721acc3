using Tovik.Tables.Sheets;

namespace Tovik.Tables.Items;

/// <summary>Anything that can be owned, shown or picked up.</summary>
public sealed class ItemInfo : IKeyedRow<ItemInfo>
{
    public int itemId;
    public int nameId;
    public string name = "";
    public int itemType;
    public Enums.UseType useType;
    public string iconName = "";
    public string loadSpName = "";
    public string frameName = "";
    public string templateName = "";
    public float propValue;
    public Enums.PropQuality quality;
    public int desId;

    public int Key => itemId;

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
