namespace Tovik.Tables;

/// <summary>A chest of the shop.</summary>
public sealed record BoxInfo : IKeyedRow<BoxInfo>
{
    public const int Silver = 40101;
    public const int Gold = 40201;
    public const int S = 40301;
    public const int Egg = 40401;

    /// <summary>The chests that come and go.</summary>
    public const int Fair = 40501;
    public const int SecondFair = 40502;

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

    public bool IsFair => boxId is Fair or SecondFair;

    /// <summary>Tasks count these chests twice.</summary>
    public bool IsHigh => boxId >= Gold;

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
