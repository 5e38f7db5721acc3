namespace Tovik.Tables;

/// <summary>A box that opens after a time.</summary>
public sealed record PetBoxInfo : IKeyedRow<PetBoxInfo>
{
    /// <summary>The time boxes are numbered from here on.</summary>
    public const int First = 501;

    public int boxId;
    public Enums.BoxQuality boxQua;
    public int nameLanguageId;
    public int lockTime; // seconds until it opens by itself
    public List<string> showProbabilyList_Eq = [];
    public List<string> showProbabilyList_Pet = [];
    public int guaranteeTimes; // boxes until a sure one
    public int addSpeedPay; // diamonds for 12 minutes less
    public int mesId;
    public int addSocre; // points for the golden egg

    private const int SecondsForPrice = 720;
    private const int MostSteps = 250;

    public int Key => boxId;

    /// <summary>The diamonds for which it opens at once, before any discount. A box that is ready costs nothing.</summary>
    /// <param name="secondsLeft">Null for a box whose time has not begun.</param>
    public int PriceAtOnce(double? secondsLeft) => addSpeedPay * secondsLeft switch
    {
        null => lockTime / SecondsForPrice,
        <= 0 => 0,
        { } left => (int)Math.Min(MostSteps, 1 + Math.Floor(left / SecondsForPrice)),
    };

    public static PetBoxInfo Parse(Cells c) => new()
    {
        boxId = c.Int(0),
        boxQua = (Enums.BoxQuality)c.Int(1),
        nameLanguageId = c.Int(2),
        lockTime = c.Int(4),
        showProbabilyList_Eq = c.Texts(8, ','),
        showProbabilyList_Pet = c.Texts(9, ','),
        guaranteeTimes = c.Int(10),
        addSpeedPay = c.Int(11),
        mesId = c.Int(12),
        addSocre = c.Int(13),
    };
}
