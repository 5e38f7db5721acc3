/*
 * Holds one level of one attribute; type and level together tell the rows apart, and Parse fills
 * them by column position.
 */
namespace Tovik.Tables;

/// <summary>A level of an attribute.</summary>
public sealed record AttributeSkillInfo : ILevelledRow<AttributeSkillInfo, Enums.AttributeType>
{
    public int index;
    public Enums.AttributeType type;
    public int level;
    public int nameId;
    public string name = "";
    public int addNum; // percent
    public int desId;
    public string des = "";
    public string spriteName = "";
    public int exclusivesTab;

    public Enums.AttributeType Type => type;
    public int Level => level;

    /// <summary>
    /// The cast to AttributeType checks nothing: a number that the enum doesn't name is kept as it
    /// is.
    /// </summary>
    public static AttributeSkillInfo Parse(Cells c) => new()
    {
        index = c.Int(0),
        type = (Enums.AttributeType)c.Int(1),
        level = c.Int(2),
        nameId = c.Int(3),
        name = c.Text(4),
        addNum = c.Int(5),
        desId = c.Int(6),
        des = c.Text(7),
        spriteName = c.Text(8),
        exclusivesTab = c.Int(9),
    };
}
