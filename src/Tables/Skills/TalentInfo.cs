/*
 * Reads a talent from the fifteen columns of a sheet row and offers its index as the key. Code in
 * Tovik.Tables, such as TalentConfig, means the record of the same name there, so a change here
 * doesn't reach the rows of that table.
 */
using Tovik.Tables.Sheets;

namespace Tovik.Tables.Skills;

/// <summary>A talent.</summary>
public sealed class TalentInfo : IKeyedRow<TalentInfo>
{
    public int index;
    public int attributeType;
    public int addValue;
    public int beforeId;
    public int levelLimit;
    public int positionId;
    public int talentType;
    public int sortId;
    public string spriteName = "";
    public string m_Name = "";
    public string destribe = "";
    public int nameLanguageId;
    public int desLanguageId;
    public int itemId;
    public int price;

    public int Key => index;

    /// <summary>
    /// Columns 0 to 14 follow the order of the fields; a column put in between shifts all numbers
    /// behind it.
    /// </summary>
    public static TalentInfo Parse(Cells c) => new()
    {
        index = c.Int(0),
        attributeType = c.Int(1),
        addValue = c.Int(2),
        beforeId = c.Int(3),
        levelLimit = c.Int(4),
        positionId = c.Int(5),
        talentType = c.Int(6),
        sortId = c.Int(7),
        spriteName = c.Text(8),
        m_Name = c.Text(9),
        destribe = c.Text(10),
        nameLanguageId = c.Int(11),
        desLanguageId = c.Int(12),
        itemId = c.Int(13),
        price = c.Int(14),
    };
}
