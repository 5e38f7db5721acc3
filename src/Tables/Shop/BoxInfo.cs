namespace Tovik.Tables;

/// <summary>A chest of the shop.</summary>
public sealed record BoxInfo : IKeyedRow<BoxInfo>
{
    public int boxId; // the chest is no item: its name stands here
    public int nameLanguageId;
    public int probabilityId;
    public int keyId; // the item that opens it
    public int buyItemId;
    public int buyPrice;
    public int buyTenPrice;
    public int dayMaxNumber;
    public int cd; // seconds
    public int desLanguageId;
    public List<string> showProbabilyList = []; // one text for each quality; "0" hides it
    public int minimumLanguageId;
    public int integral; // points towards an exchange of equipment

    public int Key => boxId;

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
