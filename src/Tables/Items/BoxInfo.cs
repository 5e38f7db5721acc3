/*
 * Reads a chest from a wide sheet row and keys it by boxId, taking just the columns that Parse
 * names.
 */
using Tovik.Tables.Sheets;

namespace Tovik.Tables.Items;

/// <summary>A chest of the shop.</summary>
public sealed class BoxInfo : IKeyedRow<BoxInfo>
{
    public int boxId;
    public int nameLanguageId;
    public int probabilityId;
    public int keyId;
    public int buyItemId;
    public int buyPrice;
    public int buyTenPrice;
    public int dayMaxNumber;
    public int cd;
    public int desLanguageId;
    /// <summary>
    /// Stays text; nothing here turns it into numbers.
    /// </summary>
    public List<string> showProbabilyList = [];
    public int minimumLanguageId;
    public int integral;

    public int Key => boxId;

    /// <summary>
    /// The column numbers have gaps: after 0 come 2, 6 and 10. They are positions in the sheet, so
    /// a column inserted there shifts all the later ones.
    /// </summary>
    public static BoxInfo Parse(Cells c) => new()
    {
        boxId = c.Int(0),
        nameLanguageId = c.Int(2),
        probabilityId = c.Int(6),
        keyId = c.Int(10),
        buyItemId = c.Int(11),
        buyPrice = c.Int(12),
        buyTenPrice = c.Int(13),
        dayMaxNumber = c.Int(15),
        cd = c.Int(16),
        desLanguageId = c.Int(18),
        showProbabilyList = c.Texts(20, '/'),
        minimumLanguageId = c.Int(21),
        integral = c.Int(27),
    };
}
